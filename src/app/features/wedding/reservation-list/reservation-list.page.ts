/*
 * Lists the reservations of the signed-in user, each row leading to its details, and shows a guest
 * the prompt to sign in instead. The user decides three things here: whether the list is shown at
 * all, which id is asked for and which copy is used. A row gets its badge only when approve is
 * exactly "YES" or "NO"; with any other value it has none, so an undecided reservation isn't shown
 * as refused.
 */
import { Component, computed } from '@angular/core';
import { IonList } from '@ionic/angular/ion-list';
import { uiTexts } from '@core/client/ui-texts';
import { Id } from '@core/data/records';
import { PagedAnswer } from '@core/pages/paged-list-page';
import { EmptyState } from '@ui/empty-state';
import { RecordRow } from '@ui/orders/record-row';
import { PageFrame } from '@ui/page-frame';
import { SignInPrompt } from '@ui/sign-in-prompt';
import { Bar, Skeleton } from '@ui/skeleton';
import { ApprovalBadge } from '../approval-badge';
import { PrivateListPage } from '../private-list-page';
import { Reservation } from '../reservation';

interface ReservationsAnswer extends PagedAnswer {
  reservations?: Reservation[];
}

/**
 * The outline of one row: three bars and a gap. The page repeats it, so that three rows seem to be
 * on their way.
 */
const entryBars: Bar[] = [['35%', '14px'], ['80%', '20px'], ['45%', '14px'], 'gap'];

/** The user's reservations. */
@Component({
  selector: 'app-reservation-list',
  imports: [ApprovalBadge, EmptyState, IonList, PageFrame, RecordRow, SignInPrompt, Skeleton],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton [bars]="bars" /></ng-template>
      <ng-template #content>
        @if (isAllowed()) {
          <ion-list class="zq-page-list">
            @for (entry of details(); track entry.id) {
              <app-record-row
                [link]="['/reservation-list-detail', entry.id]"
                [date]="entry.order_id ?? ''"
                [code]="entry.post?.title ?? 'No Post'"
              >
                @if (entry.approve === 'YES' || entry.approve === 'NO') {
                  <app-approval-badge badge [isApproved]="entry.approve === 'YES'" />
                }
                <span class="zq-page-content content">{{ entry.date_created }}</span>
              </app-record-row>
            } @empty {
              <app-empty-state />
            }
          </ion-list>
        } @else {
          <app-sign-in-prompt [text]="texts().alert_content_please_login" />
        }
      </ng-template>
    </app-page-frame>
  `,
})
export default class ReservationListPage extends PrivateListPage<ReservationsAnswer, Reservation> {
  protected override readonly pageType = 'all-reservation';
  /**
   * Names the field of ReservationsAnswer that carries the list, so the two must change together.
   */
  protected override readonly about = ['reservations'] as const;
  /**
   * Reads the signal at each call, so the template turns from the prompt to the list once a user
   * is there, and back when they are gone.
   */
  protected readonly isAllowed = () => this.userData.user() !== undefined;

  protected readonly bars = [...entryBars, ...entryBars, ...entryBars];
  protected readonly texts = uiTexts({
    title_reservation: ['Reservation List', 'menu', 'menu_online_reservation_list'],
    alert_content_please_login: ['Please login before making any reservation', 'ui_texts_online_reservation'],
  });
  readonly title = computed(() => this.texts().title_reservation);

  /**
   * The user is looked up at each call and not kept, so after a change of user the next call gives
   * the id of the new one.
   */
  protected override askedFor(): Id {
    return this.userData.user()?.id ?? '';
  }

  /**
   * The id of the user is part of the key, so two people who share a device don't get each other's
   * copy: user 5 has "reservation-list_5".
   */
  protected override copyKey(): string {
    return `reservation-list_${this.askedFor()}`;
  }
}
