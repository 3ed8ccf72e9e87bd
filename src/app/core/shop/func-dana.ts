import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { AppData } from '@core/client/app-data';
import { toHundredths } from '@core/data/format-number';
import { Id } from '@core/data/records';
import { untilSignOut } from '@core/user/until-sign-out';
import { UserData } from '@core/user/user-data';

/** Each answer says "success" when the back-end and the wallet agreed. */
export interface DanaAnswer {
  result: string;
  message?: string;
}
export interface DanaAccount extends DanaAnswer {
  dana_balance?: number | string;
}
export interface DanaOrder extends DanaAnswer {
  data?: { acquirementId: string; checkoutUrl: string };
}

/** The order to be paid, and its items. */
export interface DanaTransaction {
  id: Id;
  order_id: Id;
  total_price: number | string;
  comments?: string | null;
}
export interface DanaItem {
  id: Id;
  product_price: number | string;
  quantity: number | string;
}

/** Part of the addresses that the wallet's pages end on: the wallet is bound, the order is paid. */
export const danaBoundPage = 'v1/dana/callback-result-auth';
export const danaPaidPage = 'v1/dana/callback-payment-success';

/** The wallet's page, opened for the user whom the one-time token stands for. */
export function withOneTimeToken(address: string, ott: string): string {
  return `${address}${address.includes('?') ? '&' : '?'}ott=${encodeURIComponent(ott)}`;
}

/** The e-wallet. The back-end talks to it; these calls need no token. */
@Injectable({ providedIn: 'root' })
export class FuncDana {
  private readonly services = inject(ApiService);
  private readonly appData = inject(AppData);
  private readonly userData = inject(UserData);

  /** The transactions whose money was asked back in this run: their records may not say so yet. */
  readonly refundsAsked = untilSignOut<readonly Id[]>(() => []);

  /** Starts binding the user's wallet: `url` is the wallet's page for it. */
  loginDana(userId: Id, clientId: string): Promise<{ url: string }> {
    return this.services.post('post_dana_login', {
      clientId,
      scopes: 'CASHIER,AGREEMENT_PAY,MINI_DANA,QUERY_BALANCE,DEFAULT_BASIC_PROFILE',
      terminalType: 'APP',
      redirectUrl: `${this.appData.apiBaseUrl}/${danaBoundPage}?user_id=${encodeURIComponent(userId)}`,
    });
  }

  /** "success" when a wallet is bound. Its balance is kept with the user. */
  async checkDanaAccount(userId: Id): Promise<DanaAccount> {
    const account = await this.services.get<DanaAccount>('check_dana_account', { userId });
    await this.keepBalance(userId, account.result === 'success' ? account.dana_balance : undefined);
    return account;
  }

  /** "success" when the wallet is the user's own affair again. */
  async disconnectDana(userId: Id): Promise<DanaAnswer> {
    const answer = await this.services.get<DanaAnswer>('disconnect_dana_account', { userId });
    if (answer.result === 'success') await this.keepBalance(userId, undefined);
    return answer;
  }

  /** Nothing in the wallet is a balance, too; without a wallet there is none. */
  private keepBalance(userId: Id, balance: number | string | null | undefined): Promise<void> {
    return this.userData.changeMetas(userId, { dana_balance: String(balance ?? '') });
  }

  getOtt(userId: Id): Promise<DanaAnswer & { ott?: string }> {
    return this.services.get('dana_get_ott', { userId });
  }

  createOrder(transaction: DanaTransaction, items: DanaItem[]): Promise<DanaOrder> {
    const order = {
      orderTitle: transaction.order_id,
      orderAmount: rupiah(transaction.total_price),
      merchantTransId: transaction.id,
      orderMemo: transaction.comments || '-',
      goods: items.map((item) => ({
        merchantGoodsId: item.id,
        description: '-',
        price: rupiah(item.product_price),
        quantity: item.quantity,
      })),
    };
    return this.services.post('dana_create_order', {
      transaction_id: transaction.id,
      order: JSON.stringify(order),
    });
  }

  /** `order_status` is "SUCCESS" when paid, "INIT" while waiting, and anything else when expired. */
  checkTransaction(
    transactionId: Id,
    acquirementId: string,
  ): Promise<DanaAnswer & { order_status?: string }> {
    return this.services.post('dana_order_detail', { transaction_id: transactionId, acquirementId });
  }

  requestRefund(transactionId: Id): Promise<DanaAnswer> {
    return this.services.post('dana_request_refund', { transaction_id: transactionId });
  }
}

function rupiah(amount: number | string) {
  return { currency: 'IDR', value: toHundredths(amount) };
}
