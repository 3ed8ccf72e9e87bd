/*
 * Collects the contact and the participants of an event and then reserves or sells, depending on
 * whether the answers from the page before name a ticket. Those answers are taken once, during
 * construction, and set the number of participant forms. Without a ticket, reserve() goes through
 * FreePlaces. With one, the product is loaded as this page's answer, and addToCart() makes a cart
 * line from it. Whether the event's goods are delivered is loaded apart from that and goes into
 * the same line.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { wayOn } from '@core/actions/way-on';
import { ApiService } from '@core/backend/api-service';
import { uiTexts } from '@core/client/ui-texts';
import { doneUntilChanged } from '@core/data/done-until-changed';
import { getPostMeta } from '@core/data/meta';
import { Id, PostResponse, TermResponse } from '@core/data/records';
import { HandOver } from '@core/navigation/hand-over';
import { Asker } from '@core/overlays/asker';
import { ContentPage } from '@core/pages/content-page';
import { OneKindCart } from '@core/shop/one-kind-cart';
import { ShopAlerts } from '@core/shop/shop-alerts';
import { FormField } from '@ui/forms/form-field';
import { FormView } from '@ui/forms/form-view';
import { PageFrame } from '@ui/page-frame';
import { PageHeader } from '@ui/page-header';
import { ReservationAlerts } from '../reservation-alerts';
import { isForSale, ReservationProduct, ReservationRsvp } from '../rsvp';
import { FreePlaces } from './free-places';
import { ticketLine } from './party';
import { PartyForm } from './party-form';

/** Who comes to an event. What is free is reserved here; tickets go into the cart. */
@Component({
  selector: 'app-online-reservation-detail-1',
  imports: [FormField, FormView, IonCheckbox, PageFrame, PageHeader],
  templateUrl: './online-reservation-detail-1.page.html',
  styleUrl: './online-reservation-detail-1.page.scss',
})
export default class OnlineReservationDetail1Page extends ContentPage<{ data?: ReservationProduct }> {
  private readonly freePlaces = inject(FreePlaces);
  private readonly oneKindCart = inject(OneKindCart);
  private readonly reservationAlerts = inject(ReservationAlerts);
  private readonly services = inject(ApiService);
  private readonly shopAlerts = inject(ShopAlerts);

  protected override readonly about = ['data'] as const;
  readonly title = signal('');

  protected readonly texts = uiTexts({
    ui_list_header_fill_contact: ['Fill In Contact Detail', 'ui_texts_online_reservation'],
    ui_list_header_fill_participant: ['Fill In Participant Detail', 'ui_texts_online_reservation'],
    ui_item_header_participant: ['Participant', 'ui_texts_online_reservation'],
    ui_text_same_with_contact: ['Same as Contact Detail', 'ui_texts_online_reservation'],
    ui_button_reserve: ['reserve', 'ui_texts_online_reservation'],
    alert_content_reservation_success: [
      'Thank you for your reservation. Please wait until receiving a confirmation for us',
      'ui_texts_online_reservation',
    ],
    alert_content_reservation_failed: [
      'Failed to submit your reservation, please check your input and try again',
      'ui_texts_online_reservation',
    ],
    button_text_add_to_cart: ['Add to Cart', 'ui_texts_products'],
  });

  /** The answers to the event's form */
  private readonly rsvps = this.takeRsvps();
  /**
   * Undefined for an event without tickets. The product request, the delivery lookup and the
   * ticket check all depend on it, so it has to follow rsvps in the order of fields.
   */
  protected readonly ticketId = this.rsvps?.reservation_product_id;

  /**
   * The number of forms is fixed from here on. Zero occurs when no answers were handed over, and
   * the constructor then sends the user back to the form.
   */
  protected readonly party = new PartyForm(this.rsvps?.rsvp_persons ?? 0);
  /** A screenful of them opens with the page. */
  private readonly drawn = signal(3);
  protected readonly shownParticipants = computed(() => this.party.participants.slice(0, this.drawn()));

  /** A copy may be that of another ticket to the event. */
  private readonly ticket = computed(() => {
    // The product's id may be a number while ticketId is text, and 71 === '71' would be false, so
    // it is compared as text. Another ticket, or one not for sale, counts as none.
    const ticket = this.answer()?.data;
    return ticket && String(ticket.id) === this.ticketId && isForSale(ticket) ? ticket : undefined;
  });
  /** Whether anything has to be delivered */
  private readonly deliverable = signal('NO');
  /** The form stays after a reservation, and only another one can follow. */
  private readonly isReserved = doneUntilChanged(() => this.party.toSend());
  /**
   * Turns true again after a reservation as soon as something in the party changes. The contact is
   * not checked here, only the participants.
   */
  protected readonly isReady = computed(() => !this.isReserved() && this.party.isNamed());

