import { booleanAttribute, Component, input, output } from '@angular/core';
import { Button, wholeQuantity } from '@core/shop/stock';
import { AppIcon } from '../app-icon';

/**
 * How many of a product: by taps, or typed. Plus goes up to the limit, typing beyond it. A muted button
 * only looks different: how many there may be is for the limit to say.
 */
@Component({
  selector: 'app-quantity-stepper',
  imports: [AppIcon],
  template: `
    <button type="button" aria-label="Less" [class.muted]="quantity() <= 0 && !inCart()" (click)="step(-1)">
      <app-icon code="remove-circle" />
    </button>
    <input
      class="zq-input-qty"
      type="number"
      inputmode="numeric"
      min="0"
      [attr.aria-label]="label()"
      [placeholder]="placeholder()"
      [value]="quantity() || ''"
      (input)="typeOn($event)"
      (change)="type($event)"
    />
    @if (plus()) {
      <button type="button" aria-label="More" [class.muted]="plus() === 'muted'" (click)="step(1)">
        <app-icon code="add-circle" />
      </button>
    } @else {
      <span></span>
    }
  `,
  styleUrl: './quantity-stepper.scss',
})
export class QuantityStepper {
  readonly quantity = input.required<number>();
  readonly plus = input<Button>();
  readonly limit = input(Infinity);
  readonly label = input('Quantity');
  readonly placeholder = input('0');
  /** Whether each digit counts as it is typed, not only what stands there in the end. */
  readonly eager = input(false, { transform: booleanAttribute });
  /** In the cart, each digit counts as it is typed, and minus takes the last one out altogether. */
  readonly inCart = input(false, { transform: booleanAttribute });
  /** The quantity that the user wants; it shows once the page has taken it. */
  readonly quantityChange = output<number>();
  readonly removed = output();

  protected step(by: number): void {
    const quantity = this.quantity() + by;
    if (quantity <= 0 && this.inCart()) this.removed.emit();
    else if (quantity >= 0 && (by < 0 || quantity <= this.limit())) this.quantityChange.emit(quantity);
  }

  /** What isn't whole yet waits until the field is left. */
  protected typeOn({ target }: Event): void {
    const { value, validity } = target as HTMLInputElement;
    const isCounted = this.eager() || this.inCart();
    if (isCounted && /^\d*$/.test(value) && !validity.badInput) this.quantityChange.emit(Number(value));
  }

  protected type({ target }: Event): void {
    const field = target as HTMLInputElement;
    const quantity = wholeQuantity(field.value);
    // The field may hold what has become the same number: "2.4" after "3".
    field.value = String(quantity || '');
    this.quantityChange.emit(quantity);
  }
}
