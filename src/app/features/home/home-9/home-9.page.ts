/*
 * Hands the fixed title home9 to the shared title component and adds nothing of its own to
 * HomeTermPage.
 */
import { Component } from '@angular/core';
import { HomeTermPage } from '@core/pages/home-term-page';
import { TitleOnly } from '../title-only';

@Component({
  selector: 'app-home-9',
  imports: [TitleOnly],
  template: `
    <app-title-only title="home9" />
  `,
})
export default class Home9Page extends HomeTermPage {}
