import { inject, Injectable } from '@angular/core';
import { FuncDana } from '@core/shop/func-dana';
import { WalletLink } from '@core/shop/wallet-link';
import { harmless } from '@device/harmless';
import { ShellState } from './shell-state';

/** The e-wallet in the side menu: its balance, and linking it to the user's account. */
@Injectable({ providedIn: 'root' })
export class Wallet {
  private readonly funcDana = inject(FuncDana);
  private readonly shell = inject(ShellState);
  private readonly walletLink = inject(WalletLink);

  /** The last known balance stays when there is no answer. */
  async reloadDanaBalance(): Promise<void> {
    const user = this.shell.user();
    if (!user || !this.shell.isOn('dana_enabled')) return;
    this.shell.showSpinnerDanaBalance.set(true);
    await harmless('Reloading the balance', () => this.funcDana.checkDanaAccount(user.id));
    this.shell.showSpinnerDanaBalance.set(false);
  }

  async activateDana(): Promise<void> {
    const user = this.shell.user();
    if (user) await this.walletLink.activateDana(user.id);
  }
}
