/*
 * Hands the fixed title homecarousel1 to the shared title component, and differs from a plain
 * HomeTermPage only in the keepsCopy switch.
 */
import { Component } from '@angular/core';
import { HomeTermPage } from '@core/pages/home-term-page';
import { TitleOnly } from '../title-only';

@Component({
  selector: 'app-home-carousel-1',
  imports: [TitleOnly],
  template: `
    <app-title-only title="homecarousel1" />
  `,
})
export default class Homecarousel1Page extends HomeTermPage {
  protected override readonly keepsCopy = false;
}
