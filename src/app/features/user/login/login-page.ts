import { computed, Directive, inject, signal } from '@angular/core';
import type { ViewDidLeave, ViewWillEnter } from '@ionic/angular';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { displayName, SignIn } from '@core/account/sign-in';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { CompanyUser } from '@core/data/records';
import { FirstPage } from '@core/navigation/first-page';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Alerts } from '@core/overlays/alerts';
import { askersHere } from '@core/overlays/asker';
import { WaysIn } from '@core/user/ways-in';
import { LoginMode } from './login-rules';
import { LoginText, loginTexts } from './login-texts';

/** A page that signs users in by a name and a password. `<app-login-frame [page]="this" />` draws it. */
@Directive()
export abstract class LoginPage implements ViewDidLeave, ViewWillEnter {
  protected readonly alerts = inject(Alerts);
  protected readonly dataOption = inject(DataOption);
  protected readonly newAsker = askersHere();
  protected readonly pageNavProvider = inject(PageNavProvider);
  protected readonly signIn = inject(SignIn);
  protected readonly waysIn = inject(WaysIn);
  private readonly firstPage = inject(FirstPage);
  private readonly routerOutlet = inject(IonRouterOutlet);

  readonly texts = uiTexts(loginTexts);
  /** Nobody gets past this page when signing in is required, so there is no menu to open. */
  readonly hasHeader = computed(() => !this.dataOption.isOn('login_required'));
  /** Whether there is a page to go back to, such as the article that the user wants to comment on. */
  readonly isOnTop = signal(false);

  readonly login_mode = computed<LoginMode>(() => {
    if (this.isByPhone()) return 'phone';
    return this.dataOption.getOption('login_mode') === 'username' ? 'username' : 'email';
  });
  readonly names = { email: signal(''), username: signal(''), phone: signal('') };
  readonly password = signal('');
  readonly loginProgress = signal(false);

  /** Whether users are known by their phone numbers. */
  protected isByPhone(): boolean {
    return false;
  }

  /** What the button does. */
  protected abstract execFunction(): Promise<void>;

  /** Opens the page on which newcomers make an account. */
  abstract register(): void;

  ionViewWillEnter(): void {
    this.isOnTop.set(this.routerOutlet.canGoBack());
  }

  /** Emptied on the way in, the fields would lose what a password manager has filled in at once. */
  ionViewDidLeave(): void {
    this.names.email.set('');
    this.password.set('');
  }

  submit(event: Event): void {
    event.preventDefault();
    if (this.loginProgress() || this.alerts.isOpen) return; // the second half of a double tap
    void this.execFunction();
  }

  /** What comes of a request to be signed in, for which the button turns. No answer when none comes. */
  protected async during<T>(request: Promise<T>) {
    const asker = this.newAsker();
    const isLast = this.waysIn.begin();
    this.loginProgress.set(true);
    const answer = await request.catch(() => undefined);
    this.loginProgress.set(false);
    return {
      answer,
      isAwaited: isLast(),
      /** Where everybody has to sign in, whoever has gone on to register waits for it, too. */
      isOnPage: asker.isOnPage || this.firstPage.mustSignIn(),
    };
  }

  /** Stays over the page that opens next, until the user closes it. */
  protected async welcome(user: CompanyUser): Promise<void> {
    const { title, alert_login_success, ui_text_welcome } = this.texts();
    const message = `${alert_login_success} ${ui_text_welcome} ${displayName(user)}`;
    await this.alerts.show({ header: title, message, canDismiss: true });
  }

  protected async presentAlert(text: LoginText): Promise<void> {
    await this.alerts.show({
      header: this.texts().title,
      message: this.texts()[text],
      canDismiss: true,
    });
  }
}
