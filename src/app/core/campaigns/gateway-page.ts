import { Payment } from '@core/shop/payment-flow';
import { paymentService } from '@core/shop/payment-services';

/** The back-end's own page on which some gateways take the money for a gift. */
export function gatewayPage(
  apiBaseUrl: string,
  payment: Pick<Payment, 'payment_type' | 'id' | 'order_id'>,
): string | undefined {
  const [path, by] = paymentService(payment.payment_type).giftPage ?? [];
  return by && `${apiBaseUrl}/v1/${path}/${encodeURIComponent(payment[by] ?? '')}`;
}
