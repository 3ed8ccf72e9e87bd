import { Component, computed } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { getPosition, getPostMeta } from '@core/data/meta';
import { PostPage } from '@core/pages/post-page';
import { AppIcon } from '@ui/app-icon';
import { PageFrame } from '@ui/page-frame';
import { PageHeader } from '@ui/page-header';
import { TileMap } from '@ui/tile-map';

/** Where a post is, and the way there. */
@Component({
  selector: 'app-map-only',
  imports: [AppIcon, IonButton, IonFooter, PageFrame, PageHeader, TileMap],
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
        <ion-button
          class="zq-footerBg"
          expand="full"
          fill="clear"
          [disabled]="!position()"
          (click)="execFunction({ action: 'navigator_launch', data: { destination: position() } })"
        >
          <app-icon slot="start" class="zq-footerTxt" code="pin" />
          <span class="zq-footerTxt">{{ txtGetDirection() }}</span>
        </ion-button>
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
  protected override readonly loadsOn = 'once';

  protected readonly position = computed(() => getPosition(this.post()?.post_meta));
  protected readonly mapTitle = computed(() => getPostMeta(this.post()?.post_meta, 'map_title'));
  protected readonly txtGetDirection = computed(() => (this.post() ? 'Get Direction' : ''));
}
