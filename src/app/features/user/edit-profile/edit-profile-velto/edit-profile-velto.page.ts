/*
 * Edits an account that lives on the velto server and is reached by its session_id. The form
 * starts from the account known on the phone until request has brought the server's. If that never
 * came, save fetches it before sending. When the server has no account for the session, both ways
 * lead to endSession, which tells the user, forgets the sign-in and opens the first page.
 */
import { Component, computed, inject } from '@angular/core';
import { SignIn } from '@core/account/sign-in';
import { ApiService } from '@core/backend/api-service';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { OneAtATime } from '@core/data/one-at-a-time';
import { DescribedForm } from '@core/forms/described-form';
import { userKey } from '@core/user/user-data';
import { AccountField, accountFields } from '@core/velto/account-fields';
import { isFrench } from '@core/velto/french';
import { storeChoices } from '@core/velto/store-choices';
import { VeltoAccount, VeltoAccounts } from '@core/velto/velto-accounts';
import { FormPage } from '@ui/forms/form-page';
import { FormView } from '@ui/forms/form-view';
import { Waiting } from '@ui/waiting';
import { EditProfilePage, editTexts, SaveAnswer } from '../edit-profile-page';

/** What the client has no words for. */
const english = {
  updating: 'Updating your account...',
  generating: 'Generating form edit profile...',
  expired: 'Your session is expired, please login again.',
};
const french = {
  updating: 'Mise à jour de votre compte...',
  generating: "Génération d'un profil d'édition de formulaire...",
  expired: 'Votre session est expirée, veuillez vous reconnecter.',
};

/**
 * Serves both the fields and their starting values, so a name added here gets an input that is
 * also filled. It has to be a member of VeltoAccount and an AccountField alike.
 */
const details = [
  'first_name',
  'last_name',
  'phone',
  'mobile',
  'address',
  'city',
  'postalcode',
  'email',
] as const;
const optional = { required: 'no' };

/** Changes an account of the pet owners' server, and perhaps its password. */
@Component({
  selector: 'app-edit-profile-velto',
  imports: [FormPage, FormView, Waiting],
  template: `
    <app-form-page [title]="title()">
      @if (account()) {
        <app-form [form]="form" [button]="texts().save_changes" (submitted)="submitForm()" />
      } @else {
        <app-waiting [text]="words().generating" />
      }
    </app-form-page>
  `,
})
export default class EditProfileVeltoPage extends EditProfilePage<VeltoAccount> {
  private readonly accounts = inject(VeltoAccounts);
  /** The network may come and go over the alert. */
  private readonly ending = new OneAtATime();
  private readonly options = inject(DataOption);
  private readonly services = inject(ApiService);
  private readonly signIn = inject(SignIn);
  private readonly stores = storeChoices();

  protected override readonly about = ['first_name'] as const;
  protected override readonly profilePage = 'user-profile-velto';
  private readonly isFrench = computed(() => isFrench(this.languageProvider.default_language()));
  protected readonly words = computed(() => (this.isFrench() ? french : english));
  protected readonly texts = uiTexts({
    ...editTexts,
    input_error_password_match: ['Password and Password Confirmation does not match.', 'ui_texts_register'],
  });

  /** As the server has it, and until then as it was at the sign-in. */
  protected readonly account = computed(() => this.answer() ?? this.accounts.account());

  protected readonly form = new DescribedForm({
    fields: () => {
      // The store is asked for only where the client has turned that on. Otherwise save sends the
      // account's own id_store.
      const first: AccountField[] = this.options.isOn('velto_choose_store') ? ['id_store'] : [];
      return accountFields(this.isFrench(), [...first, ...details, 'password', 'passwordConf'], {
        id_store: { ...optional, choices: this.stores() },
        password: optional,
        passwordConf: optional,
      });
    },
    screen: { texts: this.texts },
    // The two passwords are missing from the keys, so they are given no starting value. The others
    // become text: 7 turns into "7", and null or undefined into an empty string.
    start: () => {
      const keys = ['id_store', ...details] as const;
      return Object.fromEntries(keys.map((key) => [key, String(this.account()?.[key] ?? '')]));
    },
    passwordLength: 6,
  });

  protected override async request(): Promise<VeltoAccount> {
    const asker = this.newAsker();
    const { session_id } = (await this.accounts.getAccount()) ?? {};
    // If the fetch rejects, the method ends here and the session is left alone. Only a fetch that
    // resolves without an account leads on to endSession.
    const account = session_id && (await this.accounts.fetchAccount(session_id));
    if (account) return account;
    // The alert isn't awaited, so the request fails at once and doesn't hang until the user has
    // closed it. It is left out when the page is no longer the one on show.
    if (session_id && asker.isOnPage) void this.ending.run(() => this.endSession());
    throw new Error('Nobody is signed in');
  }

  private async endSession(): Promise<void> {
    // Unless the alert resolves to true, the user stays signed in. The sign-in is forgotten before
    // the first page opens, so that page no longer finds it.
    if (!(await this.presentAlert(this.words().expired))) return;
    await this.signIn.forget();
    await this.pageNavProvider.openFirstPage();
  }

  /** What was known at the sign-in may have been changed at the shop since. What was typed here goes over that. */
  private async catchUp({ session_id }: VeltoAccount): Promise<void> {
    const asker = this.newAsker();
    const account = await this.accounts.fetchAccount(session_id);
    // Becomes the answer of the page, so the next save has no need to catch up again.
    if (account) return this.replace(account);
    // Awaited here, unlike in request, so the user hears of the ended session before the error
    // reaches submitForm. The error then keeps save from posting.
    if (asker.isOnPage) await this.ending.run(() => this.endSession());
    throw new Error('The session has ended');
  }

  protected async save(user: VeltoAccount): Promise<SaveAnswer> {
    // Has to come before toSend, because the form's starting values are drawn from account(),
    // which this brings up to date.
    if (!this.answer()) await this.catchUp(user);
    const { password, passwordConf, ...entered } = this.form.toSend();
    // A mismatch goes back as a message without success, and nothing is posted. Two empty
    // passwords match, and the request then has undefined in place of a password.
    if (password !== passwordConf) return { message: this.texts().input_error_password_match };

    // With no store field, or nothing chosen in it, the account's present store is sent again, so
    // saving other details doesn't drop it.
    const id_store = entered['id_store'] || this.account()?.id_store;
    const fields: Record<string, unknown> = { ...entered, id_store };
    const answer = await this.alerts.busy(this.words().updating, () =>
      this.services.post<unknown>('post_edit_profile_velto', {
        session_id: user.session_id,
        ...fields,
        lang: 'en',
        password: password || undefined,
      }),
    );
    // includes compares strictly, so just these three values count as success. Another truthy
    // answer, such as an object or "ok", is a failure.
    const success = [1, '1', true].includes(answer as number);
    if (success) {
      // The first name doubles as the username on the phone. The passwords were taken out of
      // entered above, so they don't get into the stored user along with the other fields.
      const username = String(fields['first_name']);
      await this.userData.changeUser(userKey(user)!, (current) => ({ ...current, ...fields, username }));
    }
    return { success };
  }
}
