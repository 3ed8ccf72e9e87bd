/*
 * Shows an event with a form built from the event's own meta, and asks how many people come. A
 * ticket choice leads the form where the event takes payment. Submitting needs a user; the answers
 * then go into HandOver together with the event's id, and the detail page takes them from there.
 * Pulling to refresh starts the form again, but only if a new answer arrived.
 */
import { Component, computed, inject, linkedSignal } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { toNumber } from '@core/data/json';
import { getPostMeta } from '@core/data/meta';
import { DescribedForm } from '@core/forms/described-form';
import { choiceOf, Field, FieldType, readFields } from '@core/forms/field';
import { asDialledNumber, asHeld } from '@core/forms/field-values';
import { formTexts } from '@core/forms/form-texts';
import { HandOver } from '@core/navigation/hand-over';
import { PostPage } from '@core/pages/post-page';
import { ChoiceField } from '@ui/forms/choice-field';
import { FormView } from '@ui/forms/form-view';
import { PageFrame } from '@ui/page-frame';
import { RichText } from '@ui/rich-text';
import { Bar, Skeleton, textBars } from '@ui/skeleton';
import { ViewerPicture } from '@ui/viewer-picture';
import { ReservationAlerts } from '../reservation-alerts';
import { EventPost, ReservationRsvp, ticketField, withDates } from '../rsvp';

/** These say their names while they are empty. */
const lists: FieldType[] = ['dropdown', 'radio', 'checkbox', 'search_selectable', 'phone_number'];

/** An event, and what the client wants to know of those who come. Who they are is asked on the next page. */
@Component({
  selector: 'app-online-reservation-1',
  imports: [ChoiceField, FormView, IonCard, PageFrame, RichText, Skeleton, ViewerPicture],
  templateUrl: './online-reservation-1.page.html',
  styleUrl: './online-reservation-1.page.scss',
})
export default class Onlinereservation1Page extends PostPage {
  private readonly handOver = inject(HandOver);
  private readonly options = inject(DataOption);
  private readonly reservationAlerts = inject(ReservationAlerts);

  protected override readonly goesByBase = true;

  protected readonly bars: Bar[] = [['100%', '40vh'], 'gap', ...textBars];
  protected readonly texts = uiTexts({
    ...formTexts,
    text_get_location: ['Get Location', 'ui_texts_online_reservation'],
    ui_text_select_phone_code: ['Phone Code', 'ui_texts_online_reservation'],
    ui_button_get_ticket: ['Get Tickets', 'ui_texts_online_reservation'],
    ui_text_participant: ['Participant(s)', 'ui_texts_online_reservation'],
    ui_text_choose_ticket: ['Choose Ticket', 'ui_texts_online_reservation'],
    ui_list_header_fill_form: ['Please Fill this Form', 'ui_texts_general'],
  });

  /**
   * The fields are given as a function because ticket and customFields are initialised further
   * down. Reading them while this line runs would find them undefined.
   */
  protected readonly form = new DescribedForm({
    fields: () => [...this.ticket(), ...readFields(this.customFields())],
    screen: {
      texts: this.texts,
      presentAlert: (message) => this.reservationAlerts.presentAlert(message),
      namesOthers: true,
      placeholder: ({ type, field_name }) => (lists.includes(type) ? field_name : ''),
      keepsDigitsOnly: true,
      placesBeginHere: true,
    },
    without: ['checkbox_rules', 'scan_barcode', 'user_group_referral_code', 'wa_button'],
    isSilent: true,
    sent: { date: asHeld, phone_number: asDialledNumber },
  });
  protected readonly customFields = computed(() => this.meta('custom_form_fields'));
  /**
   * Anything but exactly 'YES' yields no ticket field, and the form then consists of the custom
   * fields alone. The currency falls back to 'Rp.' only where the option is null or undefined.
   */
  private readonly ticket = computed((): Field[] => {
    if (this.meta('reservation_with_payment') !== 'YES') return [];
    const currency = this.options.getOption('price_currency') ?? 'Rp.';
    return [ticketField(this.post() as EventPost, this.texts().ui_text_choose_ticket, currency)];
  });

  protected readonly rsvp_persons = computed(() => {
    // A missing or empty maximum counts as 6. A maximum of 4 offers '1' to '4', and one of 1000 is
    // cut to 300 choices.
    const most = toNumber(this.meta('max_invite_guest') || 6) ?? 0;
    // "No limit" comes as a number, too, and nobody names more people than this.
    return Array.from({ length: Math.min(most, 300) }, (_, index) => choiceOf(String(index + 1)));
  });
  protected readonly selectedRsvp = linkedSignal<{ value: string }[], string>({
    source: this.rsvp_persons,
    // A new offer keeps the number chosen earlier if it is still in the list. With '5' chosen, an
    // offer that grows to 8 leaves it alone, while one that shrinks to 4 brings back '1'. On the
    // first run there is no earlier choice, hence the optional access.
    computation: (offered, earlier) => offered.find(({ value }) => value === earlier?.value)?.value ?? '1',
  });

  /** Nobody reserves where nobody can sign in. */
  protected readonly button = computed(() =>
    this.options.isOn('login_enabled') ? this.texts().ui_button_get_ticket : '',
  );

  private meta(key: string): string | undefined {
    return getPostMeta(this.post()?.post_meta, key);
  }

  /** Whoever pulls begins anew, unless nothing came of it. */
  protected override async refresh(): Promise<void> {
    // These three are read before the reload, so that afterwards it can be told what has changed
    // in the meantime.
    const shown = this.answer();
    const entered = this.form.entered();
    const persons = this.selectedRsvp();
    await super.refresh();
    // The very same object means that no new answer came, so everything entered stays.
    if (this.answer() === shown) return;
    this.form.restart(entered);
    // A number picked while the reload was running differs from the remembered one and is kept. An
    // untouched '4' goes back to '1'.
    if (this.selectedRsvp() === persons) this.selectedRsvp.set('1');
  }

  protected submitForm(): Promise<void> {
    return this.form.submit(async () => {
      // Without a user it ends here: nothing is handed over and no page opens.
      if (!(await this.reservationAlerts.getUser())) return;
      // The number of persons comes last, so it wins over a form field with the same key. The
      // choice is held as text and is sent as a number.
      const answers: ReservationRsvp = {
        ...withDates(this.form.toSend()),
        rsvp_persons: Number(this.selectedRsvp()),
      };
      const id = this.postId();
      // This must come before the page is pushed, because the next page takes the answers while it
      // is being constructed. It compares the id with its own and drops answers to another event.
      this.handOver.data.set({ postId: id, answers });
      await this.pageNavProvider.pushPage({ url: 'online-reservation-detail-1', id });
    });
  }
}
