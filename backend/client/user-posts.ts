import type { Id } from '../../src/app/core/data/records';

/** A filled-in form, a message, a booking. */
export interface UserPostRecord {
  id: Id;
  post_id: Id;
  /** Missing when nobody was signed in. */
  user_id?: number;
  content: string;
  /** The values of a form, by field. */
  values: Record<string, unknown>;
  /** What the client has answered. */
  replies?: string[];
  /** Only "placed" ones can be canceled. */
  booking?: { booking_number: string; booking_status: string };
}
