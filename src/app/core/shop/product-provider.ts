import { computed, inject, Injectable, signal } from '@angular/core';
import { AppEvents } from '@core/client/app-events';
import { toList } from '@core/data/json';
import { StoredRecord } from '@core/data/stored-record';
import { KeyValueStorage } from '@device/key-value-storage';
import { AppliedVoucher, CartItem } from './cart-item';
import { withoutFlights } from './flight';

type Change = (lines: CartItem[]) => CartItem[];

/**
 * The shopping cart and its voucher. A change of the cart shows at once, and is stored in its turn, so that
 * none is lost: each one starts from what the one before it has stored.
 */
@Injectable({ providedIn: 'root' })
export class ProductProvider {
  private readonly storage = inject(KeyValueStorage);
  private readonly events = inject(AppEvents);
  private readonly key = 'shopping_cart';
  private readonly shown = signal<readonly CartItem[] | undefined>(undefined);
  private readonly appliedVoucher = new StoredRecord<AppliedVoucher>(this.storage, 'voucher');

  private stored: CartItem[] = [];
  /** The changes that are not stored yet, oldest first. */
  private readonly waiting: Change[] = [];
  /** A cart from an earlier run shows in the headers before anybody opens it. */
  private lastTurn = this.storage.get<CartItem[]>(this.key).then((lines) => {
    this.stored = toList(lines);
    this.show();
  });

  /** The lines as far as known now, for templates. */
  readonly products = computed(() => this.shown() ?? []);
  /** What of it can be ordered */
  readonly goods = computed(() => withoutFlights(this.products()));
  /** Whether the cart of an earlier run has been read. */
  readonly isKnown = computed(() => this.shown() !== undefined);
  /** Another number each time the cart has been emptied: what comes then is another purchase. */
  readonly purchase = signal(0);
  readonly voucher = this.appliedVoucher.live;

  /** The lines once every change that has been asked for is through. */
  async getProducts(): Promise<CartItem[]> {
    await this.lastTurn;
    return structuredClone(this.stored);
  }

  async getGoods(): Promise<CartItem[]> {
    return withoutFlights(await this.getProducts());
  }

  /**
   * Puts a new list in place of the whole cart. To change some lines, use `changeProducts`: a list
   * that was read earlier knows nothing of what others have added since.
   */
  insertProduct(lines: CartItem[]): Promise<void> {
    const copy = structuredClone(lines);
    return this.changeProducts(() => copy);
  }

  /**
   * Rejects when the new cart can't be stored; the cart then stays as it was. The change may be asked more
   * than once what it makes of the lines, and leaves those it is given as they are.
   */
  changeProducts(change: Change): Promise<void> {
    return this.inTurn(change, (lines) => this.storage.set(this.key, lines));
  }

  async emptyProducts(): Promise<void> {
    await this.inTurn(
      () => [],
      () => this.storage.remove(this.key),
    );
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

  private inTurn(change: Change, write: (lines: CartItem[]) => Promise<void>): Promise<void> {
    this.waiting.push(change);
    if (this.isKnown()) this.show();
    const turn = this.lastTurn.then(async () => {
      const lines = change(this.stored);
      try {
        await write(lines);
        this.stored = lines;
        this.waiting.shift();
      } catch (error) {
        this.waiting.shift();
        this.show();
        throw error;
      }
    });
    this.lastTurn = turn.catch(() => undefined);
    return turn;
  }

  private show(): void {
    const lines = this.waiting.reduce((lines, change) => change(lines), this.stored);
    if (!withoutFlights(lines).length) this.purchase.update((number) => number + 1);
    this.shown.set(lines);
  }
}
