import { firstWithoutSwitches, paymentService, paymentTypes } from './payment-services';
import { Switches } from './product';

/** By type: "YES" or "NO" */
export type PaymentTypeSwitches = Record<string, string>;

function isOffered(type: string, switches: PaymentTypeSwitches, options: Switches): boolean {
  const { isSwitched, option } = paymentService(type);
  if (isSwitched && switches[type] !== 'YES') return false;
  return option ? options.isOn(option) : isSwitched === true;
}

/** Whether there is somebody to take the money. */
function isPayable(type: string, options: Switches): boolean {
  const { gatewayOption } = paymentService(type);
  return !gatewayOption || options.isOn(gatewayOption);
}

/** What an order can be changed to: what the client's record of switches offers. */
export function payableTypes(switches: PaymentTypeSwitches, options: Switches): string[] {
  return paymentTypes.filter(
    (type) =>
      paymentService(type).isSwitched && isOffered(type, switches, options) && isPayable(type, options),
  );
}

/** What the client's options offer. */
export function offeredByOptions(
  switches: PaymentTypeSwitches,
  options: Switches,
  app_origin: string | undefined,
): string[] {
  return paymentTypes.filter((type) => isOffered(type, switches, options) && isKnownIn(app_origin, type));
}

/** What a gift can be paid with. */
export function offeredForGifts(switches: PaymentTypeSwitches, options: Switches): string[] {
  return paymentTypes.filter(
    (type) =>
      !paymentService(type).takesNoGifts && isOffered(type, switches, options) && isPayable(type, options),
  );
}

/** What a list of the back-end's offers. */
export function offeredByList(codes: string[], app_origin: string | undefined): string[] {
  return codes.filter((code) => paymentTypes.includes(code) && isKnownIn(app_origin, code));
}

function isKnownIn(app_origin: string | undefined, type: string): boolean {
  const { origin } = paymentService(type);
  return !origin || origin === app_origin;
}

/** What the client's options begin with: the first type that is on, in the order of the record itself. */
export function firstByOptions(switches: PaymentTypeSwitches, options: Switches): string {
  const [first] = Object.entries(switches).find(([, isOn]) => isOn === 'YES') ?? [];
  return first ?? firstWithoutSwitches.find((type) => isOffered(type, switches, options)) ?? 'manual';
}
