import { Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonItem } from '@ionic/angular/ion-item';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { StatusBadge } from './status-badge';

/**
 * An order or the like in a list: its date and status, its code, and below what is put inside. A badge of the
 * page's own takes the place of the status.
 */
@Component({
  selector: 'app-record-row',
  imports: [IonItem, IonRouterLink, RouterLink, StatusBadge],
  template: `
    <ion-item
      class="zq-page-item"
      lines="full"
      [class.still]="!link()"
      [button]="!!link()"
      [detail]="false"
      [routerLink]="link()"
    >
      <div class="record">
        <p class="top">
          <span class="zq-subtitle subtitle">{{ date() }}</span>
          <ng-content select="[badge]"><app-status-badge [status]="status()" /></ng-content>
        </p>
        <h2 class="zq-page-title">{{ code() }}</h2>
        <ng-content />
      </div>
    </ion-item>
  `,
  styles: `
    .still {
      pointer-events: none;
    }

    .record {
      width: 100%;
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
  readonly date = input('');
  readonly status = input('');
  readonly code = input.required<string>();
}
