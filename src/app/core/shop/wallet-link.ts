import { inject, Injectable } from '@angular/core';
import { AppEvents } from '@core/client/app-events';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { Id } from '@core/data/records';
import { Alerts } from '@core/overlays/alerts';
import { InAppBrowser } from '@device/in-app-browser';
import { danaBoundPage, FuncDana } from './func-dana';

/** Links the e-wallet to a user's account. */
@Injectable({ providedIn: 'root' })
export class WalletLink {
  private readonly alerts = inject(Alerts);
  private readonly events = inject(AppEvents);
  private readonly funcDana = inject(FuncDana);
  private readonly inAppBrowser = inject(InAppBrowser);
  private readonly options = inject(DataOption);
  private readonly texts = uiTexts({
    ui_text_dana: ['DANA', 'ui_texts_dana'],
    alert_success_connect_dana: ['Successfully connect DANA account', 'ui_texts_dana'],
    alert_failed_connect_dana: ['Failed connect DANA account', 'ui_texts_dana'],
    alert_loading: ['Loading... Please Wait', 'ui_texts_general'],
  });
  private binding?: Promise<void>;

  /** Once, however often the button is tapped. Settles when the user has read what came of it. */
  activateDana(userId: Id): Promise<void> {
    return (this.binding ??= this.bind(userId).finally(() => (this.binding = undefined)));
  }

  /** Opens the wallet's own page for the binding, and looks what came of it once that page is through. */
  private async bind(userId: Id): Promise<void> {
    const clientId = this.options.getOption('dana_client_id') ?? '';
    // Nobody is about something else when the page opens, and nobody else is at the phone.
    const answer = await this.alerts.busy(this.texts().alert_loading, () =>
      this.funcDana.loginDana(userId, clientId).catch(() => undefined),
    );
    if (!answer?.url) return this.tell(false);
    const browser = await this.inAppBrowser.open(answer.url, { showAddress: false, showToolbar: false });
    if (!(await browser.closeAt(danaBoundPage))) return;

    const account = await this.alerts.busy(this.texts().alert_loading, () =>
      this.funcDana.checkDanaAccount(userId).catch(() => undefined),
    );
    const isLinked = account?.result === 'success';
    if (isLinked) this.events.publish('connected_dana', true);
    await this.tell(isLinked);
  }

  private async tell(isLinked: boolean): Promise<void> {
    const { ui_text_dana, alert_success_connect_dana, alert_failed_connect_dana } = this.texts();
    await this.alerts.show({
      header: ui_text_dana,
      message: isLinked ? alert_success_connect_dana : alert_failed_connect_dana,
    });
  }
}
