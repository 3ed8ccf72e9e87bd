import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { wayOn } from '@core/actions/way-on';
import { ApiService } from '@core/backend/api-service';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { getPostMeta } from '@core/data/meta';
import { Id, PostResponse, TermResponse } from '@core/data/records';
import { DescribedForm } from '@core/forms/described-form';
import { formTexts } from '@core/forms/form-texts';
import { PhoneCodes } from '@core/forms/phone-codes';
import { UserPosts } from '@core/forms/user-posts';
import { HandOver } from '@core/navigation/hand-over';
import { ContentPage } from '@core/pages/content-page';
import { OneKindCart } from '@core/shop/one-kind-cart';
import { FormField } from '@ui/forms/form-field';
import { FormView } from '@ui/forms/form-view';
import { PageFrame } from '@ui/page-frame';
import { PageHeader } from '@ui/page-header';
import { ReservationAlerts } from '../reservation-alerts';
import { isForSale, ReservationProduct, ReservationRsvp } from '../rsvp';
import { Party, PersonAnswers, personFields, ticketLine, toParty } from './party';

interface ReservationAnswer {
  success?: unknown;
  message?: string;
  reservation?: { id: Id };
}

const indonesia = { value: '62', phone_code: 'Indonesia(+62)' };

/** Who comes to an event. What is free is reserved here; tickets go into the cart. */
@Component({
  selector: 'app-online-reservation-detail-1',
  imports: [FormField, FormView, IonCheckbox, PageFrame, PageHeader],
  templateUrl: './online-reservation-detail-1.page.html',
  styleUrl: './online-reservation-detail-1.page.scss',
})
export default class OnlineReservationDetail1Page extends ContentPage<{ data?: ReservationProduct }> {
  private readonly oneKindCart = inject(OneKindCart);
  private readonly options = inject(DataOption);
  private readonly phoneCodes = inject(PhoneCodes);
  private readonly reservationAlerts = inject(ReservationAlerts);
  private readonly services = inject(ApiService);
  private readonly userPosts = inject(UserPosts);

  protected override readonly about = ['data'] as const;
  readonly title = signal('');

