import { Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { AppIcon } from '@ui/app-icon';
import { Link } from './links';

export interface TitleRow {
  title: string;
  icon_code?: string;
  /** What leads nowhere can't be tapped. */
  link: Link;
}

/** Titles, one below the other. */
@Component({
  selector: 'app-title-rows',
  imports: [AppIcon, IonItem, IonLabel, IonList, IonRouterLink, RouterLink],
  template: `
    <ion-list class="zq-page-list" lines="full">
      @for (row of rows(); track $index) {
        <ion-item class="zq-page-item" detail [button]="!!row.link" [routerLink]="row.link">
          @if (row.icon_code) {
            <app-icon slot="start" class="zq-icon" [code]="row.icon_code" />
          }
          <ion-label class="zq-content ion-text-wrap">{{ row.title }}</ion-label>
        </ion-item>
      }
    </ion-list>
  `,
  styles: `
    app-icon {
      font-size: 1.5rem;
    }
  `,
})
export class TitleRows {
  readonly rows = input.required<TitleRow[]>();
}
