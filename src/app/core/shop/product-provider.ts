import { computed, inject, Injectable } from '@angular/core';
import { AppEvents } from '@core/client/app-events';
import { StoredRecord } from '@core/data/stored-record';
import { KeyValueStorage } from '@device/key-value-storage';
import { AppliedVoucher, CartItem } from './cart-item';

/**
 * The shopping cart and its voucher. Changes of the cart take turns, so that none of them is lost:
 * each one starts from what the one before it has stored.
 */
@Injectable({ providedIn: 'root' })
export class ProductProvider {
  private readonly storage = inject(KeyValueStorage);
  private readonly events = inject(AppEvents);
  private readonly cart = new StoredRecord<CartItem[]>(this.storage, 'shopping_cart');
  private readonly appliedVoucher = new StoredRecord<AppliedVoucher>(this.storage, 'voucher');
  private lastTurn: Promise<void> = Promise.resolve();

  /** The lines as far as known now, for templates. */
  readonly products = computed<readonly CartItem[]>(() => this.cart.live() ?? []);
  readonly voucher = this.appliedVoucher.live;

  constructor() {
    // A cart from an earlier run shows in the headers before anybody opens it.
    void this.cart.get();
  }

  /** The lines once every change that has been asked for is through. */
  async getProducts(): Promise<CartItem[]> {
    await this.lastTurn;
    return (await this.cart.get()) ?? [];
  }

  /**
   * Puts a new list in place of the whole cart. To change some lines, use `changeProducts`: a list
   * that was read earlier knows nothing of what others have added since.
   */
  insertProduct(lines: CartItem[]): Promise<void> {
    const copy = structuredClone(lines);
    return this.changeProducts(() => copy);
  }

  /** Rejects when the new cart can't be stored; the cart then stays as it was. */
  changeProducts(change: (lines: CartItem[]) => CartItem[]): Promise<void> {
    return this.inTurn((lines) => this.cart.set(change(lines)));
  }

  async emptyProducts(): Promise<void> {
    await this.inTurn(() => this.cart.remove());
    this.events.publish('cart:removed');
  }

  insertVoucher(voucher: AppliedVoucher): Promise<void> {
    return this.appliedVoucher.set(voucher);
  }

  getVoucher(): Promise<AppliedVoucher | undefined> {
    return this.appliedVoucher.get();
  }

  clearVoucher(): Promise<void> {
    return this.appliedVoucher.remove();
  }

  private inTurn(write: (lines: CartItem[]) => Promise<void>): Promise<void> {
    const turn = this.lastTurn.then(async () => {
      const stored = await this.cart.get();
      try {
        await write(structuredClone(stored ?? []));
      } catch (error) {
        this.cart.take(stored);
        throw error;
      }
    });
    this.lastTurn = turn.catch(() => undefined);
    return turn;
  }
}
