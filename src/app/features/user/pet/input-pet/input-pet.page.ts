/*
 * Edits one pet in a window and saves it to the server, as a new pet or as a change to the one
 * given. The species comes first: changeSpecies fetches its breeds, and breed and cross are picked
 * from that list. addUpdatePet sends the form for the logged-in account and closes the window with
 * a result that tells the opener to reload. If the window cannot hand that result over, an event
 * is published instead.
 */
import { Component, computed, inject, input, OnInit, signal } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { AppEvents } from '@core/client/app-events';
import { LanguageProvider } from '@core/client/language-provider';
import { uiTexts } from '@core/client/ui-texts';
import { OneAtATime } from '@core/data/one-at-a-time';
import { Id } from '@core/data/records';
import { Choice } from '@core/forms/field';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Alerts } from '@core/overlays/alerts';
import { askersHere, noAnswerAlert } from '@core/overlays/asker';
import { windowCloser } from '@core/overlays/window-closer';
import { Breed, breedName, Breeds, Pet, Species, speciesOf } from '@core/velto/breeds';
import { VeltoAccounts } from '@core/velto/velto-accounts';
import { ChoiceField } from '@ui/forms/choice-field';
import { FieldFrame } from '@ui/forms/field-frame';
import { SearchSelect } from '@ui/forms/search-select';
import { SubmitButton } from '@ui/forms/submit-button';
import { TextField } from '@ui/forms/text-field';
import { WindowFrame } from '@ui/window-frame';

/** Adds a pet, or changes the one that it is given. */
@Component({
  selector: 'app-input-pet',
  imports: [ChoiceField, FieldFrame, SearchSelect, SubmitButton, TextField, WindowFrame],
  templateUrl: './input-pet.page.html',
  styleUrl: './input-pet.page.scss',
})
export default class InputPetPage implements OnInit {
  /**
   * Its absence means a new pet; title and request type both follow from that.
   */
  readonly detailProps = input<Pet>();

  private readonly accounts = inject(VeltoAccounts);
  private readonly alerts = inject(Alerts);
  private readonly breeds = inject(Breeds);
  private readonly close = windowCloser();
  private readonly events = inject(AppEvents);
  private readonly language = inject(LanguageProvider).default_language;
  private readonly newAsker = askersHere();
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly services = inject(ApiService);
  protected readonly saving = new OneAtATime();

  protected readonly texts = uiTexts({
    title_add_pet: ['Add Pet', 'ui_texts_pets'],
    title_update_pet: ['Update Pet', 'ui_texts_pets'],
    text_pet_name: ['Pet Name', 'ui_texts_pets'],
    text_species: ['Species', 'ui_texts_pets'],
    placeholder_select_species: ['Select Species', 'ui_texts_pets'],
    text_breed: ['Breed', 'ui_texts_pets'],
    title_select_breed: ['Select Breed', 'ui_texts_pets'],
    text_cross: ['Cross', 'ui_texts_pets'],
    title_select_cross: ['Select Cross', 'ui_texts_pets'],
    text_dog: ['Dog', 'ui_texts_pets'],
    text_cat: ['Cat', 'ui_texts_pets'],
    alert_loading: ['Loading... Please Wait', 'ui_texts_general'],
    popup_form_submit_success: ['Submit Form Success', 'ui_texts_custom_forms'],
    title_search: ['Search', 'ui_texts_search'],
    ui_text_clear_selection: ['Clear Selection', 'ui_texts_vendor'],
  });
  protected readonly title = computed(() =>
    this.detailProps() ? this.texts().title_update_pet : this.texts().title_add_pet,
  );
  protected readonly allSpecies = computed<Choice[]>(() => [
    { value: 'dog', label: this.texts().text_dog },
    { value: 'cat', label: this.texts().text_cat },
  ]);

