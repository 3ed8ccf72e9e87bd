import type { Id } from '../../src/app/core/data/records';
import type { AddressRecord } from './addresses';
import type { Metas } from './content';

export interface UserRecord {
  id: number;
  username: string;
  email: string;
  password: string;
  /** The phone number that a code has proved, as it is dialled after the country's code. */
  phone?: string;
  points: number;
  group_id: Id | null;
  /** The phone that the account was last used on. */
  device_id: string;
  meta: Metas;
  /** The digital products that are theirs. */
  purchases?: Id[];
  subscriptions?: SubscriptionRecord[];
  /** For others to register with. */
  referral_code?: string;
  addresses?: AddressRecord[];
  /** The one that orders go to. */
  default_address_id?: number;
  /** Lent to those who buy without an account. */
  isGuest?: boolean;
  /** Why the account may not sign in, as the login page knows it ("unapproved", ...). */
  refused?: string;
}

export interface SubscriptionRecord {
  post_id: Id;
  type: 'monthly' | 'yearly';
  /** For so many months or years. */
  qty: number;
  product_qty?: number;
  variant?: string;
  /** The days on which something comes, each by an id of its own. */
  dates?: Record<string, string>;
}

export interface GroupRecord {
  id: Id;
  name: string;
  referral_code?: string;
  /** Off every purchase, in percent. */
  discount: number;
  /** On top of every purchase. */
  points: number;
  /** What has to be spent for a point, where the products don't bring any. */
  money_per_point: number;
}

export interface ReferralRecord {
  user_id: Id;
  recipient_username: string;
  recipient_email: string;
  created_at: string;
}
