/*
 * Shows one stay as a picture card with a link, a news badge, a stock mark and a price. The post
 * is read into a product for the badge and the stock, while the price comes straight from its room
 * record. One condition governs the price, the rooms left and the stock mark together; without it
 * the card keeps its picture, title and badge component.
 */
import { Component, computed, input } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { money } from '@core/shop/prices';
import { readProduct } from '@core/shop/product';
import { nightPrice, StayPost } from '@core/shop/stay';
import { PictureCard } from '@ui/picture-card';
import { ProductBadges } from '@ui/shop/product-badges';
import { RoomsLeft } from '@ui/shop/rooms-left';
import { StockMark } from '@ui/shop/stock-mark';
import { postLink } from './links';
import { stockIn } from './section-stock';
import { Section, StorefrontPage } from './storefront-page';

/** A place to stay: what a night costs, and how many rooms are left. */
@Component({
  selector: 'app-hotel-card',
  imports: [PictureCard, ProductBadges, RoomsLeft, StockMark],
  template: `
    <app-picture-card [link]="link()" [picture]="hotel().featured_image_path" [title]="hotel().title">
      <app-product-badges only="news" [product]="product()" />
      @if (stock(); as stock) {
        <app-stock-mark inWords [status]="stock.status" [count]="stock.count" />
      }
      @if (hasPrices()) {
        <p>
          <app-rooms-left [room]="hotel().hotel_room_master" [text]="texts().text_room_left" />
          <strong class="zq-price">{{ price() }}</strong>
          <span class="zq-subtitle subtitle">{{ texts().text_room_night }}</span>
        </p>
      }
    </app-picture-card>
  `,
  styles: `
    p {
      margin: 0;
    }

    strong,
    span {
      display: block;
    }
  `,
})
export class HotelCard {
  readonly page = input.required<StorefrontPage>();
  readonly section = input.required<Section>();
  readonly hotel = input.required<StayPost>();

  /**
   * These texts are switches as well as words: either one left empty turns the prices off through
   * hasPrices.
   */
  protected readonly texts = uiTexts({
    text_room_left: ['room left', 'ui_texts_hotel', undefined, 'may be empty'],
    text_room_night: ['/ room / night', 'ui_texts_hotel', undefined, 'may be empty'],
  });
  protected readonly link = computed(() => postLink(this.hotel()));
  /**
   * The clock is read when the product is computed, and passing time alone doesn't compute it
   * again. A post without post_meta is read with an empty list.
   */
  protected readonly product = computed(() =>
    readProduct(this.hotel(), this.page().options, Date.now(), this.hotel().post_meta ?? []),
  );
  protected readonly hasPrices = computed(
    () => this.page().isShopping() && !!this.texts().text_room_left && !!this.texts().text_room_night,
  );
  /**
   * Tests for undefined and not for a falsy value, so a price of 0 is still written as money,
   * while an unknown price leaves the text empty. A hotel without a room record is priced from an
   * empty object.
   */
  protected readonly price = computed(() => {
    const price = nightPrice(this.hotel().hotel_room_master ?? {});
    return price === undefined ? '' : money(this.page().currency(), price);
  });
  /**
   * Stays undefined while prices are off, so the template draws no mark and the stock isn't looked
   * up.
   */
  protected readonly stock = computed(() =>
    this.hasPrices() ? stockIn(this.section(), this.product().stock, this.page().options) : undefined,
  );
}
