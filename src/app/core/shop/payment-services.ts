import { ApiFunction } from '@core/backend/api-urls';
import { UiTextTable } from '@core/client/ui-texts';
import { TransactionResult } from './cart-item';

type Text = UiTextTable[string];

/**
 * How a payment ended. "refused": it could not even begin; "elsewhere": the buyer has been on a page that
 * reports nothing.
 */
export type PaymentEnd = 'paid' | 'pending' | 'failed' | 'closed' | 'expired' | 'refused' | 'elsewhere';

/** How a buyer gets from a new order to its payment, and to its page. */
export interface PaymentRoad {
  /** Whether the order's page opens on top of the present one, or takes the place of all. */
  page: 'on top' | 'as root';
  /** Whoever takes the money, if the order's page doesn't say how to pay. */
  gateway?: 'in a popup' | 'before the page' | 'after the page';
}

/** A page of the service's own, which the back-end asks for at each payment. It opens inside the application. */
export interface OwnPage {
  request: ApiFunction;
  addressIn: (answer: OwnPageAnswer) => string | null | undefined;
  /** The address on which it ends, as the back-end knows it */
  lastPage: string;
  /** Whether who has come that far has paid, and closes the page. Left out, it closes there and reports nothing. */
  isPaidThere?: true;
}

/** What the back-end says when it is asked for such a page. */
export interface OwnPageAnswer {
  result?: string;
  payment_url?: string | null;
  response?: { data?: { payment_url?: string } };
  message?: string;
}

/** A way to pay: all that sets it apart from the others. */
export interface PaymentService {
  name: Text;
  /** What orders call it, whatever the language */
  nameInOrders?: string;
  /** What gifts call it */
  nameForGifts?: Text;
  /** The key of its name at the biller's; left out, no bill is paid with it. */
  billerKey?: string;

  /** Whether the client's record of switches has to turn it on. */
  isSwitched?: true;
  /** The option that has to be on. A service with neither is offered by the back-end's lists alone. */
  option?: string;
  /** The option without which nobody takes the money. The cart offers the service all the same. */
  gatewayOption?: string;
  /** The only `app_origin` that has it */
  origin?: string;
  takesNoGifts?: true;

  /**
   * Where the buyer pays online; left out, nowhere. An iPhone has a tab in place of the popup. "popup" and "wallet"
   * each mean the one service that has it: `PaymentFlow` asks for its popup, or opens its account. Another such
   * service needs a word of its own here, and its way there.
   */
  paidIn?: 'tab' | 'popup' | 'wallet' | OwnPage;
  /** Left out, the order's page opens on top, and says how to pay. */
  road?: PaymentRoad;
  /** The payment's page on the web, for a new order; left out, its `payment_url` */
  addressIn?: (order: TransactionResult) => string | undefined;
  /** The back-end's own page on which it takes the money for a gift, and what that page is asked for. */
  giftPage?: [path: string, by: 'id' | 'order_id'];
  /** How an end is called where the cart's words don't fit. The words of a refusal are the back-end's. */
  ends?: Partial<Record<PaymentEnd, { title: Text; words?: Text }>>;

  /** Whether it takes money from a least amount on only. */
  hasLeastAmount?: true;
  /** Whether a declined order can be paid after all. */
  canPayDeclined?: true;
  /** Whether the buyer can ask for the money back. */
  isRefundable?: true;
}

const named = (name: string, key: string): Text => [name, 'ui_texts_transactions', key];
const ofWallet = (text: string, key: string): Text => [text, 'ui_texts_dana', key];

const onlinePayment = named('Online Payment', 'ui_text_payment_online_payment');
const paypal = named('Paypal', 'ui_text_payment_paypal');
const peristyle = named('Peristyle', 'ui_text_payment_peristyle');
const wallet = ofWallet('DANA', 'ui_text_dana');

/** Most gateways take the money before the buyer sees the order. */
const throughGateway = {
  paidIn: 'tab',
  road: { page: 'as root', gateway: 'before the page' },
} as const satisfies Partial<PaymentService>;

/** The buyer pays when the goods come. */
export const onDelivery = 'cod';

