/*
 * Sends a one-time code to the phone number from the address's special query and checks the code
 * that is typed back. getOTP requests a code over a channel that is switched on and starts the
 * countdown; verifyOTP posts the typed code with the same number. Both go through ask, which turns
 * a failed request into undefined. A proven number leads on through goOn: with a user to SignIn,
 * without one to custom-register, after the number has been left in HandOver for that page to
 * compare.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInputOtp } from '@ionic/angular/ion-input-otp';
import { map, switchMap, takeWhile, timer } from 'rxjs';
import { SignIn } from '@core/account/sign-in';
import { ApiService } from '@core/backend/api-service';
import { ApiFunction } from '@core/backend/api-urls';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { CompanyUser } from '@core/data/records';
import { HandOver } from '@core/navigation/hand-over';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Alerts } from '@core/overlays/alerts';
import { Asker, askersHere } from '@core/overlays/asker';
import { WaysIn } from '@core/user/ways-in';
import { PageHeader } from '@ui/page-header';
import { readSpecial, withSpecial } from '../special-query';
import { otpTexts } from './otp-texts';

/**
 * Answers both requests, the sending and the check. Success is `result` being exactly true;
 * `status` picks the wording of the alert.
 */
interface OtpResponse {
  result?: unknown;
  status?: string;
  message?: string;
  /** Whose number it is; absent while nobody's. */
  user?: CompanyUser;
}

/** The ways that a code can take. */
const senders = { sms: 'send_otp_via_sms', wa: 'send_otp_via_wa' } as const;
/**
 * The keys do double duty: they look up the server function here and form the option names, so
 * `wa` is governed by `otp_wa_login_enabled`.
 */
type Channel = keyof typeof senders;

/** Proves that the user has the phone with this number: a code is sent to it, and typed here. */
@Component({
  selector: 'app-otp-verification',
  imports: [IonButton, IonContent, IonInputOtp, PageHeader],
  templateUrl: './otp-verification.page.html',
  styleUrl: './otp-verification.page.scss',
})
export default class OtpVerificationPage {
  private readonly alerts = inject(Alerts);
  private readonly dataOption = inject(DataOption);
  private readonly handOver = inject(HandOver);
  private readonly newAsker = askersHere();
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly services = inject(ApiService);
  private readonly signIn = inject(SignIn);
  private readonly waysIn = inject(WaysIn);

  /**
   * Has to be read while the page is being created, because readSpecial calls inject.
   */
  protected readonly special = readSpecial();
  protected readonly texts = uiTexts(otpTexts);
  protected readonly otp = signal('');
  protected readonly has_been_sent = signal(false);

  /**
   * The order matters: with both channels on, the first one, sms, is what getOTP falls back to
   * when no channel is named.
   */
  private readonly channels = computed(() =>
    (['sms', 'wa'] as const).filter((channel) => this.dataOption.isOn(`otp_${channel}_login_enabled`)),
  );
  protected readonly send_wa_and_sms_enabled = computed(() => this.channels().length === 2);

  /** From when on another code may be sent. */
  private readonly requestDate = signal(0);
  /**
   * A new requestDate restarts the countdown, and switchMap drops the one before. The time is
   * worked out from the clock at each tick, so late ticks add no drift. The `true` lets the final
   * "00:00" through before the timer stops; without it the display would stick at "00:01". The
   * starting date 0 lies in the past and ends at once.
   */
  protected readonly timeRemaining = toSignal(
    toObservable(this.requestDate).pipe(
      switchMap((date) =>
        timer(0, 1000).pipe(
          map(() => showTimeLeft(date - Date.now())),
          takeWhile((time) => time !== '00:00', true),
        ),
      ),
    ),
    { initialValue: '00:00' },
  );

  /** While all boxes are full, the kit stays where something is typed over: the next character belongs to the next. */
  protected moveOn(event: Event): void {
    // Typing 7 over a 5 gives data "7" and value "7", so the focus moves on. Deleting has another
    // inputType and leaves it. If the focus has already moved, nothing is done, or a box would be
    // skipped; after the last box there is no next one.
    const { inputType, data } = event as InputEvent;
    const box = event.target as HTMLInputElement;
    const isTaken = inputType?.startsWith('insert') && data?.endsWith(box.value);
    if (!isTaken || box !== document.activeElement) return;
    const boxes = [...(event.currentTarget as HTMLElement).querySelectorAll('input')];
    boxes[boxes.indexOf(box) + 1]?.focus();
  }

