/*
 * Prepares what the template shows of one cart line: amounts, fee, points, subscription, variant,
 * notes and the state of the plus button. Nearly all of it is computed from the line handed in,
 * the client's options and the texts, and is worked out again only when one of these changes. The
 * quantity is the exception: it is looked up in the shared CartLines, which can be ahead of the
 * line handed in.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { IonItem } from '@ionic/angular/ion-item';
import { IonItemOption } from '@ionic/angular/ion-item-option';
import { IonItemOptions } from '@ionic/angular/ion-item-options';
import { IonItemSliding } from '@ionic/angular/ion-item-sliding';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { CartItem } from '@core/shop/cart-item';
import { money, toAmount } from '@core/shop/prices';
import { positive } from '@core/shop/product';
import { AppIcon } from '@ui/app-icon';
import { FallbackPicture } from '@ui/fallback-picture';
import { QuantityStepper } from '@ui/shop/quantity-stepper';
import { CartLines } from '../cart-lines';
import { lineAmount, linePrice } from '../cart-totals';
import { plusOf, subscriptionText } from '../line-texts';

/** A line of the cart. Whoever slides it aside finds the button that takes it out. */
@Component({
  selector: 'app-cart-line',
  // A cart may have a hundred lines, of which one changes at a time.
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AppIcon,
    FallbackPicture,
    IonInput,
    IonItem,
    IonItemOption,
    IonItemOptions,
    IonItemSliding,
    QuantityStepper,
  ],
  templateUrl: './cart-line.html',
  styleUrl: './cart-line.scss',
})
export class CartLine {
  /**
   * A change must arrive as a new object: the computed values below keep their results if the same
   * object is altered in place.
   */
  readonly line = input.required<CartItem>();
  readonly lines = input.required<CartLines>();
  readonly currency = input('');

  private readonly options = inject(DataOption);
  /**
   * The [X] in the subscription texts is where subscriptionText puts the number, so a wording
   * without it shows no number.
   */
  protected readonly texts = uiTexts({
    text_item: ['item(s)', 'ui_texts_shopping_cart'],
    text_remove: ['Remove', 'ui_texts_shopping_cart'],
    ui_text_insert_note_here: ['Insert note here', 'ui_texts_shopping_cart'],
    ui_text_initial_fee: ['Initial Fee:', 'ui_texts_shopping_cart'],
    subscription_subscribing_monthly: [
      'Your subscribing this product every [X] month',
      'ui_texts_shopping_cart',
    ],
    subscription_subscribing_yearly: [
      'Your subscribing this product every [X] year',
      'ui_texts_shopping_cart',
    ],
    text_points_get: ['Get', 'ui_texts_membership_menu'],
    text_points_points: ['Points', 'ui_texts_membership_menu'],
  });

  protected readonly amount = computed(() => money(this.currency(), lineAmount(this.line())));
  /** What one of them costs, and how many there are */
  protected readonly count = computed(() => this.times(linePrice(this.line())));
  /**
   * Empty when the option is off or positive finds no fee to speak of. The fee is written per
   * piece with the count beside it, like the price.
   */
  protected readonly fee = computed(() => {
    const fee = this.options.isOn('initial_fee_enabled') && positive(this.line().initial_fee);
    return fee ? this.times(fee) : '';
  });
  /**
   * Points need membership_features_enabled and, besides, at least one of the two point options;
   * otherwise there is no value.
   */
  protected readonly points = computed(() => {
    const isOn = (option: string) => this.options.isOn(option);
    const hasPoints = isOn('product_point_enabled') || isOn('member_points_enabled');
    return hasPoints && isOn('membership_features_enabled') ? positive(this.line().product_point) : undefined;
  });
  /**
   * Empty for a line that isn't a monthly or yearly subscription; a quantity of 3 by the month
   * gives "every 3 month".
   */
  protected readonly subscription = computed(() => subscriptionText(this.line(), this.texts()));
  /**
   * Undefined, not an empty text, when the line has no variant.
   */
  protected readonly variant = computed(() => this.line().variant?.join(', '));

  /** How many people come to an event is said where it is booked. */
  protected readonly isTicket = computed(() => this.line().is_reservation_product !== undefined);
  /** As it lies in the cart: the next tap may come before this line is drawn anew. */
  protected readonly quantity = computed(() => {
    // Matched by id, since the line in the cart may by now be another object than the one handed
    // in. A line already taken out isn't found, and toAmount then gets undefined.
    const line = this.lines()
      .shown()
      .find(({ id }) => id === this.line().id);
    return toAmount(line?.qty);
  });
  /**
   * The option decides whether the stock sets a limit; without it the limit is Infinity.
   */
  protected readonly plus = computed(() => plusOf(this.line(), this.options.isOn('sku_enabled')));
  protected readonly hasNotes = computed(() => this.options.isOn('product_notes_enabled'));
  /**
   * Counts 0 for a line without a note, so the template gets a number either way.
   */
  protected readonly notesLength = computed(() => this.line().product_notes?.length ?? 0);

  /**
   * Writes the multiplication out instead of doing it: a quantity of 3 gives the price followed by
   * "X 3 item(s)" with the default text. A missing quantity is written as 0.
   */
  private times(price: number | string): string {
    return `${money(this.currency(), price)} X ${this.line().qty ?? 0} ${this.texts().text_item}`;
  }
}
