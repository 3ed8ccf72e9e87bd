import { paymentTypeNames } from './payment-names';
import { Switches } from './product';

/** The types that the client's record of switches turns on, and the option that some of them need besides. */
const switched: Record<string, string | undefined> = {
  manual: undefined,
  vt: undefined,
  senangpay: 'senangpay_enabled',
  cod: undefined,
  loyalty: 'loyalty_integration_active',
};
/** The types that have an option of their own. */
const optional: Record<string, string> = {
  moneris: 'moneris_payment_enabled',
  global_payment: 'global_payment_enabled',
  stripe_payment: 'stripe_payment_enabled',
  paypal: 'paypal_enabled',
  peristyle: 'peristyle_enabled',
};

/** By type: "YES" or "NO" */
export type PaymentTypeSwitches = Record<string, string>;

/** What the client's record of switches offers. */
export function switchedTypes(switches: PaymentTypeSwitches, options: Switches): string[] {
  return Object.keys(switched).filter((type) => {
    const option = switched[type];
    return switches[type] === 'YES' && (!option || options.isOn(option));
  });
}

function optionalTypes(options: Switches): string[] {
  return Object.keys(optional).filter((type) => options.isOn(optional[type]));
}

/** What the client's record of switches offers outside the cart, where "vt" needs a payment service besides. */
export function payableTypes(switches: PaymentTypeSwitches, options: Switches): string[] {
  return switchedTypes(switches, options).filter(
    (type) => type !== 'vt' || options.isOn('vt_payment_service'),
  );
}

/** What the client's options offer. */
export function offeredByOptions(
  switches: PaymentTypeSwitches,
  options: Switches,
  app_origin: string | undefined,
): string[] {
  return [...switchedTypes(switches, options), ...optionalTypes(options)].filter((type) =>
    isKnownIn(app_origin, type),
  );
}

/** What a gift can be paid with: nobody comes to the door for it. */
export function offeredForGifts(switches: PaymentTypeSwitches, options: Switches): string[] {
  const types = [...payableTypes(switches, options), ...optionalTypes(options)];
  return types.filter((type) => !['cod', 'peristyle'].includes(type));
}

/** What a list of the back-end's offers. */
export function offeredByList(codes: string[], app_origin: string | undefined): string[] {
  return codes.filter((code) => Object.hasOwn(paymentTypeNames, code) && isKnownIn(app_origin, code));
}

function isKnownIn(app_origin: string | undefined, type: string): boolean {
  return type !== 'peristyle' || app_origin === 'id';
}

/** What the client's options begin with: the first type that is on, in the order of the record itself. */
export function firstByOptions(switches: PaymentTypeSwitches, options: Switches): string {
  const [first] = Object.entries(switches).find(([, isOn]) => isOn === 'YES') ?? [];
  return first ?? ['peristyle', 'paypal'].find((type) => options.isOn(optional[type])) ?? 'manual';
}