  constructor() {
    super();
    // There is nothing to reserve with when no answers for this event were handed over, so the
    // page gives way to the one that asks for them.
    if (!this.rsvps) void this.pageNavProvider.replacePage({ url: 'online-reservation-1', id: this.id });
    if (!this.ticketId) return;
    // Each change of the connection reported here looks the value up again. takeUntilDestroyed()
    // without an argument needs an injection context, so this has to stay in the constructor.
    this.connectivityProvider.appIsOnline
      .pipe(takeUntilDestroyed())
      .subscribe(() => void this.loadDeliverable());
  }

  /** The answers are for this event only, and for whoever has just given them. */
  private takeRsvps(): ReservationRsvp | undefined {
    // inject() works here only because a field initialiser calls this method. Called later, it
    // would throw.
    const { data } = inject(HandOver);
    const { postId, answers } = data() ?? {};
    // Emptied before the ids are compared, so answers to another event are dropped as well and
    // nothing can be taken twice.
    data.set(undefined);
    return String(postId) === this.id ? (answers as ReservationRsvp) : undefined;
  }

  /** The participants after the first few follow one by one: all at once, thirty would hold up the page. */
  ionViewDidEnter(): void {
    // Ends the chain of frames. A party of five starts with three forms, shows four and then five,
    // and stops; a party of three or fewer adds nothing. Entering the page again goes on from the
    // number reached.
    if (this.drawn() >= this.party.participants.length) return;
    this.drawn.update((count) => count + 1);
    requestAnimationFrame(() => this.ionViewDidEnter());
  }

  // ---- Tickets

  protected override asksNothing(): boolean {
    return !this.ticketId;
  }

  protected override request() {
    const { id: post_id, ticketId: reservation_product_id } = this;
    return this.services.get<{ data?: ReservationProduct }>('get_reservation_product', {
      post_id,
      reservation_product_id,
    });
  }

  private async loadDeliverable(): Promise<void> {
    const deliverable = await this.savedAnswers.get({
      // A bare text
      about: ['length'],
      copyKey: `deliverable-online-reservation-detail-1_${this.id}`,
      isForAll: true,
      // Takes two steps, since the event's post tells which term it belongs to and only that
      // term's meta says whether anything is delivered. Missing meta means 'NO'.
      request: async () => {
        const { post } = await this.funcPageLoader.load<PostResponse>(this.id, 'post');
        const { term_meta } = await this.funcPageLoader.load<TermResponse>(post.term_id ?? '', 'term');
        return getPostMeta(term_meta, 'deliverable') ?? 'NO';
      },
    });
    // Without a result the value known so far stays, which is 'NO' at the beginning.
    if (deliverable) this.deliverable.set(deliverable);
  }

  /** Whoever is named already doesn't wait for a ticket that got lost: it is asked for again. */
  protected async addToCart(): Promise<void> {
    if (!this.ticket()) await this.party.contact.submit(() => this.load());
    // Read again, because the load above may have brought the ticket. If it is still missing, the
    // failure is told and the names stay in the forms.
    const ticket = this.ticket();
    if (!ticket) return this.shopAlerts.tellFailure();
    const line = ticketLine(this.id, ticket, this.party.toSend(), this.deliverable());
    const next = await this.oneKindCart.add(line, 'reservation');
    if (!next) return;
    // The forms are emptied only after the cart has returned a way on. If it returns nothing,
    // everything entered is kept.
    this.party.reset();
    this.execFunction(wayOn(next));
  }

  // ---- Free places

  protected reserve(): Promise<void> {
    return this.party.contact.submit(async () => {
      const user = await this.reservationAlerts.getUser();
      if (!user) return;
      // Made before the request goes out, so that it can tell afterwards whether the user is still
      // there to be told.
      const asker = this.newAsker();
      // A request that fails has logged it.
      const answer = await this.freePlaces
        .reserve(this.id, user.id, this.rsvps, this.party.toSend())
        .catch(() => undefined);
      if (!asker.isAtPhone) return;
      if (answer?.success) {
        // Set before the message appears, so isReady is false at once and the same party can't be
        // sent again while the message is open.
        this.isReserved.set(true);
        // Not awaited: the submit is over while the message may still be waiting to be read.
        void this.leave(answer.reservation?.id, asker);
      } else {
        const { alert_content_reservation_failed } = this.texts();
        // A failed request arrives here as undefined and gets the standard text. So does a refusal
        // with an empty message, which is why this is || and not ??.
        void this.reservationAlerts.presentAlert(answer?.message || alert_content_reservation_failed);
      }
    });
  }

  private async leave(id: Id | undefined, asker: Asker): Promise<void> {
    // The new reservation opens only if the message was read, the user is still on this page and
    // the answer named an id. Otherwise the page stays as it is.
    const isRead = await this.reservationAlerts.presentAlert(this.texts().alert_content_reservation_success);
    if (isRead && asker.isOnPage && id)
      await this.pageNavProvider.pushPage({ url: 'reservation-list-detail', id });
  }
}
