/*
 * Draws a row of icons with captions and darkens the leading ones. The parent passes the list and
 * a count, and each step compares its zero-based index with that count: 2 marks the first two
 * steps, 0 marks none, and a count beyond the length marks them all. The line between two circles
 * belongs to the later step and takes its colour.
 */
import { Component, input } from '@angular/core';
import { AppIcon } from '@ui/app-icon';

/** The steps that something goes through, side by side. Those that lie behind it are drawn darker. */
@Component({
  selector: 'app-status-steps',
  imports: [AppIcon],
  template: `
    <ol tabindex="0">
      @for (step of steps(); track $index) {
        <li [class.reached]="$index < reached()">
          <app-icon [code]="step[0]" />
          {{ step[1] }}
        </li>
      }
    </ol>
  `,
  styles: `
    ol {
      display: flex;
      margin: 16px 0;
      padding: 0;
      overflow-x: auto;
      list-style: none;
      scrollbar-width: none;
    }

    li {
      position: relative;
      flex: 1 0 4rem;
      color: var(--zq-subtitle);
      font-size: 0.75rem;
      text-align: center;
    }

    .reached {
      color: var(--zq-title);
      font-weight: 700;
    }

    app-icon {
      display: grid;
      place-items: center;
      width: 44px;
      height: 44px;
      margin: 0 auto 6px;
      border: 2px solid currentcolor;
      border-radius: 50%;
      font-size: 20px;
    }

    /* From circle to circle */
    li + li::before {
      content: '';
      position: absolute;
      top: 21px;
      inset-inline: calc(-50% + 22px) calc(50% + 22px);
      height: 2px;
      background: currentcolor;
    }
  `,
})
export class StatusSteps {
  /**
   * The order here is the order on screen. The tuple's first text goes to the icon as its code.
   */
  readonly steps = input.required<[icon: string, text: string][]>();
  /** How many */
  readonly reached = input.required<number>();
}
