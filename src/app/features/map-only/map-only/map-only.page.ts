/*
 * Shows a post's position on a map, with a footer button that starts the navigation to it.
 * Position, map title and button text are computed from the post signal inherited from PostPage,
 * so they fill in by themselves once the post is there. Without a position the map is not drawn
 * and the button is disabled.
 */
import { Component, computed } from '@angular/core';
import { IonFooter } from '@ionic/angular/ion-footer';
import { getPosition, getPostMeta } from '@core/data/meta';
import { PostPage } from '@core/pages/post-page';
import { FooterButton } from '@ui/footer-button';
import { PageFrame } from '@ui/page-frame';
import { PageHeader } from '@ui/page-header';
import { TileMap } from '@ui/tile-map';

/** Where a post is, and the way there. */
@Component({
  selector: 'app-map-only',
  imports: [FooterButton, IonFooter, PageFrame, PageHeader, TileMap],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <app-page-header [title]="title()" [showSkeleton]="false" />
      <ng-template #content>
        @if (position(); as position) {
          @defer {
            <app-tile-map [position]="position" [zoom]="8" [label]="mapTitle()" />
          }
        }
      </ng-template>
      <ion-footer class="zq-footerBg">
        <app-footer-button
          icon="location"
          [text]="txtGetDirection()"
          [disabled]="!position()"
          (pressed)="execFunction({ action: 'navigator_launch', data: { destination: position() } })"
        />
      </ion-footer>
    </app-page-frame>
  `,
  styles: `
    app-tile-map {
      height: 90%;
    }
  `,
})
export default class MaponlyPage extends PostPage {
  protected override readonly keepsCopy = false;

  protected readonly position = computed(() => getPosition(this.post()?.post_meta));
  protected readonly mapTitle = computed(() => getPostMeta(this.post()?.post_meta, 'map_title'));
  /**
   * Hangs on the post, not on the position: a post without a position still shows these words, on
   * a disabled button.
   */
  protected readonly txtGetDirection = computed(() => (this.post() ? 'Get Direction' : ''));
}