  protected readonly texts = uiTexts({
    ...formTexts,
    ui_list_header_fill_contact: ['Fill In Contact Detail', 'ui_texts_online_reservation'],
    ui_list_header_fill_participant: ['Fill In Participant Detail', 'ui_texts_online_reservation'],
    ui_item_header_participant: ['Participant', 'ui_texts_online_reservation'],
    ui_item_label_name: ['Name', 'ui_texts_online_reservation'],
    ui_item_label_email: ['Email', 'ui_texts_online_reservation'],
    ui_item_label_phone: ['Mobile Phone', 'ui_texts_online_reservation'],
    ui_text_select_phone_code: ['Phone Code', 'ui_texts_online_reservation'],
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
  protected readonly ticketId = this.rsvps?.reservation_product_id;

  protected readonly contact = this.newPerson();
  protected readonly participants = Array.from({ length: this.rsvps?.rsvp_persons ?? 0 }, () =>
    this.newPerson(),
  );
  /** A screenful of them opens with the page. */
  private readonly drawn = signal(3);
  protected readonly shownParticipants = computed(() => this.participants.slice(0, this.drawn()));
  protected readonly isSameContact = signal(false);

  /** A copy may be that of another ticket to the event. */
  private readonly ticket = computed(() => {
    const ticket = this.answer()?.data;
    return ticket && String(ticket.id) === this.ticketId && isForSale(ticket) ? ticket : undefined;
  });
  /** Whether anything has to be delivered */
  private readonly deliverable = signal('NO');
  protected readonly isReady = computed(
    () =>
      (!this.ticketId || this.ticket() !== undefined) && this.participants.every((one) => one.isComplete()),
  );

  constructor() {
    super();
    if (!this.rsvps) void this.pageNavProvider.replacePage({ url: 'online-reservation-1', id: this.id });
    if (!this.ticketId) return;
    this.connectivityProvider.appIsOnline
      .pipe(takeUntilDestroyed())
      .subscribe(() => void this.loadDeliverable());
  }

  /** The answers are for this event only, and for whoever has just given them. */
  private takeRsvps(): ReservationRsvp | undefined {
    const { data } = inject(HandOver);
    const { postId, answers } = data() ?? {};
    data.set(undefined);
    return String(postId) === this.id ? (answers as ReservationRsvp) : undefined;
  }

  private newPerson(): DescribedForm {
    const isAtHome = this.options.getOption('app_origin') === 'id';
    return new DescribedForm({
      fields: () => personFields(this.texts()),
      texts: this.texts,
      presentAlert: (message) => this.reservationAlerts.presentAlert(message),
      placeholder: () => '',
      hasClearButtons: true,
      namesPhoneCodes: true,
      start: () => ({ phone_code: isAtHome ? indonesia.phone_code : '' }),
    });
  }

  /** The participants after the first few follow one by one: all at once, thirty would hold up the page. */
  ionViewDidEnter(): void {
    if (this.drawn() >= this.participants.length) return;
    this.drawn.update((count) => count + 1);
    requestAnimationFrame(() => this.ionViewDidEnter());
  }

  // ---- The ticket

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
      request: async () => {
        const { post } = await this.funcPageLoader.load<PostResponse>(this.id, 'post');
        const { term_meta } = await this.funcPageLoader.load<TermResponse>(post.term_id ?? '', 'term');
        return getPostMeta(term_meta, 'deliverable') ?? 'NO';
      },
    });
    if (deliverable) this.deliverable.set(deliverable);
  }

  // ---- The party

  /** Copies the contact once. Without the tick, the participants are nobody again. */
  protected detectChange(isSame: boolean): void {
    this.isSameContact.set(isSame);
    for (const participant of this.participants) {
      for (const { field_key } of participant.fields()) {
        participant.enter(field_key, isSame ? this.contact.value(field_key) : '');
      }
    }
  }

  private party(): Party {
    const [contact, ...participants] = [this.contact, ...this.participants].map(
      (person) => person.toSend() as unknown as PersonAnswers,
    );
    return toParty(
      contact,
      participants,
      (name) => this.phoneCodes.find(name) ?? [indonesia].find(({ phone_code }) => phone_code === name),
    );
  }

  protected reserve(): Promise<void> {
    return this.contact.submit(async () => {
      const user = await this.reservationAlerts.getUser();
      if (!user) return;
      const isStillHere = this.userData.presence();
      // A request that fails has logged it.
      const answer = await this.send(user.id).catch(() => undefined);
      if (!isStillHere()) return;
      if (answer?.success) void this.leave(answer.reservation?.id);
      else {
        const { alert_content_reservation_failed } = this.texts();
        void this.reservationAlerts.presentAlert(answer?.message || alert_content_reservation_failed);
      }
    });
  }

  private async leave(id: Id | undefined): Promise<void> {
    const isRead = await this.reservationAlerts.presentAlert(this.texts().alert_content_reservation_success);
    if (isRead && id) await this.pageNavProvider.pushPage({ url: 'reservation-list-detail', id });
  }

  /** The answers to the form are stored first. Where that is refused, nothing is reserved. */
  private async send(user_id: Id): Promise<ReservationAnswer> {
    const { persons, ...contact } = this.party();
    const { id: post_id } = this;
    const stored: ReservationAnswer = await this.userPosts.send(({ company_id }) => ({
      ...{ post_id, user_id, company_id },
      meta: JSON.stringify(this.rsvps),
      content: '',
    }));
    if (!stored.success) return stored;
    const reservation = { ...contact, persons: JSON.stringify(persons) };
    return this.services.post('post_reservation', reservation, { user_id, post_id });
  }

  protected async addToCart(): Promise<void> {
    const line = ticketLine(this.id, this.ticket()!, this.party(), this.deliverable());
    const next = await this.oneKindCart.add(line, 'reservation');
    if (!next) return;
    for (const person of [this.contact, ...this.participants]) person.reset();
    this.execFunction(wayOn(next));
  }
}
