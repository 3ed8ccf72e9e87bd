import { Component, input } from '@angular/core';
import { Wish } from './wish';

/** How much of a wish has come true, and what one unit costs. */
@Component({
  selector: 'app-wish-state',
  template: `
    <p class="title-big zq-title">Need {{ wish().need }}, Has {{ wish().get }}</p>
    <p class="zq-price">{{ wish().price }}</p>
  `,
  styles: `
    p {
      margin: 4px 0 0;
    }
  `,
})
export class WishState {
  readonly wish = input.required<Wish>();
}
