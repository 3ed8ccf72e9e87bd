import { Component, computed, inject } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonItem } from '@ionic/angular/ion-item';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { ApiService } from '@core/backend/api-service';
import { ContentParams, PageType } from '@core/backend/func-page-loader';
import { uiTexts } from '@core/client/ui-texts';
import { OneAtATime } from '@core/data/one-at-a-time';
import { Id } from '@core/data/records';
import { Alerts } from '@core/overlays/alerts';
import { PagedAnswer, PagedListPage } from '@core/pages/paged-list-page';
import { EmptyState } from '@ui/empty-state';
import { FactRow, FactRows } from '@ui/orders/fact-rows';
import { PageFrame } from '@ui/page-frame';
import { SignInPrompt } from '@ui/sign-in-prompt';
import { Bar, Skeleton } from '@ui/skeleton';
import { asCanceled, Booking, readBooking } from './booking';

interface HistoryAnswer extends PagedAnswer {
  user_post?: Booking[];
}

/** What the user has booked. What is still placed can be canceled. */
@Component({
  selector: 'app-booking-history',
  imports: [
    EmptyState,
    FactRows,
    IonBadge,
    IonButton,
    IonCard,
    IonItem,
    IonRouterLink,
    PageFrame,
    RouterLink,
    SignInPrompt,
    Skeleton,
  ],
  templateUrl: './booking-history.page.html',
  styleUrl: './booking-history.page.scss',
})
export default class BookingHistoryPage extends PagedListPage<HistoryAnswer, Booking> {
  private readonly alerts = inject(Alerts);
  private readonly services = inject(ApiService);
  protected readonly canceling = new OneAtATime();
  /** What may be canceled or not: the next list reaches down to it. */
  private doubtful?: Id;

  protected override readonly pageType: PageType = 'booking-history';
  protected override readonly asksOnEntry = true;
  protected override readonly about = ['user_post'] as const;
  protected readonly bars: Bar[] = [['50%', '25px'], 'gap', ...Array<Bar>(4).fill(['100%', '15px']), 'gap'];
  protected readonly texts = uiTexts({
    title_text_booking_history: ['Booking History', 'ui_texts_bookings'],
    input_text_name: ['Name', 'ui_texts_bookings'],
    input_text_booking_date: ['Booking Date', 'ui_texts_bookings'],
    input_text_booking_time: ['Booking Time', 'ui_texts_bookings'],
    button_text_cancel_booking: ['Cancel Booking', 'ui_texts_bookings'],
    title_text_booking: ['Booking', 'ui_texts_bookings'],
    alert_text_booking_cancelled_success: ['Successfully cancelled booking.', 'ui_texts_bookings'],
    alert_text_booking_cancelled_failed: ['Failed to cancel booking.', 'ui_texts_bookings'],
    ui_text_please_login: ['Please Login Before Access Booking', 'ui_texts_bookings'],
  });
  readonly title = computed(() => this.texts().title_text_booking_history);

  protected readonly user = this.userData.user;
  /** A guest waits for nothing. */
  override readonly showSkeleton = computed(() => this.isWaiting() && this.user() !== undefined);
  protected readonly bookings = computed(() =>
    this.details().map((booking) => ({ ...readBooking(booking), id: booking.id, post_id: booking.post_id })),
  );

  protected factsOf({ name, date, time, status }: ReturnType<typeof readBooking>): FactRow[] {
    const { input_text_name, input_text_booking_date, input_text_booking_time } = this.texts();
    return [
      { label: input_text_name, value: `: ${name}` },
      { label: input_text_booking_date, value: `: ${date}` },
      { label: input_text_booking_time, value: `: ${time}` },
      { label: 'Booking Status', value: `: ${status}` },
    ];
  }

  protected override copyKey(): string {
    return 'booking-history';
  }

  protected override async params(): Promise<ContentParams> {
    return { user_id: (await this.userData.getUser())?.id };
  }

  protected override async request({ user_id, page }: ContentParams): Promise<HistoryAnswer> {
    if (!user_id) throw new Error('Nobody is signed in');
    const { doubtful } = this;
    const ask = (at?: number) =>
      this.funcPageLoader.load<HistoryAnswer>(user_id, this.pageType, { page: at });
    let answer = await ask(page);
    if (page) return answer;
    const isMissing = () => doubtful && !this.entriesOf(answer).some(({ id }) => id === doubtful);
    while (answer.has_next && answer.next_page && isMissing()) {
      answer = this.joined(answer, await ask(answer.next_page));
    }
    this.doubtful = undefined;
    return answer;
  }

  protected cancelBooking(id: Id): Promise<void> {
    return this.canceling.run(async () => {
      const asker = this.newAsker();
      const answer = await this.alerts
        .busy('Loading...', () => this.services.getWithToken<{ success?: unknown }>('cancel_booking', { id }))
        .catch(() => undefined);
      if (!asker.isAtPhone) return;
      const isCanceled = answer?.success === true;
      if (isCanceled) this.markAsCanceled(id);
      const texts = this.texts();
      await asker.tell({
        header: texts.title_text_booking,
        message: isCanceled
          ? texts.alert_text_booking_cancelled_success
          : texts.alert_text_booking_cancelled_failed,
      });
      if (isCanceled || !asker.isAtPhone) return;
      // It may have worked all the same, now or at an earlier try.
      this.doubtful = id;
      await this.renew();
    });
  }

  private markAsCanceled(id: Id): void {
    const answer = this.answer();
    if (!answer) return;
    const bookings = this.entriesOf(answer).map((booking) =>
      booking.id === id ? asCanceled(booking) : booking,
    );
    this.replace(this.withEntries(answer, bookings));
  }
}
