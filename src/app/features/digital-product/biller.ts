import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { formatNumber } from '@core/data/format-number';
import { toList } from '@core/data/json';
import { Id } from '@core/data/records';
import { readAmount } from '@core/orders/order';

export interface PpobType {
  /** Some come as texts, which mean something else. */
  type: number | string;
  name: string;
}

export interface PpobProductGroup {
  id: Id;
  product_group_id: Id;
  code?: string;
  name: string;
}

export interface PpobProduct {
  id: Id;
  code?: string;
  name: string;
  price?: number | string;
  admin_fee?: number | string;
}

export interface BillerAnswer<Entry> {
  success?: boolean;
  data?: Entry[] | null;
}

/** What the biller behind the back-end sells. */
@Injectable({ providedIn: 'root' })
export class Biller {
  private readonly services = inject(ApiService);

  /** The types of bills, or of top-ups. */
  getTypes(of: 'bills' | 'top-ups'): Promise<BillerAnswer<PpobType>> {
    return this.services.getWithToken('get_types_ppob', { id: of === 'bills' ? 2 : 3 });
  }

  getGroups(type: Id): Promise<BillerAnswer<PpobProductGroup>> {
    return this.services.getWithToken('get_product_group_ppob', { type });
  }

  getProducts(group: Id): Promise<BillerAnswer<PpobProduct>> {
    return this.services.getWithToken('get_product_ppob', { id: group });
  }

  /** What a type is called. A title is no reason to fail. */
  async nameOf(type: Id, of: 'bills' | 'top-ups'): Promise<string> {
    const types = await this.getTypes(of)
      .then(granted)
      .catch(() => []);
    return types.findLast((entry) => String(entry.type) === String(type))?.name ?? '';
  }
}

/** The entries of an answer that says yes. */
export function granted<Entry>({ success, data }: BillerAnswer<Entry>): Entry[] {
  return success ? toList(data) : [];
}

/** Something to choose after a search. */
export interface Offer {
  id: Id;
  name: string;
  price: number;
  /** Where there are several lists: the one it stands in */
  category?: string;
}

/** What can be sold; nobody buys a product without a price. */
export function toOffers(
  products: PpobProduct[] | null | undefined,
  nameOf: (product: PpobProduct, price: number) => string = ({ name }) => name,
): Offer[] {
  return toList(products).flatMap((product) => {
    const price = readAmount(product.price);
    return price === undefined ? [] : [{ id: product.id, name: nameOf(product, price), price }];
  });
}

/** "Token 20K - Rp. 20,000.00" */
export function withPrice(currency: string) {
  return ({ name }: PpobProduct, price: number) => `${name} - ${currency} ${formatNumber(price)}`;
}
