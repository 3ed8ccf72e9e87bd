import { Component, computed, CUSTOM_ELEMENTS_SCHEMA, input } from '@angular/core';
import { defineCustomElement } from '@ionic/core/components/ion-icon.js';
import { iconFile, isOwnIcon } from '@core/data/icons';

// The same element that the kit's buttons draw with. Its Angular component would bring it a second time.
defineCustomElement();

/**
 * An icon by the code that the back-end gives. Its file is fetched when it is shown. The kit's element makes the
 * file a part of the page, with whatever code is in it; what isn't the application's own stays a picture.
 */
@Component({
  selector: 'app-icon',
  template: `
    @if (file(); as file) {
      @if (isOwnIcon(file)) {
        <ion-icon [src]="file" aria-hidden="true" />
      } @else {
        <span [class.drawing]="isDrawing(file)" [style.--picture]="'url(' + quoted(file) + ')'"></span>
      }
    }
  `,
  host: { class: 'app-icon' },
  styles: `
    :host {
      display: inline-flex;
    }

    span {
      width: 1em;
      height: 1em;
      background: var(--picture) center / contain no-repeat;
    }

    .drawing {
      background: currentcolor;
      mask: var(--picture) center / contain no-repeat;
    }
  `,
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
})
export class AppIcon {
  readonly code = input<string | null>();
  protected readonly file = computed(() => iconFile(this.code()));
  protected readonly isOwnIcon = isOwnIcon;
  /** Drawings have the colour of the text. */
  protected readonly isDrawing = (file: string) => /^data:image\/svg|\.svg($|[?#])/i.test(file);
  /** Quotes are the same in a style as in JSON. */
  protected readonly quoted = JSON.stringify;
}
