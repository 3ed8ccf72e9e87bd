import type { Id } from '../../src/app/core/data/records';
import type { Metas } from './content';

export interface OrderRecord {
  id: number;
  /** The number on the receipt. */
  order_id: string;
  user_id: Id;
  date_created: string;
  /** As the application knows it ("Pending", ...). */
  status: string;
  /** As worked out here. */
  total: number;
  /** As it came. */
  body: Record<string, unknown>;
  /** What was bought at the biller's; missing for an order of the shop's. */
  bought?: { product_type: string; product_name: string };
  /** What has been added since. */
  later?: {
    metas?: Metas;
    /** Where the e-wallet takes the money, until its own order runs out. */
    wallet_url?: string;
    log?: { status_after: string; date_created: string }[];
    /** The picture of the transfer receipt. */
    receipt?: string;
    /** The courier's number. */
    resi_number?: string;
    admin_notes?: string;
    /** Who handed the goods over, and who took them. */
    delivery_sent_by?: string;
    delivery_received_by?: string;
  };
}
