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

// Drawn here: the kit's icons are too heavy for lists that have two in each row.
const disc = 'M256 48C141.31 48 48 141.31 48 256s93.31 208 208 208 208-93.31 208-208S370.69 48 256 48';
const minusPath = `${disc}m80 224H176a16 16 0 0 1 0-32h160a16 16 0 0 1 0 32`;
const plusPath = `${disc}m80 224h-64v64a16 16 0 0 1-32 0v-64h-64a16 16 0 0 1 0-32h64v-64a16 16 0 0 1 32 0v64h64a16 16 0 0 1 0 32`;

/**
 * How many of a product: by taps, or typed. Plus goes up to the limit, typing beyond it. A muted button
 * only looks different: how many there may be is for the limit to say.
 *
 * There is one quantity, the page's own. Each tap and each key changes it at once, and the next one starts from
 * there, whether or not anything has been drawn between the two.
 */
@Component({
  selector: 'app-quantity-stepper',
  template: `
    <button type="button" aria-label="Less" [class.muted]="quantity()() <= 0 && !inCart()" (click)="step(-1)">
      <svg viewBox="0 0 512 512" aria-hidden="true"><path [attr.d]="minusPath" /></svg>
    </button>
    <input
      #field
      class="zq-input-qty"
      type="number"
      inputmode="numeric"
      min="0"
      [attr.aria-label]="label()"
      [placeholder]="placeholder()"
      (pointerdown)="beginTap()"
      (focus)="enter()"
      (mouseup)="endTap($event)"
      (input)="quantityChange.emit(typed())"
      (blur)="leave()"
    />
    @if (plus()) {
      <button type="button" aria-label="More" [class.muted]="plus() === 'muted'" (click)="step(1)">
        <svg viewBox="0 0 512 512" aria-hidden="true"><path [attr.d]="plusPath" /></svg>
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

  /** Whether the present tap leads into the field. What gives the focus back to it changes nothing. */
  private isEntering = false;
  protected readonly minusPath = minusPath;
  protected readonly plusPath = plusPath;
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

  protected beginTap(): void {
    this.isEntering = document.activeElement !== this.field().nativeElement;
  }

  /** What is typed first takes the place of what is there. */
  protected enter(): void {
    if (this.isEntering) this.field().nativeElement.select();
  }

  /** An iPhone's browser would set the caret now, and select nothing. */
  protected endTap(event: Event): void {
    if (this.isEntering) event.preventDefault();
    this.isEntering = false;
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
