/*
 * Lets a signed-in user pick a pet, a grooming, a branch and a free time, and books them. The
 * choices live in one `Appointment`, whose methods drop whatever a changed choice makes stale; the
 * page adds the lists to choose from and the facts about each choice. Pets and stores load at
 * once, breeds after a pet is chosen, and free times after a branch is. Both the search for times
 * and the booking go through `ask`, which turns a failed request into undefined, so callers can
 * tell no answer from an answer of null.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { ApiService } from '@core/backend/api-service';
import { capitalize } from '@core/client/language-provider';
import { uiTexts } from '@core/client/ui-texts';
import { toList, toText } from '@core/data/json';
import { Latest } from '@core/data/latest';
import { OneAtATime } from '@core/data/one-at-a-time';
import { Id, PostResponse } from '@core/data/records';
import { localTitle } from '@core/data/terms';
import { Alerts } from '@core/overlays/alerts';
import { noAnswerAlert } from '@core/overlays/asker';
import { ContentPage } from '@core/pages/content-page';
import { Breed, breedName, Breeds, Pet, speciesOf } from '@core/velto/breeds';
import { VeltoAccounts } from '@core/velto/velto-accounts';
import { VeltoStore, VeltoStores } from '@core/velto/velto-stores';
import { ChoiceField } from '@ui/forms/choice-field';
import { FieldFrame } from '@ui/forms/field-frame';
import { SearchSelect } from '@ui/forms/search-select';
import { SubmitButton } from '@ui/forms/submit-button';
import { TextField } from '@ui/forms/text-field';
import { FactRows } from '@ui/orders/fact-rows';
import { PageFrame } from '@ui/page-frame';
import { Appointment } from './appointment';
import { appointmentTexts, groomings } from './appointment-texts';
import { FreeTime, freeTimes, FreeTimesAnswer } from './free-times';

/** An appointment with a groomer for one of the account's pets. The post gives the title alone. */
@Component({
  selector: 'app-booking-velto',
  imports: [ChoiceField, FactRows, FieldFrame, IonButton, PageFrame, SearchSelect, SubmitButton, TextField],
  templateUrl: './booking-velto.page.html',
  styleUrl: './booking-velto.page.scss',
})
export default class BookingVeltoPage extends ContentPage<{ title: string }> {
  private readonly accounts = inject(VeltoAccounts);
  private readonly alerts = inject(Alerts);
  private readonly breedLists = inject(Breeds);
  private readonly services = inject(ApiService);
  private readonly veltoStores = inject(VeltoStores);

  protected override readonly keepsCopy = false;
  protected override readonly about = ['title'] as const;
  override readonly showBackButton = signal(true).asReadonly();
  /**
   * With `||`, an empty title falls back to the default too, and so does the time before the
   * answer is there.
   */
  readonly title = computed(() => this.answer()?.title || 'Take Online Appoinment');

  protected readonly texts = uiTexts(appointmentTexts);
  protected readonly session_id = computed(() => this.accounts.account()?.session_id);
  protected readonly appointment = new Appointment();
  private readonly pets = signal<Pet[]>([]);
  private readonly breeds = signal<Breed[]>([]);
  private readonly stores = signal<VeltoStore[]>([]);
  private readonly times = signal<FreeTime[]>([]);
  /**
   * Tells the newest search for free times from older ones that are still under way.
   */
  private readonly searches = new Latest();
  private readonly booking = new OneAtATime();

  /**
   * Ids become strings to serve as choice values, so `choosePet` compares them as strings as well:
   * the pet with id 4 is offered, and found again, as "4".
   */
  protected readonly petChoices = computed(() =>
    this.pets().map(({ id_pet, name }) => ({ value: String(id_pet), label: toText(name) ?? '' })),
  );
  protected readonly serviceChoices = computed(() =>
    groomings.map(({ code, name }) => ({ value: code, label: capitalize(this.texts()[name]) })),
  );
  protected readonly branchChoices = computed(() =>
    this.stores().map(({ id_store, name }) => ({ value: String(id_store), label: `Velto ${name ?? ''}` })),
  );
  /**
   * A free time has no id of its own, so its detail text is both label and value, and `chooseTime`
   * looks it up by that text.
   */
  protected readonly timeChoices = computed(() =>
    this.times().map(({ detail }) => ({ value: detail, label: detail })),
  );

  /**
   * Undefined until a pet is chosen. The row for the cross appears only if `id_breed_sub` is a
   * number other than zero: 0, "0", null and a missing value all leave it out. Breed names fill in
   * by themselves once the breeds arrive, because `breedOf` reads their signal.
   */
  protected readonly petFacts = computed(() => {
    const pet = this.appointment.pet();
    if (!pet) return undefined;
    const { text_species, text_breed, text_cross, text_dog, text_cat } = this.texts();
    return [
      { label: text_species, value: speciesOf(pet) === 'dog' ? text_dog : text_cat },
      { label: text_breed, value: this.breedOf(pet.id_breed) },
      ...(Number(pet.id_breed_sub) ? [{ label: text_cross, value: this.breedOf(pet.id_breed_sub) }] : []),
    ];
  });
  /**
   * Undefined while the service is empty, as no grooming has an empty code. For `LS` the price row
   * reads "Starting from 75$" with the default texts.
   */
  protected readonly serviceFacts = computed(() => {
    const service = groomings.find(({ code }) => code === this.appointment.service());
    const texts = this.texts();
    return (
      service && [
        { label: texts.text_time, value: service.time },
        { label: texts.text_price, value: `${texts.starting_from} ${service.price}` },
        { label: texts.text_detail, value: texts[service.detail] },
      ]
    );
  });
  /**
   * Province and postal code are joined by a blank, the other parts by commas. Filtering at both
   * levels keeps missing parts from leaving stray separators: with only a city and a province, the
   * result is the two with one comma between them. Without a branch it is empty.
   */
  protected readonly place = computed(() => {
    const { address, city, province, postal_code } = this.appointment.branch() ?? {};
    return [address, city, [province, postal_code].filter(Boolean).join(' ')].filter(Boolean).join(', ');
  });

