/*
 * Draws a row of five icons from one number and, unless the row is readonly, lets a tap change
 * that number. Each star is then a label over an invisible radio input, so the browser supplies
 * keyboard handling and focus. A change writes the star's number to `value`, and both the icons
 * and the checked state follow from it.
 */
import { booleanAttribute, Component, input, model } from '@angular/core';
import { AppIcon } from './app-icon';

let groups = 0;

/** Up to five stars, to give or, with `readonly`, to look at. */
@Component({
  selector: 'app-stars',
  imports: [AppIcon],
  template: `
    @for (star of stars; track star) {
      @if (readonly()) {
        <app-icon [code]="icon(star)" />
      } @else {
        <label>
          <input
            type="radio"
            [name]="group"
            [attr.aria-label]="star + ' of 5'"
            [checked]="star === value()"
            (change)="value.set(star)"
          />
          <app-icon [code]="icon(star)" />
        </label>
      }
    }
  `,
  styles: `
    :host {
      display: flex;
      color: var(--zq-warning);
      font-size: 1.75rem;
    }

    :host(.large) {
      font-size: 2.25rem;
    }

    label {
      position: relative;
      display: flex;
      padding: 8px 6px;
      border-radius: 8px;
      cursor: pointer;
    }

    label:has(:focus-visible) {
      outline: 2px solid var(--zq-primary);
    }

    input {
      position: absolute;
      z-index: 1;
      inset: 0;
      margin: 0;
      opacity: 0;
    }
  `,
  host: {
    '[attr.role]': "readonly() ? 'img' : 'radiogroup'",
    '[attr.aria-label]': "readonly() ? value() + ' of 5' : label()",
  },
})
export class Stars {
  readonly value = model(0);
  readonly readonly = input(false, { transform: booleanAttribute });
  /** What the stars are given for. */
  readonly label = input('');

  protected readonly stars = [1, 2, 3, 4, 5];
  /**
   * Radio inputs that share a name exclude each other, so each instance takes its own: the first
   * gets stars-1, the second stars-2.
   */
  protected readonly group = `stars-${++groups}`;

  protected icon(star: number): string {
    // With a value of 3, stars 1 to 3 get `star`, 4 and 5 get `star-outline`. A value of 3.5 looks
    // the same, and 0 leaves five outlines.
    return star <= this.value() ? 'star' : 'star-outline';
  }
}
