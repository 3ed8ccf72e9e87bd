/*
 * Registers an account through `register_velto`, with a fixed set of fields worded in French or
 * English. The language decides the labels and hints and is sent along with the answers.
 * RegisterPage runs the submission and calls postForm and leave; the answer brings no user to sign
 * in, so newcomers are led to the login page.
 */
import { Component, computed, inject } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { LanguageProvider } from '@core/client/language-provider';
import { toText } from '@core/data/json';
import { DescribedForm } from '@core/forms/described-form';
import { fieldTypes } from '@core/forms/field';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { accountFields } from '@core/velto/account-fields';
import { isFrench } from '@core/velto/french';
import { storeChoices } from '@core/velto/store-choices';
import { FormPage } from '@ui/forms/form-page';
import { FormView } from '@ui/forms/form-view';
import { RegisterPage, Registration } from '../register-page';

/** Makes an account at the pet owners' server. */
@Component({
  selector: 'app-register-velto',
  imports: [FormPage, FormView],
  template: `
    <app-form-page
      [title]="texts().title_register"
      [heading]="texts().ui_text_register"
      [subtitle]="texts().ui_text_register_subtitle"
    >
      <app-form
        [form]="form"
        [title]="texts().ui_list_header_fill_form"
        [button]="texts().button_register"
        (submitted)="submitForm()"
      />
    </app-form-page>
  `,
})
export default class RegisterVeltoPage extends RegisterPage {
  private readonly language = inject(LanguageProvider).default_language;
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly services = inject(ApiService);
  private readonly stores = storeChoices();
  private readonly isFrench = computed(() => isFrench(this.language()));

  /**
   * Has to stay among the keys listed in fields, as the welcome reads the name from that field.
   */
  protected readonly nameKey = 'first_name';
  /**
   * The length of 8 is also written out in both hints in fields; the three belong together.
   */
  protected readonly form = new DescribedForm({
    fields: () => this.fields(),
    screen: { texts: this.texts },
    passwordLength: 8,
    checkedWhenSent: fieldTypes,
  });

  /**
   * The form gets this as a function, so the language and the stores are read at each call and not
   * fixed at creation. The list of keys picks the fields, and the last argument adds what this
   * page alone knows: the stores to choose from and the password hints.
   */
  private fields() {
    const [store, hint] = this.isFrench()
      ? ['Choisissez un Magasin', 'Au moins 8 caractères.']
      : ['Choose Store', 'Must be 8 characters minimum.'];
    return accountFields(
      this.isFrench(),
      [
        'first_name',
        'last_name',
        'phone',
        'mobile',
        'address',
        'city',
        'postalcode',
        'id_store',
        'email',
        'password',
        'passwordConf',
      ],
      { id_store: { field_name: store, choices: this.stores() }, password: { hint }, passwordConf: { hint } },
    );
  }

  protected async postForm(): Promise<Registration> {
    // The confirmation has done its work in RegisterPage's check. It is set to undefined after the
    // spread, since the other way round the typed value would win.
    const answer = await this.services.post<{ result?: string; message?: unknown } | null>('register_velto', {
      ...this.form.toSend(),
      passwordConf: undefined,
      lang: this.isFrench() ? 'fr' : 'en',
    });
    // The server's message may be plain text or an object with the text inside: "Taken" and {
    // message: "Taken" } both give "Taken". An answer of null gives no text, and the unknown
    // failure stands in for it.
    const { message } = answer ?? {};
    const text = toText((message as { message?: unknown } | undefined)?.message ?? message);
    return {
      isAccepted: answer?.result === 'success',
      message: text || this.texts().alert_register_failed_unknown,
    };
  }

  /**
   * Ignores the Registration, because postForm here puts neither user nor password into it.
   */
  protected leave(): void {
    void this.pageNavProvider.returnTo({ url: 'login-velto' });
  }
}
