import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { AppEvents } from '@core/client/app-events';
import { CompanyUser, Id } from '@core/data/records';
import { CartItem, TransactionPayload, TransactionResult } from './cart-item';
import { ProductProvider } from './product-provider';

export interface GuestUserAnswer {
  success: boolean;
  user?: CompanyUser;
}

type QuantityRule = (inCart: number, added: number) => number;

/** Puts items into the cart, and turns the cart into an order. */
@Injectable({ providedIn: 'root' })
export class FuncShoppingCart {
  private readonly events = inject(AppEvents);
  private readonly productProvider = inject(ProductProvider);
  private readonly services = inject(ApiService);

  /** More of the same product adds to the quantity in the cart. */
  addToCart(item: CartItem): Promise<void> {
    return this.add([item], (inCart, added) => inCart + added);
  }

  /** For pages on which the user sets quantities: the cart then holds just these. */
  async addMultipleToCart(items: CartItem[]): Promise<void> {
    if (items.length) await this.add(items, (_, added) => added);
  }

  removeProduct({ id }: Pick<CartItem, 'id'>): Promise<void> {
    return this.productProvider.changeProducts((lines) => lines.filter((line) => line.id !== id));
  }

  /** `company_id` names the company that receives the order, when it isn't the client app's own. */
  createTransaction(
    payload: TransactionPayload,
    options: { company_id?: Id } = {},
  ): Promise<TransactionResult> {
    return this.services.postWithTokenInBody('post_transaction', payload, options);
  }

  /** The buyer for a checkout without an account. */
  getGuestUser(): Promise<GuestUserAnswer> {
    return this.services.get('get_guest_user');
  }

  private async add(items: CartItem[], quantityRule: QuantityRule): Promise<void> {
    const copies = structuredClone(items);
    await this.productProvider.changeProducts((lines) =>
      copies.reduce((cart, item) => withItem(cart, item, quantityRule), lines),
    );
    this.events.publish('cart:added', { ids: copies.map(({ id }) => id) });
  }
}

function withItem(lines: CartItem[], item: CartItem, quantityRule: QuantityRule): CartItem[] {
  if (!lines.some((line) => line.id === item.id)) return [...lines, item];
  return lines.map((line) => (line.id === item.id ? joined(line, item, quantityRule) : line));
}

function joined(line: CartItem, item: CartItem, quantityRule: QuantityRule): CartItem {
  // A stay or an appointment is for one time, so the newer one counts. A flight has no quantity at all.
  const isForOneTime = [item.is_hotel, item.is_service, item.is_booking_product].includes('YES');
  if (isForOneTime || item.qty === undefined) return item;
  if (item.is_reservation_product === 'YES') return withMorePersons(line, item);
  const { subscription_data } = item;
  return {
    ...line,
    ...costOf(item),
    qty: quantityRule(line.qty ?? 0, item.qty ?? 0),
    // The newest choice counts. A product added without one leaves the earlier choice as it is.
    ...(subscription_data && { subscription_data }),
  };
}

/** A line has one price for all that is in it: the newest. */
function costOf(item: CartItem) {
  const { price, default_unit_price, wholesale_prices, initial_fee, formatted_initial_fee } = item;
  return { price, default_unit_price, wholesale_prices, initial_fee, formatted_initial_fee };
}

/** Each ticket belongs to a participant. */
function withMorePersons(line: CartItem, item: CartItem): CartItem {
  const [present, added] = [line.data_reservation, item.data_reservation];
  return {
    ...line,
    ...costOf(item),
    qty: (line.qty ?? 0) + (item.qty ?? 0),
    data_reservation:
      present && added ? { ...present, persons: [...present.persons, ...added.persons] } : (present ?? added),
  };
}
