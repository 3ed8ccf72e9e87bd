/*
 * Draws each line of an order as a slide of its own. The lines come with their texts ready, so
 * amounts, facts and subtotals are printed as they are and nothing is calculated here. Points and
 * note are left out when they are empty, and an empty list of amounts or facts simply gives no
 * paragraphs.
 */
import { Component, input } from '@angular/core';
import { AppIcon } from '@ui/app-icon';
import { Slides } from '@ui/slides';
import { OrderLine } from './order-lines';
import { OrderTexts } from './order-texts';

/** The lines of an order, side by side. */
@Component({
  selector: 'app-line-slides',
  imports: [AppIcon, Slides],
  template: `
    <app-slides [options]="options">
      @for (line of lines(); track $index) {
        <article class="swiper-slide">
          <h3 class="zq-title bold">
            {{ line.title }}
            <app-icon [code]="line.icon" />
          </h3>
          @for (amount of line.amounts; track $index) {
            <p class="zq-content">{{ amount }}</p>
          }
          @for (text of line.perItem; track $index) {
            <p class="zq-subtitle">{{ text }}</p>
          }
          @for (fact of line.facts; track $index) {
            <p class="zq-content">
              <span class="zq-subtitle">{{ fact[0] }}</span>
              {{ fact[1] }}
            </p>
          }
          <div class="sums">
            <p class="zq-subtitle">
              {{ texts().ui_text_subtotal }}
              <strong class="zq-price">{{ line.subtotal }}</strong>
            </p>
            @if (line.points) {
              <p class="zq-subtitle">
                Subtotal Points
                <strong class="zq-price">{{ line.points }}</strong>
              </p>
            }
          </div>
          @if (line.note) {
            <p class="zq-content note">{{ texts().ui_text_product_notes }}: {{ line.note }}</p>
          }
        </article>
      }
    </app-slides>
  `,
  styles: `
    article {
      box-sizing: border-box;
      height: auto;
      padding: 12px 16px;
      border: 1px solid var(--ion-color-divider);
      border-radius: 12px;
      font-size: 0.875rem;
      overflow-wrap: anywhere;
    }

    h3 {
      margin: 0 0 4px;
      font-size: 1rem;
    }

    app-icon {
      vertical-align: -2px;
    }

    p {
      margin: 0;
    }

    .sums {
      display: flex;
      flex-wrap: wrap;
      gap: 4px 12px;
      margin-top: 8px;
      overflow-wrap: normal;
    }

    .sums p {
      flex: 1 0 min-content;
    }

    strong {
      display: block;
    }

    .note {
      margin-top: 8px;
    }
  `,
})
export class LineSlides {
  /**
   * Tracked by position in the template, so two equal lines don't clash, and a new list reuses the
   * slides that are already there.
   */
  readonly lines = input.required<OrderLine[]>();
  readonly texts = input.required<OrderTexts>();

  /**
   * Options for Swiper. At 1.2 slides per view the edge of the next one stays visible, which shows
   * that there is more: in a width of 360 pixels a slide gets (360 - 0.2 × 12) / 1.2 = 298, and
   * after the gap of 12 there are 50 left for its neighbour. `autoHeight` fits the height to the
   * slide in view, as lines differ in how much they have to show.
   */
  protected readonly options = {
    slidesPerView: 1.2,
    loop: false,
    autoHeight: true,
    spaceBetween: 12,
    pagination: false,
  };
}
