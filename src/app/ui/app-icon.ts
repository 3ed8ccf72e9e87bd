import { Component, computed, CUSTOM_ELEMENTS_SCHEMA, input } from '@angular/core';
import { defineCustomElement } from '@ionic/core/components/ion-icon.js';
import { iconFile, isOwnIcon } from '@core/data/icons';
import { FallbackPicture } from './fallback-picture';

// The same element that the kit's buttons draw with. Its Angular component would bring it a second time.
defineCustomElement();

/**
 * An icon by the code that the back-end gives. Its file is fetched when it is shown. The kit's element makes the
 * file a part of the page, with whatever code is in it; what isn't the application's own stays a picture.
 */
@Component({
  selector: 'app-icon',
  imports: [FallbackPicture],
  template: `
    @if (file(); as file) {
      @if (isOwnIcon(file)) {
        <ion-icon [src]="file" aria-hidden="true" />
      } @else if (shape()) {
        <span [style.--shape]="shape()"></span>
      } @else {
        <img [appPicture]="file" fallback="" alt="" />
      }
    }
  `,
  host: { class: 'app-icon' },
  styles: `
    :host {
      display: inline-flex;
    }

    span,
    img {
      width: 1em;
      height: 1em;
      object-fit: contain;
    }

    span {
      background: currentcolor;
      mask: var(--shape) center / contain no-repeat;
    }
  `,
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
})
export class AppIcon {
  readonly code = input<string | null>();
  protected readonly file = computed(() => iconFile(this.code()));
  /** A drawing, which has the colour of the text. */
  protected readonly shape = computed(() => {
    const file = this.file() ?? '';
    // Quotes are the same in a style as in JSON.
    return /^data:image\/svg|\.svg($|[?#])/i.test(file) ? `url(${JSON.stringify(file)})` : undefined;
  });
  protected readonly isOwnIcon = isOwnIcon;
}