  /** Where there is one channel only, nobody has to name it. */
  protected async getOTP(channel: Channel | undefined = this.channels()[0]): Promise<void> {
    if (this.alerts.isOpen) return; // the second half of a double tap
    const { phone_number, user_id } = this.special;
    // With no channel switched on, nothing is sent and the undefined answer ends in the failure
    // alert below.
    const answer = channel && (await this.ask(senders[channel], { phone_number, user_id }));
    if (answer?.result === true) {
      // The option counts minutes: "5" makes 300,000 ms, while an absent or unreadable value makes
      // one minute. A "0" is kept as no wait, which `minutes || 1` would lose.
      const minutes = Number.parseInt(this.dataOption.getOption('otp_resend_time') ?? '', 10);
      this.requestDate.set(Date.now() + (Number.isNaN(minutes) ? 1 : minutes) * 60_000);
      this.has_been_sent.set(true);
    }
    if (answer?.status === 'success') await this.presentAlert('Successfully get OTP');
    else if (answer?.status === 'invalid') await this.presentAlert(this.texts().alert_invalid_phone_number);
    else await this.presentAlert('Failed get OTP');
  }

  protected async verifyOTP(): Promise<void> {
    if (this.alerts.isOpen) return;
    const { phone_number, user_id } = this.special;
    // Both are taken before the request, so that they can tell afterwards whether its answer still
    // matters here.
    const asker = this.newAsker();
    const isLast = this.waysIn.begin();
    const answer = await this.ask('verify_otp', { otp: this.otp(), otp_phone_number: phone_number, user_id });
    // An overtaken answer is dropped without an alert, before it can sign anybody in.
    if (!isLast()) return;
    const { alert_otp_expired, alert_invalid_otp } = this.texts();
    if (!answer) await this.presentAlert('Please check your internet connection and try again.');
    else if (answer.result !== true) {
      await this.presentAlert(answer.status === 'expired' ? alert_otp_expired : alert_invalid_otp);
    } else if (await this.presentAlert(answer.message)) await this.goOn(answer.user, asker);
  }

  protected backToLogin(): void {
    void this.pageNavProvider.openPage({ url: 'login-1' });
  }

  /** Nothing when no answer came. */
  private ask(name: ApiFunction, body: object): Promise<OtpResponse | undefined> {
    // The catch covers the whole wait, so callers need no try block and test for a missing answer
    // instead.
    return this.alerts
      .busy(this.texts().alert_loading, () => this.services.postWithTokenInBody<OtpResponse>(name, body))
      .catch(() => undefined);
  }

  /** A number without an account is there to make one. Whoever has left the page stays where they are. */
  private async goOn(user: CompanyUser | undefined, { isOnPage }: Asker): Promise<void> {
    // SignIn is called even after the page has been left and is told so through isOnPage; the way
    // to registration simply ends there.
    if (user) return this.signIn.enter(user, { isOnPage });
    if (!isOnPage) return;
    // The number goes two ways, in the address and in provenPhone. The registration page accepts
    // it as proven if the two are equal, so provenPhone is set before that page opens.
    const { phone_number } = this.special;
    this.handOver.provenPhone.set(phone_number);
    await this.pageNavProvider.pushPage({ url: withSpecial('custom-register', { phone_number }) });
  }

  private presentAlert(message: string | undefined): Promise<boolean> {
    return this.alerts.show({ header: this.texts().ui_text_otp_verification, message });
  }
}

/** Minutes and seconds, such as "04:09" */
function showTimeLeft(milliseconds: number): string {
  // 249,000 ms are 249 seconds, 4 and 9, hence "04:09". Anything under one second, or already
  // past, gives "00:00", the value that ends the countdown. Hours are not split off: 90 minutes
  // read "90:00".
  const seconds = Math.max(0, Math.floor(milliseconds / 1000));
  return [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');
}
