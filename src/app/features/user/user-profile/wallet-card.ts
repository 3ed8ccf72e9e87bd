/*
 * Shows whether the user's DANA wallet is linked and lets one button switch between the two
 * states. The state is read from the user's metas; a tap either hands over to WalletLink to
 * activate the wallet, or asks for confirmation and disconnects it here. Both ways run under the
 * same guard, and disconnecting ends in an alert with the outcome.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { buildSettings } from '@core/client/build-settings';
import { uiTexts } from '@core/client/ui-texts';
import { getPostMeta } from '@core/data/meta';
import { OneAtATime } from '@core/data/one-at-a-time';
import { CompanyUser, Id } from '@core/data/records';
import { Alerts } from '@core/overlays/alerts';
import { FuncDana } from '@core/shop/func-dana';
import { WalletLink } from '@core/shop/wallet-link';
import { FallbackPicture } from '@ui/fallback-picture';
import { ProfileCard } from '../profile/profile-card';

/** Links the user's e-wallet, and lets go of it. */
@Component({
  selector: 'app-wallet-card',
  imports: [FallbackPicture, IonButton, ProfileCard],
  template: `
    <app-profile-card [title]="texts().card_header_online_payment">
      <div>
        <img [appPicture]="danaLogo" alt="" />
        <span class="zq-content">{{ texts().ui_text_dana }}</span>
        <ion-button class="zq-button" (click)="changeLink()">
          {{ connected_dana() ? texts().ui_text_btn_connected : texts().ui_text_btn_not_connected }}
        </ion-button>
      </div>
    </app-profile-card>
  `,
  styles: `
    div {
      display: flex;
      align-items: center;
      gap: 12px;
    }

    img {
      width: 32px;
      height: 32px;
    }

    ion-button {
      margin-inline-start: auto;
    }
  `,
})
export class WalletCard {
  readonly user = input.required<CompanyUser>();

  private readonly alerts = inject(Alerts);
  private readonly funcDana = inject(FuncDana);
  private readonly walletLink = inject(WalletLink);
  private readonly changing = new OneAtATime();

  protected readonly danaLogo = buildSettings.danaLogoUrl;
  protected readonly texts = uiTexts({
    card_header_online_payment: ['Online Payment', 'ui_texts_profile'],
    ui_text_dana: ['DANA', 'ui_texts_dana'],
    ui_text_btn_connected: ['Connected', 'ui_texts_dana'],
    ui_text_btn_not_connected: ['Not Connected', 'ui_texts_dana'],
    alert_disconnect_dana: ['Are you sure you want to disconnect DANA account ?', 'ui_texts_dana'],
    alert_success_disconnect_dana: ['Successfully disconnect DANA account', 'ui_texts_dana'],
    alert_failed_connect_dana: ['Failed connect DANA account', 'ui_texts_dana'],
    alert_loading: ['Loading... Please Wait', 'ui_texts_general'],
  });
  /**
   * Only the presence of the meta counts, not its amount: the text '0' is truthy and still means
   * connected, while a missing or empty value means not connected. The button's label and the
   * direction of changeLink both rest on this.
   */
  protected readonly connected_dana = computed(
    () => !!getPostMeta(this.user().company_user_meta, 'dana_balance'),
  );

  protected changeLink(): Promise<void> {
    // Fixed at the tap, so a later change of the input cannot turn the action towards another
    // user.
    const { id } = this.user();
    // The state is checked inside the guarded function, when the work starts, and not when the
    // button was drawn.
    return this.changing.run(() =>
      this.connected_dana() ? this.disconnectDana(id) : this.walletLink.activateDana(id),
    );
  }

  private async disconnectDana(id: Id): Promise<void> {
    const { ui_text_dana: header, ...texts } = this.texts();
    // Only disconnecting is confirmed here; activating goes straight to WalletLink.
    const agreed = await this.alerts.ask({ header, message: texts.alert_disconnect_dana, isOkFirst: true });
    if (!agreed) return;
    // A rejected call becomes undefined, so the user still gets a closing message after the busy
    // notice.
    const answer = await this.alerts
      .busy(texts.alert_loading, () => this.funcDana.disconnectDana(id))
      .catch(() => undefined);
    // Only the exact text 'success' counts as done. Any other result, and a call that failed, take
    // the failure text.
    const message =
      answer?.result === 'success' ? texts.alert_success_disconnect_dana : texts.alert_failed_connect_dana;
    await this.alerts.show({ header, message });
  }
}