  /**
   * Neither load is awaited. Both catch their own failures, so no rejection goes unhandled.
   */
  constructor() {
    super();
    void this.loadPets();
    void this.loadStores();
  }

  /**
   * Waits for the default language before choosing the title, since the title is settled here once
   * and doesn't follow the language signal later.
   */
  protected override async request(): Promise<{ title: string }> {
    const answer = await this.funcPageLoader.load<PostResponse | null>(this.id, 'post');
    const language = (await this.languageProvider.getDefaultLanguage()) ?? '';
    const { post_language_meta, term } = answer?.post ?? {};
    return { title: localTitle(post_language_meta, term?.title ?? '', language) };
  }

  /**
   * Compares ids as strings, so 1012 and "1012" are the same breed. An unknown breed, or a list
   * that hasn't come yet, gives an empty text.
   */
  private breedOf(id: Id | null | undefined): string {
    const breed = this.breeds().find(({ id_breed }) => String(id_breed) === String(id));
    return breed ? breedName(breed, this.languageProvider.default_language() === 'english') : '';
  }

  /** Lists that didn't come are asked for again when they are opened. */
  protected async loadStores(): Promise<void> {
    // A failure is stored as an empty list, which is the very condition for asking again next
    // time.
    if (!this.stores().length) this.stores.set(await this.veltoStores.getStores().catch(() => []));
  }

  protected async loadPets(): Promise<void> {
    if (!this.pets().length) this.pets.set(toList(await this.accounts.getPets().catch(() => [])));
  }

  /** The breeds only add their names: the pet counts without them. */
  protected async choosePet(id: string): Promise<void> {
    // An id that isn't in the list changes nothing. Otherwise the pet is set before the wait, so
    // the old branch and time are gone at once.
    const pet = this.pets().find(({ id_pet }) => String(id_pet) === id);
    if (!pet) return;
    this.appointment.choosePet(pet);
    const breeds = await this.alerts.busy(this.texts().alert_loading, () =>
      this.breedLists.getBreeds(speciesOf(pet)).catch(() => []),
    );
    // The user may have chosen another pet during the wait. Without this check, a late list of dog
    // breeds could replace the one for a cat.
    if (this.appointment.pet() === pet) this.breeds.set(breeds);
  }

  /**
   * The branch has to be set before the request, because `toFind` reads it from the appointment.
   * Old times are emptied first, and an answer that a newer search has overtaken is dropped. An
   * answer of null still counts and gives an empty list of times; only undefined means that none
   * came. Then the branch is emptied as well, so that it can be chosen again for another try.
   */
  protected async chooseBranch(id: string): Promise<void> {
    const { appointment } = this;
    appointment.chooseBranch(this.stores().find(({ id_store }) => String(id_store) === id));
    this.times.set([]);
    const isNewest = this.searches.begin();
    const answer = await this.ask<FreeTimesAnswer>('find-appointment', appointment.toFind());
    if (!isNewest()) return;
    if (answer !== undefined) return this.times.set(freeTimes(answer));
    appointment.chooseBranch(undefined);
    await this.alerts.show(noAnswerAlert(this.texts().title_alert_take_online_appointment));
  }

  /**
   * A text that matches no free time sets undefined, which makes the appointment incomplete.
   */
  protected chooseTime(chosen: string): void {
    this.appointment.time.set(this.times().find(({ detail }) => detail === chosen));
  }

  /**
   * Keeps the browser from sending the form itself, which would reload the page. An incomplete
   * appointment is silently left alone.
   */
  protected submitForm(event: Event): void {
    event.preventDefault();
    if (this.appointment.isComplete()) void this.booking.run(() => this.book());
  }

  /**
   * An answer of null, or one with a status other than "success", shows the failure text. If no
   * answer came, only branch and time are emptied: pet, service and request stay, so choosing the
   * branch again fetches fresh times.
   */
  private async book(): Promise<void> {
    const { appointment } = this;
    const answer = await this.ask<{ status?: string } | null>('set-appointment', appointment.toBook());
    const texts = this.texts();
    await this.alerts.show({
      header: texts.title_alert_take_online_appointment,
      message:
        answer?.status === 'success' ? texts.feedback_success_appointment : texts.feedback_fail_appointment,
    });
    // Without an answer it may be booked all the same: the free times will tell.
    if (answer === undefined) appointment.chooseBranch(undefined);
    else appointment.clear();
  }

  /** Nothing when no answer has come. */
  private ask<T>(type: string, body: object): Promise<T | undefined> {
    // The failure is caught inside the callback, so `busy` is handed a promise that resolves
    // either way.
    const request = { session_id: this.session_id(), ...body };
    return this.alerts.busy(this.texts().alert_loading, () =>
      this.services.post<T>('get_post_velto', request, { type }).catch(() => undefined),
    );
  }
}
