import {
  booleanAttribute,
  Component,
  effect,
  ElementRef,
  input,
  output,
  Signal,
  viewChild,
} from '@angular/core';
import { Button, wholeQuantity } from '@core/shop/stock';
import { AppIcon } from '../app-icon';

/**
 * How many of a product: by taps, or typed. Plus goes up to the limit, typing beyond it. A muted button
 * only looks different: how many there may be is for the limit to say.
 *
 * There is one quantity, the page's own. Each tap and each key changes it at once, and the next one starts from
 * there, whether or not anything has been drawn between the two.
 */
@Component({
  selector: 'app-quantity-stepper',
  imports: [AppIcon],
  template: `
    <button type="button" aria-label="Less" [class.muted]="quantity()() <= 0 && !inCart()" (click)="step(-1)">
      <app-icon code="remove-circle" />
    </button>
    <input
      #field
      class="zq-input-qty"
      type="number"
      inputmode="numeric"
      min="0"
      [attr.aria-label]="label()"
      [placeholder]="placeholder()"
      (input)="quantityChange.emit(typed())"
      (blur)="leave()"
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
  readonly quantity = input.required<Signal<number>>();
  readonly plus = input<Button>();
  readonly limit = input(Infinity);
  readonly label = input('Quantity');
  readonly placeholder = input('0');
  /** In the cart, minus takes the last one out altogether. */
  readonly inCart = input(false, { transform: booleanAttribute });
  readonly quantityChange = output<number>();
  /** After a tap, and when the field is left: what follows may take the keyboard away. */
  readonly settled = output();
  readonly removed = output();

  private readonly field = viewChild.required<ElementRef<HTMLInputElement>>('field');

  constructor() {
    // What is typed stays while it says the same: "2.5" counts as 3, and may still become "2.50".
    effect(() => {
      if (this.quantity()() !== this.typed()) this.write();
    });
  }

  protected step(by: number): void {
    const quantity = this.quantity()() + by;
    if (quantity <= 0 && this.inCart()) this.removed.emit();
    else if (quantity >= 0 && (by < 0 || quantity <= this.limit())) {
      this.quantityChange.emit(quantity);
      this.settled.emit();
    }
  }

  protected typed(): number {
    return wholeQuantity(this.field().nativeElement.value);
  }

  protected leave(): void {
    this.write();
    this.settled.emit();
  }

  private write(): void {
    this.field().nativeElement.value = String(this.quantity()() || '');
  }
}
