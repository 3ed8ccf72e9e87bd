import { inject, Injectable } from '@angular/core';
import { DanaAccount, FuncDana } from '@core/shop/func-dana';
import { WalletLink } from '@core/shop/wallet-link';
import { ShellState } from './shell-state';

/** The e-wallet in the side menu: its balance, and linking it to the user's account. */
@Injectable({ providedIn: 'root' })
export class Wallet {
  private readonly funcDana = inject(FuncDana);
  private readonly shell = inject(ShellState);
  private readonly walletLink = inject(WalletLink);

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

  async activateDana(): Promise<void> {
    const user = this.shell.user();
    if (!user) return;
    await this.walletLink.activateDana(user.id);
    await this.reloadDanaBalance();
  }
}

function balanceOf({ result, dana_balance }: DanaAccount): string | number | undefined {
  return result === 'success' && dana_balance !== '' && dana_balance !== null ? dana_balance : undefined;
}
