/*
 * Shows a value beside a round mark, with an optional label above it. The value decides whether
 * anything is drawn at all: without it the host has no elements or text, so the :host:empty rule
 * hides it along with its padding.
 */
import { Component, input } from '@angular/core';
import { AppIcon } from '../app-icon';
import { FallbackPicture } from '../fallback-picture';

/** A fact, if there is one, beside a round mark: an icon, or the picture of somebody who has none. */
@Component({
  selector: 'app-marked-fact',
  imports: [AppIcon, FallbackPicture],
  template: `
    @if (value()) {
      @if (icon()) {
        <app-icon class="mark" [code]="icon()" />
      } @else {
        <img class="mark" appPicture alt="" />
      }
      <div>
        @if (label()) {
          <span class="zq-subtitle">{{ label() }}</span>
          <br />
        }
        <span class="zq-content" [class.bold]="label()">{{ value() }}</span>
      </div>
    }
  `,
  styles: `
    :host {
      display: flex;
      align-items: center;
      gap: 12px;
      padding: 8px 0;
      font-size: 0.9375rem;
      overflow-wrap: anywhere;
    }

    :host:empty {
      display: none;
    }

    .mark {
      display: grid;
      flex: none;
      place-items: center;
      width: 40px;
      height: 40px;
      border-radius: 50%;
      background: color-mix(in srgb, var(--zq-primary) 14%, transparent);
      color: var(--zq-primary);
      font-size: 20px;
      object-fit: cover;
    }
  `,
})
export class MarkedFact {
  /**
   * Undefined or empty, the mark is an img whose appPicture gets no address.
   */
  readonly icon = input<string>();
  /**
   * It also sets the weight of the value, which is bold only below a label.
   */
  readonly label = input('');
  /**
   * Empty text hides the whole fact, but the text "0" is truthy and is shown.
   */
  readonly value = input.required<string>();
}
