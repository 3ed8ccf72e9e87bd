import { Component } from '@angular/core';
import { TermListPage } from '@core/pages/term-list-page';
import { VideoList } from '../../video/video-list';

@Component({
  selector: 'app-private-video-list-1',
  imports: [VideoList],
  template: `
    <app-video-list [page]="this" />
  `,
})
export default class PrivateVideoList1Page extends TermListPage {}
