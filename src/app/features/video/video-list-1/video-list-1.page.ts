/*
 * Leaves the loading to TermListPage and the drawing to VideoList, which receives this page as its
 * input.
 */
import { Component } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { VideoList } from '../video-list';

@Component({
  selector: 'app-video-list-1',
  imports: [VideoList],
  template: `
    <app-video-list [page]="this" />
  `,
})
export default class Videolist1Page extends TermListPage {}
