import { toNumber } from '@core/data/json';
import { getPostMeta } from '@core/data/meta';
import { MetaEntry } from '@core/data/records';
import { money } from '@core/shop/prices';
import { Button } from '@core/shop/stock';

/** Something that the client wishes to be given. */
export interface Wish {
  subtitle: string;
  subcategory: string;
  /** Units wished in all, and had already, as they were written. */
  need: string;
  get: string;
  /** Of one unit, with its currency; empty when nobody knows it. */
  price: string;
  /** Units still wished; absent unless both numbers are known. */
  left?: number;
}

export function readWish(metas: MetaEntry[] | undefined, currency = ''): Wish {
  const textOf = (key: string) => getPostMeta(metas, key) ?? '';
  const price = textOf('price');
  const [need, get] = ['need', 'get'].map((key) => toNumber(getPostMeta(metas, key)));
  return {
    subtitle: textOf('subtitle'),
    subcategory: textOf('subcategory'),
    need: textOf('need'),
    get: textOf('get'),
    price: price && toNumber(price) !== undefined ? money(currency, price) : '',
    left: need === undefined || get === undefined ? undefined : need - get,
  };
}

/** The button for one unit more. */
export function moreButton({ left }: Wish, quantity: number): Button {
  if (left === undefined) return undefined;
  return quantity < left ? 'active' : 'muted';
}
