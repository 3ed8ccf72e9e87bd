import { CompanyUser, Id } from '@core/data/records';
import { TransactionPayload } from '@core/shop/cart-item';

/** What has been typed. */
export interface GiftForm {
  amount: number | undefined;
  payment_type: string;
  hide_name: boolean;
  message: string;
  /** A guest's own */
  fullName: string;
  email: string;
}

/** What keeps a gift from being given. */
export function giftObstacle(
  { amount = 0, fullName, email }: GiftForm,
  least: number,
  user: CompanyUser | undefined,
): 'amount' | 'name' | undefined {
  if (!(amount > 0 && amount >= least)) return 'amount';
  return user || (fullName && email) ? undefined : 'name';
}

/** The gift as the back-end takes it. */
export function giftBody(postId: Id, form: GiftForm, user: CompanyUser | undefined): TransactionPayload {
  const name = user ? user.username : form.fullName;
  return {
    product_ids: postId,
    qtys: 1,
    user_id: user?.id ?? '',
    name: (!form.hide_name && name) || 'Anonymous',
    email: (user ? user.email : form.email) ?? '',
    phone: '',
    address: '',
    comments: '',
    payment_type: form.payment_type,
    total_weight: 1,
    is_donation: 'YES',
    is_anonymous: form.hide_name ? 'YES' : 'NO',
    donation_value: form.amount,
    donation_content: form.message,
  };
}
