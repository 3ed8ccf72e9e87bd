import { Payment } from '@core/shop/payment-flow';

/** The back-end's own page on which some gateways take the money for a gift. */
export function gatewayPage(
  apiBaseUrl: string,
  { payment_type, id, order_id }: Pick<Payment, 'payment_type' | 'id' | 'order_id'>,
): string | undefined {
  const [transaction, order] = [id, order_id].map((value) => encodeURIComponent(value ?? ''));
  const pages: Record<string, string> = {
    moneris: `moneris/pay/${order}`,
    global_payment: `global-payment/show-global-payment-page/${transaction}`,
    stripe_payment: `stripe-payment/checkout/${transaction}`,
  };
  return Object.hasOwn(pages, payment_type) ? `${apiBaseUrl}/v1/${pages[payment_type]}` : undefined;
}
