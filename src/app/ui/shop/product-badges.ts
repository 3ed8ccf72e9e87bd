/*
 * Shows up to four badges in two groups: hot and new, then discount and wholesale. Without `only`,
 * both groups stand in one wrapping row. With it, one group is left out and the host takes the
 * value as its class, which the styles use to place it. A discount of 0 or none shows no badge.
 */
import { Component, computed, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { uiTexts } from '@core/client/ui-texts';
import { Product } from '@core/shop/product';
import { productTexts } from './product-texts';

/** What makes a product stand out. On a picture, `only` parts the badges between its upper corners. */
@Component({
  selector: 'app-product-badges',
  imports: [IonBadge],
  template: `
    @if (only() !== 'offers') {
      @if (product().isHot) {
        <ion-badge color="danger">{{ texts().ui_text_hot_product }}</ion-badge>
      }
      @if (product().isNew) {
        <ion-badge color="warning">{{ texts().ui_text_new_product }}</ion-badge>
      }
    }
    @if (only() !== 'news') {
      @if (discount()) {
        <ion-badge color="danger">{{ discount() }}%</ion-badge>
      }
      @if (product().isWholesale) {
        <ion-badge color="primary">{{ texts().ui_text_wholesale_tag }}</ion-badge>
      }
    }
  `,
  host: { '[class]': 'only()' },
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      gap: 4px;
    }

    :host(.news),
    :host(.offers) {
      position: absolute;
      top: 6px;
      inset-inline-start: 6px;
      flex-direction: column;
      align-items: flex-start;
    }

    :host(.offers) {
      inset-inline: auto 6px;
      align-items: flex-end;
    }

    /* Two of them may share the upper edge of a small picture. */
    ion-badge {
      font-size: min(0.75rem, 16px);
    }
  `,
})
export class ProductBadges {
  readonly product = input.required<Pick<Product, 'isHot' | 'isNew' | 'isWholesale'>>();
  /** In percent. */
  readonly discount = input<number | string>();
  /**
   * Either value makes the host absolute, 'news' at the start and 'offers' at the end of the upper
   * edge, so the picture's container must be positioned. A picture that shows both groups needs
   * two of these components.
   */
  readonly only = input<'news' | 'offers'>();
  /** In place of the shop's own words */
  readonly words = input<Record<'ui_text_hot_product' | 'ui_text_new_product', string>>();

  private readonly shopTexts = uiTexts(productTexts);
  /**
   * The later spread wins: given words replace the hot and new texts, while the wholesale text
   * stays the shop's. Without `words`, spreading undefined adds nothing.
   */
  protected readonly texts = computed(() => ({ ...this.shopTexts(), ...this.words() }));
}
