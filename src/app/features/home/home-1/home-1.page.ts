import { Component } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonCard } from '@ionic/angular/ion-card';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { HomeTermPage } from '@core/home-term-page';
import { AppIcon } from '@ui/app-icon';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageFrame } from '@ui/page-frame';
import { Bar, Skeleton } from '@ui/skeleton';

/** The term's picture as a cover, and below it a row for each child. */
@Component({
  selector: 'app-home-1',
  imports: [
    AppIcon,
    FallbackPicture,
    IonCard,
    IonItem,
    IonLabel,
    IonList,
    IonRouterLink,
    PageFrame,
    RouterLink,
    Skeleton,
  ],
  template: `
    <app-page-frame [page]="this" [refresh]="false" padded>
      <ng-template #skeleton><app-skeleton [bars]="bars" /></ng-template>
      <ng-template #content>
        <ion-card class="zq-card">
          <img class="home-coverImg" [appPicture]="image()" alt="" />
        </ion-card>
        <ion-list class="zq-page-list">
          @for (child of details(); track child) {
            <ion-item class="zq-page-item" button [routerLink]="['/', child.feature_type, child.id]">
              <app-icon slot="start" class="zq-home-shortcutTxt" [code]="child.icon_code" />
              <ion-label class="zq-home-shortcutTxt title">{{ child.title }}</ion-label>
            </ion-item>
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
  `,
})
export default class Home1Page extends HomeTermPage {
  protected readonly bars: Bar[] = [
    ['100%', '60vw'],
    'gap',
    ['90%', '24px'],
    ['90%', '24px'],
    ['90%', '24px'],
  ];
}
