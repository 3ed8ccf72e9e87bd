import { Component, input, output } from '@angular/core';
import { AppIcon } from '../app-icon';

/** A control that opens a window to choose in, and shows what was chosen. */
@Component({
  selector: 'app-opener',
  imports: [AppIcon],
  template: `
    <button
      type="button"
      aria-haspopup="dialog"
      [disabled]="disabled()"
      [attr.aria-label]="label() + ': ' + (text() || placeholder())"
      (click)="opened.emit()"
    >
      <span [class.empty]="!text()">{{ text() || placeholder() }}</span>
      <app-icon [code]="icon()" />
    </button>
  `,
  styles: `
    button {
      display: flex;
      align-items: center;
      justify-content: space-between;
      gap: 8px;
      width: 100%;
      min-height: 48px;
      padding: 8px 0;
      background: none;
      color: inherit;
      font: inherit;
      text-align: start;
    }

    button:disabled {
      opacity: 0.5;
    }

    span {
      min-width: 0;
      overflow-wrap: anywhere;
    }

    app-icon {
      font-size: 18px;
    }

    .empty,
    app-icon {
      color: var(--zq-subtitle);
    }
  `,
})
export class Opener {
  /** What is chosen here. */
  readonly label = input.required<string>();
  readonly text = input<string>();
  readonly placeholder = input('');
  readonly icon = input('chevron-down');
  readonly disabled = input(false);
  readonly opened = output<void>();
}
