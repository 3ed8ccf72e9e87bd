import { Component, computed, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { modifyIcon } from '@core/icons';

/**
 * An icon by the code that the back-end gives: a name of the kit's icons, or the older form
 * "icon ion-NAME". The files are fetched when they are shown.
 */
@Component({
  selector: 'app-icon',
  imports: [IonIcon],
  template: `
    @if (picture()) {
      <ion-icon [src]="picture()" aria-hidden="true" />
    } @else if (name()) {
      <ion-icon [name]="name()" aria-hidden="true" />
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

  protected readonly name = computed(() => modifyIcon(this.code()));
  /** Names such as "ios-gift" are older than the kit's present icons, and have files of their own. */
  protected readonly picture = computed(() => {
    const name = this.name();
    if (name?.includes('/')) return name;
    return name && /^(ios|md)-/.test(name) ? `assets/svg/${name}.svg` : undefined;
  });
}
