import { Component, computed, CUSTOM_ELEMENTS_SCHEMA, input } from '@angular/core';
import { defineCustomElement } from '@ionic/core/components/ion-icon.js';
import { iconFile } from '@core/data/icons';

// The same element that the kit's buttons draw with. Its Angular component would bring it a second time.
defineCustomElement();

/** An icon by the code that the back-end gives. Its file is fetched when it is shown. */
@Component({
  selector: 'app-icon',
  template: `
    @if (file()) {
      <ion-icon [src]="file()" aria-hidden="true" />
    }
  `,
  host: { class: 'app-icon' },
  styles: `
    :host {
      display: inline-flex;
    }
  `,
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
})
export class AppIcon {
  readonly code = input<string | null>();
  protected readonly file = computed(() => iconFile(this.code()));
}
