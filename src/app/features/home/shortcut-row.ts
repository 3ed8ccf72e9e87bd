import { booleanAttribute, Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { ContentTerm } from '@core/data/records';
import { AppIcon } from '@ui/app-icon';
import { ChildLink } from './child-link';

/**
 * A child of a home page as a row: its icon, and its title beside it. A page may set the sizes
 * `--icon-size`, `--title-size` and `--space` (above and below).
 */
@Component({
  selector: 'app-shortcut-row',
  imports: [AppIcon, ChildLink, IonItem, IonLabel, IonRouterLink, RouterLink],
  template: `
    <ion-item
      button
      [class]="filled() ? 'zq-home-shortcutBg' : 'zq-page-item'"
      [routerLink]="shortcut() | childLink"
    >
      <app-icon slot="start" class="zq-home-shortcutTxt" [code]="shortcut().icon_code" />
      <ion-label class="zq-home-shortcutTxt title">{{ shortcut().title }}</ion-label>
    </ion-item>
  `,
  styles: `
    :host {
      display: block;
    }

    .zq-home-shortcutBg {
      --inner-border-width: 0;

      border-radius: 26px;
    }

    .app-icon[slot='start'] {
      min-width: 1em;
      font-size: var(--icon-size, 32px);
    }

    ion-item ion-label.title {
      padding-block: var(--space, 0);
      font-size: var(--title-size, 1.0625rem);
    }
  `,
})
export class ShortcutRow {
  readonly shortcut = input.required<ContentTerm>();
  /** Whether the row has the shortcuts' own background, and not the page's. */
  readonly filled = input(false, { transform: booleanAttribute });
}
