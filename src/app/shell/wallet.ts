import { inject, Injectable } from '@angular/core';
import { AppData } from '@core/client/app-data';
import { AppEvents } from '@core/client/app-events';
import { DataOption } from '@core/client/data-option';
import { Alerts } from '@core/overlays/alerts';
import { DanaAccount, danaBoundPage, FuncDana } from '@core/shop/func-dana';
import { InAppBrowser } from '@device/in-app-browser';
import { ShellState } from './shell-state';

/** The e-wallet in the side menu: its balance, and linking it to the user's account. */
@Injectable({ providedIn: 'root' })
export class Wallet {
  private readonly alerts = inject(Alerts);
  private readonly appData = inject(AppData);
  private readonly dataOption = inject(DataOption);
  private readonly events = inject(AppEvents);
  private readonly funcDana = inject(FuncDana);
  private readonly inAppBrowser = inject(InAppBrowser);
  private readonly shell = inject(ShellState);
  private binding?: Promise<void>;

  async reloadDanaBalance(): Promise<void> {
    const user = this.shell.user();
    if (!user || !this.shell.isOn('dana_enabled')) return;

    this.shell.showSpinnerDanaBalance.set(true);
    try {
      const account = await this.funcDana.checkDanaAccount(user.id);
      if (this.shell.user()?.id === user.id) this.shell.dana_balance.set(balanceOf(account));
    } catch {
      // The last known balance stays.
    } finally {
      this.shell.showSpinnerDanaBalance.set(false);
    }
  }

  /** Links the user's wallet: once, however often the button is tapped. */
  activateDana(): Promise<void> {
    return (this.binding ??= this.bind().finally(() => (this.binding = undefined)));
  }

  /** Opens the wallet's own page for the binding, and looks what came of it once that page is through. */
  private async bind(): Promise<void> {
    const user = this.shell.user();
    if (!user) return;
    const clientId = this.dataOption.getOption('dana_client_id') ?? '';
    const answer = await this.funcDana.loginDana(user.id, clientId).catch(() => undefined);
    if (!answer) return;
    const browser = await this.inAppBrowser.open(answer.url, { showAddress: false, showToolbar: false });
    if (!(await browser.closeAt(`${this.appData.apiBaseUrl}/${danaBoundPage}`))) return;

    const account = await this.alerts.busy(this.shell.texts().alert_loading, () =>
      this.funcDana.checkDanaAccount(user.id).catch(() => undefined),
    );
    await this.responseCheckDanaAccount(account);
  }

  private async responseCheckDanaAccount(account: DanaAccount | undefined): Promise<void> {
    const texts = this.shell.texts();
    const isLinked = account?.result === 'success';
    if (isLinked) this.events.publish('connected_dana', true);
    await this.alerts.show({
      header: texts.ui_text_dana,
      message: isLinked ? texts.alert_success_connect_dana : texts.alert_failed_connect_dana,
    });
    await this.reloadDanaBalance();
  }
}

function balanceOf({ result, dana_balance }: DanaAccount): string | number | undefined {
  return result === 'success' && dana_balance !== '' && dana_balance !== null ? dana_balance : undefined;
}
