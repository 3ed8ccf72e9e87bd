import type { Id } from '../../src/app/core/data/records';
import type { Metas } from './content';

export interface ReservationRecord {
  id: number;
  post_id: Id;
  user_id: Id;
  date_created: string;
  /** The order that the tickets came with */
  order_id?: string;
  isApproved: boolean;
  name: string;
  email: string;
  /** JSON text of the number and its dialling code */
  phone_number: string;
  persons: { name: string; email: string; phone_number: string; code: string; hasCome?: boolean }[];
  /** What is told of the tickets */
  tickets?: Metas;
}
