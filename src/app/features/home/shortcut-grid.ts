import { booleanAttribute, Component, computed, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonRippleEffect } from '@ionic/angular/ion-ripple-effect';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { ContentTerm } from '@core/data/records';
import { AppIcon } from '@ui/app-icon';
import { FallbackPicture } from '@ui/fallback-picture';
import { ChildLink } from './child-link';

/**
 * The children of a home page as tiles, each with its icon above its title. A page sets the sizes:
 * `--columns` (or `--column-widths`), `--tile-width`, `--tile-height`, `--tile-radius`, `--icon-size`,
 * `--title-size` and `--title-lines`; where the icon alone has a background, `--disc-size` is its size.
 */
@Component({
  selector: 'app-shortcut-grid',
  imports: [AppIcon, ChildLink, FallbackPicture, IonRippleEffect, IonRouterLink, IonSkeletonText, RouterLink],
  template: `
    @for (shortcut of shortcuts(); track $index) {
      <button
        class="tile ion-activatable"
        [class.zq-home-shortcutBg]="fills() === 'tile'"
        [routerLink]="shortcut | childLink"
      >
        <span class="icon zq-home-shortcutTxt" [class.zq-home-shortcutBg]="fills() === 'icon'">
          @if (pictured() && shortcut.featured_image_path) {
            <img [appPicture]="shortcut.featured_image_path" fallback="" alt="" loading="lazy" />
          } @else {
            <app-icon [code]="shortcut.icon_code" />
          }
        </span>
        <span class="title zq-home-shortcutTxt">{{ shortcut.title }}</span>
        <ion-ripple-effect />
      </button>
    }
    @for (tile of greyTiles(); track $index) {
      <ion-skeleton-text class="tile" animated />
    }
  `,
  host: { '[class]': '"fills-" + fills()', '[class.on-picture]': 'onPicture()' },
  styleUrl: './shortcut-grid.scss',
})
export class ShortcutGrid {
  readonly shortcuts = input<ContentTerm[]>([]);
  /** How many grey tiles stand in the place of what is still loading. */
  readonly waiting = input(0);
  /** What has the shortcuts' own background. */
  readonly fills = input<'tile' | 'icon' | 'nothing'>('tile');
  /** Whether the tiles lie on a picture, where their bare titles need help. */
  readonly onPicture = input(false, { transform: booleanAttribute });
  /** Whether a child's picture takes the place of its icon. */
  readonly pictured = input(false, { transform: booleanAttribute });

  protected readonly greyTiles = computed(() => Array.from({ length: this.waiting() }));
}