  protected readonly name = signal('');
  protected readonly species = signal<Species | undefined>(undefined);
  /** The breeds of the species; absent until they have come. */
  private readonly breedList = signal<Breed[] | undefined>(undefined);
  /**
   * Undefined until the list has come, which differs from an empty list. The ids become strings
   * because `breed` and `breed_sub` hold strings, with '' for none.
   */
  protected readonly choices = computed(() => {
    const isEnglish = this.language()?.toLowerCase() === 'english';
    return this.breedList()?.map((breed) => ({
      value: String(breed.id_breed),
      label: breedName(breed, isEnglish),
    }));
  });
  protected readonly breed = signal('');
  protected readonly breed_sub = signal('');
  /**
   * The cross is optional. As changeSpecies blanks the breed, the form is incomplete while a list
   * is being fetched.
   */
  protected readonly isComplete = computed(() => Boolean(this.name() && this.species() && this.breed()));
  /** The breeds of the given pet, until they are found in a list. */
  private former?: Pick<Pet, 'id_breed' | 'id_breed_sub'>;

  /**
   * The given pet is read here and not in a constructor, since inputs have no value until Angular
   * has set them.
   */
  ngOnInit(): void {
    const pet = this.detailProps();
    if (!pet) return;
    this.name.set(pet.name);
    // Must be set before changeSpecies, which blanks both breeds and later restores them from
    // here.
    this.former = pet;
    void this.changeSpecies(speciesOf(pet));
  }

  protected async changeSpecies(species: Species): Promise<void> {
    // The old choices are cleared before the wait, because their ids belong to the list of the
    // former species.
    this.species.set(species);
    this.breedList.set(undefined);
    this.breed.set('');
    this.breed_sub.set('');
    const breeds = await this.alerts
      .busy(this.texts().alert_loading, () => this.breeds.getBreeds(species))
      .catch(() => undefined);
    // Without a list no breed can be picked, so the species is unset for another try. The former
    // breeds are kept, and a later successful fetch still restores them.
    if (!breeds) {
      this.species.set(undefined);
      return void this.alerts.show(noAnswerAlert(this.title()));
    }
    // The list has to be in place first, because find searches it. A former breed that is not in
    // it becomes ''.
    this.breedList.set(breeds);
    this.breed.set(String(this.find(this.former?.id_breed) ?? ''));
    this.breed_sub.set(String(this.find(this.former?.id_breed_sub) ?? ''));
    // Used once: after the first list, a change of species starts with blank breeds.
    this.former = undefined;
  }

  /** The breed's number as the server writes it; null for none. */
  private find(id: Id | null | undefined): Id | null {
    // Compared as text, so that "12" from a field finds the number 12, yet returned as it stands
    // in the list. Both '' and null match no breed and give null, which is what the server gets
    // for a missing cross.
    return this.breedList()?.find(({ id_breed }) => String(id_breed) === String(id))?.id_breed ?? null;
  }

  protected addUpdatePet(event: Event): Promise<void> {
    // Keeps the browser from submitting the form itself, which would reload the app.
    event.preventDefault();
    return this.saving.run(async () => {
      if (!this.isComplete()) return;
      const account = await this.accounts.getAccount();
      // Saving needs a session. Without one the window closes first, with no result, and then the
      // login page opens; what was typed is not saved.
      if (!account) {
        await this.close();
        await this.pageNavProvider.pushPage({ url: 'login-velto' });
        return;
      }
      const pet = this.detailProps();
      // `id_pet` is undefined for a new pet, and the request type below tells the server which
      // case it is.
      const body = {
        session_id: account.session_id,
        name: this.name(),
        id_breed: this.find(this.breed()),
        id_breed_sub: this.find(this.breed_sub()),
        id_pet: pet?.id_pet,
      };
      const asker = this.newAsker();
      // Whether the request succeeds is all that counts here; the content of the answer is not
      // looked at.
      const isSaved = await this.services
        .post('get_post_velto', body, { type: pet ? 'update-pet' : 'add-pet' })
        .then(() => true)
        .catch(() => false);
      // `added` is sent for changes too, as the opener reloads on it in either case. If the page
      // has been left or close does not confirm, the code goes on to the event and the message.
      if (isSaved && asker.isOnPage && (await this.close({ added: true }))) return;
      // Lets the pet list renew itself although it has received no result from this window.
      if (isSaved) this.events.publish('pet_saved_late');
      const thanks = { header: this.title(), message: this.texts().popup_form_submit_success };
      await asker.tell(isSaved ? thanks : noAnswerAlert(this.title()));
    });
  }
}
