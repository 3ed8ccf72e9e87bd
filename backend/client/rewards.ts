import type { Id } from '../../src/app/core/data/records';
import type { Localized } from './texts';
import type { VoucherRecord } from './vouchers';

export interface RewardRecord {
  name: Localized;
  image: string;
  /** In points */
  price: number;
  /** Left out, there are always some. */
  quantity?: number;
  end_date?: string;
  product_expiry_time_hrs?: number;
  description: Localized;
  tutorial: Localized;
  terms_conditions: Localized;
  /** What the merchant types when handing it over. */
  till_code?: string;
  /** A digital reward is a voucher, which gets a code and an owner. */
  voucher?: Omit<VoucherRecord, 'code' | 'user_id'>;
}

export interface HeldRewardRecord {
  id: Id;
  reward_id: Id;
  user_id: Id;
  status: 'ACTIVE' | 'USED';
  acquired_date: string;
  expired_date: string;
  voucher_code?: string;
}

export interface PointsRecord {
  id: Id;
  user_id: Id;
  membership_transaction_uid: string;
  date_created: string;
  points: number;
  type: 'PURCHASE' | 'REDEEM' | 'ADMIN_ADD' | 'ADMIN_SUB';
  status: 'PENDING' | 'APPROVED' | 'REJECTED' | 'CANCELLED';
  total_price?: string;
  history_text?: Localized;
  held_reward_id?: Id;
}
