import type { TextEntity } from '@core/client/text-entities';
import { UiTextTable } from '@core/client/ui-texts';
import { paymentService, paymentTypeNames, paymentTypes } from './payment-services';
import { payableTypes, PaymentTypeSwitches } from './payment-types';
import { Switches } from './product';

const types = paymentTypes.filter((type) => paymentService(type).billerKey);

/** What credit for a phone can be paid with. */
export function offeredForCredit(switches: PaymentTypeSwitches, options: Switches): string[] {
  return payableTypes(switches, options).filter((type) => types.includes(type));
}

/** What a bill can be paid with: online always, whatever the client's record says. */
export function offeredForBills(switches: PaymentTypeSwitches): string[] {
  return types.filter((type) => isBillPaidOnline(type) || switches[type] === 'YES');
}

export function isBillPaidOnline(type: string): boolean {
  return types.includes(type) && paymentService(type).paidIn !== undefined;
}

/** What the ways to pay are called at the biller's. The words stand among those of the page. */
export function billerPaymentNames(entity: TextEntity): UiTextTable {
  return Object.fromEntries(
    types.map((type) => [type, [paymentTypeNames[type][0], entity, paymentService(type).billerKey]]),
  );
}
