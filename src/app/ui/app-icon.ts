import { Component, computed, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { iconFile } from '@core/data/icons';

/** An icon by the code that the back-end gives. Its file is fetched when it is shown. */
@Component({
  selector: 'app-icon',
  imports: [IonIcon],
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
})
export class AppIcon {
  readonly code = input<string | null>();
  protected readonly file = computed(() => iconFile(this.code()));
}
