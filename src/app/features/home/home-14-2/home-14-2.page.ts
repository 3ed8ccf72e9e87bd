import { Component } from '@angular/core';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonMenuButton } from '@ionic/angular/ion-menu-button';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { HomeTermPage } from '@core/pages/home-term-page';
import { PageFrame } from '@ui/page-frame';
import { ShortcutGrid } from '../shortcut-grid';
import { Wallpaper } from '../wallpaper';

/** The term's picture as a pattern behind square buttons, under a toolbar in the primary colour. */
@Component({
  selector: 'app-home-14-2',
  imports: [IonButtons, IonHeader, IonMenuButton, IonTitle, IonToolbar, PageFrame, ShortcutGrid, Wallpaper],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ion-header>
        <ion-toolbar color="primary">
          <ion-buttons slot="start"><ion-menu-button /></ion-buttons>
          <ion-title>{{ title() }}</ion-title>
        </ion-toolbar>
      </ion-header>
      <ng-template #content>
        <app-wallpaper [picture]="background()" tiled still>
          <app-shortcut-grid [shortcuts]="details()" />
        </app-wallpaper>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    app-wallpaper {
      justify-content: flex-start;
    }

    app-shortcut-grid {
      --ion-color-home_shortcut_background: var(--ion-color-primary);
      --zq-home_shortcut_text-on-home_shortcut_background: var(--zq-on-primary);
      --columns: 2;
      --tile-width: 17vmax;
      --tile-height: 17vmax;
      --tile-radius: 28px;
      --icon-size: 56px;
      --title-size: 0.875rem;
    }
  `,
})
export default class Home142Page extends HomeTermPage {}