/** In the order of the list. */
const services: Record<string, PaymentService> = {
  manual: {
    name: named('Bank Transfer', 'ui_text_payment_bank_transfer'),
    billerKey: 'payment_type_bank_transfer',
    isSwitched: true,
  },
  vt: {
    name: onlinePayment,
    billerKey: 'payment_type_vt',
    isSwitched: true,
    gatewayOption: 'vt_payment_service',
    paidIn: 'popup',
    road: { page: 'on top', gateway: 'in a popup' },
    hasLeastAmount: true,
  },
  senangpay: {
    name: onlinePayment,
    nameInOrders: 'SenangPay',
    isSwitched: true,
    option: 'senangpay_enabled',
    paidIn: 'tab',
    road: { page: 'as root', gateway: 'after the page' },
    addressIn: ({ data }) =>
      (data as { senangpay_result?: { endpoint_url?: string } } | undefined)?.senangpay_result?.endpoint_url,
  },
  [onDelivery]: {
    name: named('Cash on Delivery', 'ui_text_payment_cod'),
    isSwitched: true,
    takesNoGifts: true,
  },
  /** Its name is an option, the programme's. */
  loyalty: {
    name: named('', 'ui_text_payment_loyalty'),
    isSwitched: true,
    option: 'loyalty_integration_active',
  },
  moneris: {
    name: named('Moneris', 'ui_text_payment_moneris'),
    option: 'moneris_payment_enabled',
    ...throughGateway,
    giftPage: ['moneris/pay', 'order_id'],
  },
  global_payment: {
    name: named('Global Payment', 'ui_text_payment_global_payment'),
    option: 'global_payment_enabled',
    ...throughGateway,
    giftPage: ['global-payment/show-global-payment-page', 'id'],
    canPayDeclined: true,
  },
  stripe_payment: {
    name: named('Stripe Payment', 'ui_text_payment_stripe_payment'),
    nameForGifts: named('Stripe', 'ui_text_payment_stripe_payment'),
    option: 'stripe_payment_enabled',
    ...throughGateway,
    giftPage: ['stripe-payment/checkout', 'id'],
  },
  paypal: {
    name: paypal,
    nameForGifts: named('PayPal', 'ui_text_payment_paypal'),
    option: 'paypal_enabled',
    paidIn: {
      request: 'paypal_create_order',
      addressIn: ({ payment_url }) => payment_url,
      lastPage: 'v1/paypal/payment-success',
      isPaidThere: true,
    },
    ends: { paid: { title: paypal }, refused: { title: paypal } },
  },
  peristyle: {
    name: peristyle,
    option: 'peristyle_enabled',
    origin: 'id',
    takesNoGifts: true,
    paidIn: {
      request: 'create_order_peristyle',
      addressIn: ({ result, response }) => (result === 'success' ? response?.data?.payment_url : undefined),
      lastPage: 'v1/peristyle/payment-success',
    },
    ends: { refused: { title: peristyle } },
  },
  nuvei: { name: named('Nuvei', 'ui_text_payment_nuvei'), ...throughGateway },
  dana: {
    name: named('DANA', 'ui_text_payment_dana'),
    nameInOrders: 'DANA',
    paidIn: 'wallet',
    ends: {
      paid: { title: wallet, words: ofWallet('Payment Success', 'alert_payment_success') },
      pending: { title: wallet, words: ofWallet('Waiting for payment', 'alert_waiting_for_payment') },
      expired: { title: wallet, words: ofWallet('Order is expired', 'alert_order_expired') },
    },
    isRefundable: true,
  },
};
/** What a client begins with whose record switches nothing on: the first of them whose option is on. */
export const firstWithoutSwitches = ['peristyle', 'paypal'];

export const paymentTypes = Object.keys(services);

/** Nothing is known of a way to pay that only the back-end has heard of. */
export function paymentService(type: string): Partial<PaymentService> {
  return Object.hasOwn(services, type) ? services[type] : {};
}

/** What the ways to pay are called. */
export const paymentTypeNames: UiTextTable = Object.fromEntries(
  Object.entries(services).map(([type, { name }]) => [type, name]),
);
/** The same where a gift is given. */
export const giftPaymentNames: UiTextTable = Object.fromEntries(
  Object.entries(services).map(([type, { name, nameForGifts }]) => [type, nameForGifts ?? name]),
);

export type PaymentNames = Record<string, string>;

/** How an order was, or is to be, paid. Nothing for a way that nobody knows. */
export function paymentName(type: string, names: PaymentNames, loyaltyApp = ''): string {
  if (type === 'loyalty') return loyaltyApp;
  return paymentService(type).nameInOrders ?? (Object.hasOwn(names, type) ? names[type] : '');
}
