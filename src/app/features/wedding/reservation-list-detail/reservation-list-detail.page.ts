/*
 * Shows one reservation with its contact, participants and tickets, and on a phone keeps the
 * pictures of the participants' codes as well. An answer enters through take(), and the computed
 * values for the template all derive from answer(). From there take() starts one keepCode() for
 * each participant with a code, and each of these adds its picture to the map in codes when it is
 * ready. The page doesn't wait for them, so a code may join the others late or stay absent.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { uiTexts } from '@core/client/ui-texts';
import { toList } from '@core/data/json';
import { MetaEntry } from '@core/data/records';
import { ContentPage } from '@core/pages/content-page';
import { DevicePlatform } from '@device/device-platform';
import { PictureDownload } from '@device/picture-download';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageFrame } from '@ui/page-frame';
import { PageHeader } from '@ui/page-header';
import { Bar, headingBars, Skeleton } from '@ui/skeleton';
import { ApprovalBadge } from '../approval-badge';
import { Reservation, ReservationParticipant, showPhone } from '../reservation';

interface ReservationAnswer {
  reservation_master?: Reservation;
  reservation_details?: ReservationParticipant[];
  detail_ticket?: MetaEntry[];
}

/** A reservation of the user's, with the code that lets each participant in. */
@Component({
  selector: 'app-reservation-list-detail',
  imports: [ApprovalBadge, FallbackPicture, IonCard, PageFrame, PageHeader, Skeleton],
  templateUrl: './reservation-list-detail.page.html',
  styleUrl: './reservation-list-detail.page.scss',
})
export default class ReservationListDetailPage extends ContentPage<ReservationAnswer> {
  protected override readonly pageType = 'reservation-detail';
  protected override readonly needsId = true;
  protected override readonly about = ['reservation_master'] as const;
  override readonly showBackButton = signal(true);
  private readonly pictureDownload = inject(PictureDownload);
  private readonly platform = inject(DevicePlatform);

  protected readonly bars: Bar[] = [...headingBars, ['100%', '120px'], 'gap', ['100%', '60vh']];
  /**
   * A template can only call what its class holds, hence the field for an imported function.
   */
  protected readonly showPhone = showPhone;
  protected readonly texts = uiTexts({
    title_reservation: ['Reservation List', 'ui_texts_online_reservation'],
    text_contact_details: ['Contact Details', 'ui_texts_online_reservation'],
    text_participant_details: ['Participant Details', 'ui_texts_online_reservation'],
    text_participant: ['Participant Details', 'ui_texts_online_reservation'],
    text_qr_not_generated: ['QR Code has not been generated', 'ui_texts_online_reservation'],
    text_attendance: ['Attendance', 'ui_texts_online_reservation'],
    ui_text_ticket_details: ['Ticket Details', 'ui_texts_online_reservation'],
  });
  readonly title = computed(() => this.texts().title_reservation);

  protected readonly master = computed(() => this.answer()?.reservation_master);
  /**
   * An answer without participants, or none so far, gives an empty list, so the loop in take()
   * needs no check of its own.
   */
  protected readonly participants = computed(() => toList(this.answer()?.reservation_details));
  protected readonly detailTicket = computed(() => toList(this.answer()?.detail_ticket));

  /** The pictures of the codes that the phone has, by their addresses. */
  protected readonly codes = signal(new Map<string, string>());

  /**
   * The base class goes first, because participants() is computed from answer(): read earlier, it
   * would still give those of the answer before. A participant whose qr_code is null, absent or
   * empty is passed over.
   */
  protected override take(answer: ReservationAnswer): void {
    super.take(answer);
    if (!this.platform.isPhone) return;
    for (const { qr_code } of this.participants()) if (qr_code) void this.keepCode(qr_code);
  }

  /** There may be no network at the door, and a browser soon forgets its pictures. */
  private async keepCode(address: string): Promise<void> {
    // The address is the key of the copy, so a code with a new address is fetched as a new
    // picture. The picture is wrapped in an object since "about" names a field of the answer.
    const answer = await this.savedAnswers.get({
      request: async () => ({ picture: await this.pictureDownload.get(address) }),
      about: ['picture'],
      copyKey: address,
      asker: this.userData.user()?.id,
    });
    // The map stays as it was, and the codes of the other participants go on, as each has a call
    // of its own.
    if (!answer) return console.warn('The phone has no copy of a code');
    // A signal compares by identity, so adding to the old map in place would tell nobody. Starting
    // from the current map keeps what other calls have added in the meantime.
    this.codes.update((codes) => new Map(codes).set(address, answer.picture));
  }

  /** Whoever has the codes gets in. */
  protected override needsUser(): boolean {
    return true;
  }
}
