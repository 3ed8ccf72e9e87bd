import { UiTextTable } from '@core/client/ui-texts';
import { CartKinds } from '@core/shop/line-kinds';
import { Switches } from '@core/shop/product';

/** A way for the goods to travel. */
interface DeliveryService {
  /** A name that is the same in every language has no place among the texts. */
  name: UiTextTable[string] | string;
  /** The options that switch it on: each of them does. */
  switches: string[];
  /** An option without which it isn't listed. */
  needs?: string;
  isByAddress?: true;
}

/** One option switches these on; another one says which of them. */
const selectable = ['jne', 'pos', 'tiki'];
const selected = { switches: ['rajaongkir_enabled'] };

/** In the order of the list. */
const services: Record<string, DeliveryService> = {
  no_service: {
    name: ['No Delivery Service', 'ui_texts_shopping_cart', 'ui_text_delivery_no_service'],
    switches: ['no_delivery_enabled'],
  },
  domestic: {
    name: ['Domestic', 'ui_texts_transactions', 'ui_text_delivery_domestic'],
    switches: ['shipper_enabled', 'custom_delivery_enabled'],
  },
  international: {
    name: ['International', 'ui_texts_transactions', 'ui_text_delivery_international'],
    switches: ['shipper_intl_enabled'],
    needs: 'shipper_enabled',
  },
  jne: { name: 'JNE', ...selected },
  pos: { name: 'POS Indonesia', ...selected },
  tiki: { name: 'TIKI', ...selected },
  gosend: { name: 'GO-SEND', switches: ['go_send_enabled'] },
  pos_malaysia: { name: 'POS Malaysia', switches: ['pos_malaysia_enabled'] },
  pickup: {
    name: ['Pick Up', 'ui_texts_shopping_cart', 'ui_text_delivery_pick_up'],
    switches: ['pick_up_delivery_enabled'],
  },
  ship_time: {
    name: ['Delivery Estimation', 'ui_texts_transactions', 'ui_text_delivery_shiptime'],
    switches: ['ship_time_enabled'],
    isByAddress: true,
  },
  canada_post: {
    name: ['Canada Post', 'ui_texts_transactions', 'ui_text_canada_post'],
    switches: ['canada_post_enabled'],
    isByAddress: true,
  },
  pos_indonesia: {
    name: 'POS Indonesia',
    switches: ['pos_indonesia_enabled'],
    needs: 'address_list_enabled',
    isByAddress: true,
  },
};
/** Whose turn comes first is the first choice. The others never are. */
const turns = [
  ...['no_service', 'domestic', 'international', ...selectable],
  ...['gosend', 'pos_malaysia', 'ship_time', 'pickup', 'canada_post'],
];

export const deliveryNames: UiTextTable = Object.fromEntries(
  Object.entries(services).flatMap(([code, { name }]) => (typeof name === 'string' ? [] : [[code, name]])),
);
export const fixedNames: Record<string, string> = Object.fromEntries(
  Object.entries(services).flatMap(([code, { name }]) => (typeof name === 'string' ? [[code, name]] : [])),
);

/** Which of the selectable couriers are on. */
export type SelectedServices = Record<string, boolean>;

/** The services that the client's options offer. */
export function offeredServices(options: Switches, selection: SelectedServices): string[] {
  return Object.keys(services).filter((code) => {
    const { needs } = services[code];
    return (
      isSwitchedOn(code, options) &&
      (!needs || options.isOn(needs)) &&
      (!selectable.includes(code) || selection[code])
    );
  });
}

/** The service that the checkout begins with. */
export function firstService(options: Switches, selection: SelectedServices): string {
  const first = turns.find((code) => isSwitchedOn(code, options)) ?? '';
  return selectable.includes(first) ? (selectable.find((code) => selection[code]) ?? '') : first;
}

/** What decides about the service. */
export interface DeliveryState {
  kinds: CartKinds;
  isPaidOnDelivery: boolean;
  /** Whether who pays on delivery comes for the goods. */
  canBeFetched: boolean;
  offered: string[];
  chosen: string | undefined;
  first: string;
}

/** The buyer's choice holds while it is offered, and comes back after a payment on delivery. */
export function serviceOf(state: DeliveryState): string {
  const { kinds, isPaidOnDelivery, canBeFetched, offered, chosen, first } = state;
  if (!isDelivered(kinds)) return 'no_service';
  if (isPaidOnDelivery) return canBeFetched && !kinds.isAllHotel ? 'pickup' : 'no_service';
  if (chosen !== undefined && offered.includes(chosen)) return chosen;
  return kinds.isAllHotel ? 'no_service' : first;
}

/** Whether anything in the cart travels at all. */
export function isDelivered({ deliverable, isAllService, isAllCrowdfunding }: CartKinds): boolean {
  return deliverable && !isAllService && !isAllCrowdfunding;
}

export function isKnownService(code: string): boolean {
  return Object.hasOwn(services, code);
}

/** An account with a house of couriers is a service of its own, and its id has a "-". */
export function isAccount(code: string): boolean {
  return code.includes('-');
}

/** Whether only the address book can say where the goods go. */
export function isByAddress(code: string): boolean {
  return isAccount(code) || (isKnownService(code) && services[code].isByAddress === true);
}

/** Whether there is anything to choose. `listed` are the services that the back-end offers by itself. */
export function hasDeliveryField(options: Switches, listed: string[]): boolean {
  const hasAddressBook = options.isOn('address_list_enabled');
  const isUsable = (code: string) => hasAddressBook || !isByAddress(code);
  const isSwitched = Object.keys(services).some(
    (code) => isSwitchedOn(code, options) && isUsable(code) && (hasAddressBook || code !== 'no_service'),
  );
  const hasAccounts = hasAddressBook && options.isOn('postmen_delivery_enabled');
  return isSwitched || hasAccounts || listed.some(isUsable);
}

function isSwitchedOn(code: string, options: Switches): boolean {
  return services[code].switches.some((option) => options.isOn(option));
}
