import { Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonCard } from '@ionic/angular/ion-card';
import { IonItem } from '@ionic/angular/ion-item';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { FallbackPicture } from '../fallback-picture';
import { StatusBadge } from './status-badge';

/**
 * An order or the like in a list: its date and status, its code, and below what is put inside. A badge of the
 * page's own takes the place of the status. A row that is given a picture, even an empty one, has room for it.
 */
@Component({
  selector: 'app-record-row',
  imports: [FallbackPicture, IonCard, IonItem, IonRouterLink, RouterLink, StatusBadge],
  template: `
    <ion-item
      class="zq-page-item"
      lines="full"
      [class.still]="!link()"
      [button]="!!link()"
      [detail]="false"
      [routerLink]="link()"
    >
      @if (picture() !== undefined) {
        <ion-card class="zq-card"><img [appPicture]="picture()" alt="" loading="lazy" /></ion-card>
      }
      <div class="record">
        <p class="top">
          <span class="zq-subtitle subtitle">{{ date() }}</span>
          <ng-content select="[badge]"><app-status-badge [status]="status()" /></ng-content>
        </p>
        @if (code()) {
          <h2 class="zq-page-title">{{ code() }}</h2>
        }
        <ng-content />
      </div>
    </ion-item>
  `,
  styles: `
    ion-card {
      flex: none;
      width: 25%;
      margin-inline-end: 16px;
    }

    img {
      aspect-ratio: 1;
      object-fit: cover;
    }

    .still {
      pointer-events: none;
    }

    .record {
      width: 100%;
      min-width: 0;
      padding: 12px 0;
      overflow-wrap: anywhere;
    }

    .top {
      display: flex;
      align-items: center;
      justify-content: space-between;
      gap: 12px;
      min-height: 24px;
      margin: 0;
    }

    h2 {
      margin: 2px 0;
      font-size: 1.25rem;
      font-weight: 700;
    }
  `,
})
export class RecordRow {
  /** Without one, a tap does nothing. */
  readonly link = input<unknown[]>();
  readonly picture = input<string>();
  readonly date = input('');
  readonly status = input('');
  readonly code = input<string>();
}
