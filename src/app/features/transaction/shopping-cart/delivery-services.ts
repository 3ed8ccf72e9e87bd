import { UiTextTable } from '@core/client/ui-texts';
import { CartKinds } from '@core/shop/line-kinds';
import { Switches } from '@core/shop/product';
import { canadaPost } from './couriers/canada-post';
import { Courier } from './couriers/courier';
import { domestic } from './couriers/domestic';
import { goSend } from './couriers/go-send';
import { international } from './couriers/international';
import { posIndonesia } from './couriers/pos-indonesia';
import { posMalaysia } from './couriers/pos-malaysia';
import { postmen } from './couriers/postmen';
import { rajaOngkir } from './couriers/raja-ongkir';
import { shipTime } from './couriers/ship-time';

/** A way for the goods to travel: all that sets it apart from the others. */
interface DeliveryService {
  /** A name that is the same in every language has no place among the texts. */
  name: UiTextTable[string] | string;
  /** The options that switch it on: each of them does. */
  switches: string[];
  /** An option without which it isn't listed. */
  needs?: string;
  /** Whether the client also says which of those that its option switches on there are. */
  isSelectable?: true;
  isByAddress?: true;

  /** Who names the price. Left out, nobody does: the buyer comes for the goods, or they don't travel. */
  courier?: Courier;
  /** Whether the checkout never begins with it, as it does with the first of the list that is on. */
  isNeverFirst?: true;
  /** The service that the checkout begins with in its place when both are on. */
  yieldsTo?: string;
  /** Whether Checkout is open to who hasn't chosen yet how the goods travel. */
  isOptional?: true;
  /** Whether the cart says nothing of what the goods weigh. */
  isWeightless?: true;
}

const ofRajaOngkir: Omit<DeliveryService, 'name'> = {
  switches: ['rajaongkir_enabled'],
  isSelectable: true,
  courier: rajaOngkir,
};

/** In the order of the list. */
const services: Record<string, DeliveryService> = {
  no_service: {
    name: ['No Delivery Service', 'ui_texts_shopping_cart', 'ui_text_delivery_no_service'],
    switches: ['no_delivery_enabled'],
  },
  domestic: {
    name: ['Domestic', 'ui_texts_transactions', 'ui_text_delivery_domestic'],
    switches: ['shipper_enabled', 'custom_delivery_enabled'],
    courier: domestic,
  },
  international: {
    name: ['International', 'ui_texts_transactions', 'ui_text_delivery_international'],
    switches: ['shipper_intl_enabled'],
    needs: 'shipper_enabled',
    courier: international,
  },
  jne: { name: 'JNE', ...ofRajaOngkir },
  pos: { name: 'POS Indonesia', ...ofRajaOngkir },
  tiki: { name: 'TIKI', ...ofRajaOngkir },
  gosend: { name: 'GO-SEND', switches: ['go_send_enabled'], courier: goSend },
  pos_malaysia: { name: 'POS Malaysia', switches: ['pos_malaysia_enabled'], courier: posMalaysia },
  pickup: {
    name: ['Pick Up', 'ui_texts_shopping_cart', 'ui_text_delivery_pick_up'],
    switches: ['pick_up_delivery_enabled'],
    yieldsTo: 'ship_time',
  },
  ship_time: {
    name: ['Delivery Estimation', 'ui_texts_transactions', 'ui_text_delivery_shiptime'],
    switches: ['ship_time_enabled'],
    isByAddress: true,
    courier: shipTime,
    isOptional: true,
  },
  canada_post: {
    name: ['Canada Post', 'ui_texts_transactions', 'ui_text_canada_post'],
    switches: ['canada_post_enabled'],
    isByAddress: true,
    courier: canadaPost,
    isOptional: true,
    isWeightless: true,
  },
  pos_indonesia: {
    name: 'POS Indonesia',
    switches: ['pos_indonesia_enabled'],
    needs: 'address_list_enabled',
    isByAddress: true,
    courier: posIndonesia,
    isNeverFirst: true,
    isOptional: true,
  },
};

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
    const { needs, isSelectable } = services[code];
    return (
      isSwitchedOn(code, options) && (!needs || options.isOn(needs)) && (!isSelectable || selection[code])
    );
  });
}

/** The service that the checkout begins with. */
export function firstService(options: Switches, selection: SelectedServices): string {
  const codes = Object.keys(services).filter((code) => isSwitchedOn(code, options));
  const first = codes.find((code) => {
    const { isNeverFirst, yieldsTo = '' } = services[code];
    return !isNeverFirst && !codes.includes(yieldsTo);
  });
  if (!first || !services[first].isSelectable) return first ?? '';
  return codes.find((code) => services[code].isSelectable && selection[code]) ?? '';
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

/** Nothing for a service that nobody carries out, such as the buyer's own way to a branch. */
export function courierOf(code: string): Courier | undefined {
  if (isAccount(code)) return postmen;
  return isKnownService(code) ? services[code].courier : undefined;
}

/** What the couriers' questions are called, by the steps' keys. */
export const stepTitles: UiTextTable = Object.fromEntries(
  Object.values(services)
    .flatMap(({ courier }) => courier?.steps ?? [])
    .flatMap(({ key, title }) => (typeof title === 'string' ? [] : [[key, title]])),
);

/** Whether an order waits until the buyer has chosen how the goods travel. */
export function isChoiceNeeded(options: Switches): boolean {
  return hasCourier(options, ({ isOptional }) => !isOptional);
}

/** Whether couriers go by what the goods weigh. */
export function isWeightShown(options: Switches): boolean {
  return hasCourier(options, ({ isWeightless }) => !isWeightless);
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

function hasCourier(options: Switches, isMeant: (service: DeliveryService) => boolean): boolean {
  return Object.entries(services).some(
    ([code, service]) => service.courier && isMeant(service) && isSwitchedOn(code, options),
  );
}

function isSwitchedOn(code: string, options: Switches): boolean {
  return services[code].switches.some((option) => options.isOn(option));
}
