/*
 * Hands the fixed title home22 to the shared title component and leaves everything else to
 * HomeTermPage.
 */
import { Component } from '@angular/core';
import { HomeTermPage } from '@core/pages/home-term-page';
import { TitleOnly } from '../title-only';

@Component({
  selector: 'app-home-2-2',
  imports: [TitleOnly],
  template: `
    <app-title-only title="home22" />
  `,
})
export default class Home22Page extends HomeTermPage {}
