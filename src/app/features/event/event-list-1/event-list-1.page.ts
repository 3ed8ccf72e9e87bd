import { Component } from '@angular/core';
import type { SwiperOptions } from 'swiper/types';
import { TermListPage } from '@core/pages/term-list-page';
import { EmptyState } from '@ui/empty-state';
import { SlideList } from '@ui/slide-list';

/** One poster at a time, which turns over to the next. */
@Component({
  selector: 'app-event-list-1',
  imports: [EmptyState, SlideList],
  template: `
    <app-slide-list [page]="this" [options]="slidesFlip">
      @if (!details().length) {
        <app-empty-state />
      }
    </app-slide-list>
  `,
})
export default class Eventlist1Page extends TermListPage {
  override readonly fillsScreen = false;
  protected override readonly hasTemplate = false;

  protected readonly slidesFlip: SwiperOptions = { effect: 'flip', grabCursor: true };
}
