import type { Id } from '../../src/app/core/data/records';
import type { Localized } from './texts';

/** A promo code: an amount or a part of the goods, and whom and when it is for. */
export interface VoucherRecord {
  code: string;
  value?: number;
  percent?: number;
  /** Said to those who use it. */
  message: Localized;
  /** The least value of the goods. */
  from?: number;
  group_id?: Id;
  isOnce?: boolean;
  /** The only products that it is for. */
  post_ids?: Id[];
  /** Why nobody can use it any more. */
  refused?: 'expired' | 'sold_out' | 'one_time';
  /** Whose alone it is. Such a voucher has a name, and mostly a last day. */
  user_id?: Id;
  name?: Localized;
  expired_date?: string;
}
