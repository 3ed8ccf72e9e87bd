/*
 * Defines what is asked of a person and translates the answers into the names a reservation uses.
 * The contact's entries lie directly in the party, and the participants follow as a list with
 * different keys. ticketLine() then wraps a party into a cart line with one ticket per
 * participant.
 */
import { Id } from '@core/data/records';
import { Field } from '@core/forms/field';
import { PhoneNumberValue } from '@core/forms/field-values';
import { PhoneCode } from '@core/forms/phone-codes';
import { CartItem, ReservationCartData } from '@core/shop/cart-item';
import { ReservationProduct } from '../rsvp';

/** What is asked of the contact, and of everybody who comes along. */
export function personFields(texts: Record<`ui_item_label_${'name' | 'email' | 'phone'}`, string>): Field[] {
  const required = 'yes';
  // The dialling code is a field of its own, without a label and not required, but toParty() reads
  // it from within the phone answer.
  return [
    { field_key: 'name', field_name: texts.ui_item_label_name, type: 'text', required },
    { field_key: 'email', field_name: texts.ui_item_label_email, type: 'email', required },
    { field_key: 'phone', field_name: texts.ui_item_label_phone, type: 'phone_number', required },
    { field_key: 'phone_code', field_name: '', type: 'phone_code' },
  ];
}

/** The answers to these. The dialling code is the name of its entry in the list. */
export interface PersonAnswers {
  name: string;
  email: string;
  phone: PhoneNumberValue;
}

/**
 * The ticket's id is left out because free places have none. ticketLine() adds it.
 */
export type Party = Omit<ReservationCartData, 'reservation_product_id'>;

/** The contact and those who come, as a reservation names them. */
export function toParty(
  contact: PersonAnswers,
  participants: PersonAnswers[],
  findCode: (name: string) => PhoneCode | undefined,
): Party {
  // The whole entry of the dialling code is passed on, not its name. A name that isn't found
  // becomes an empty text.
  return {
    name: contact.name,
    email: contact.email,
    phone_number: contact.phone.phone_number,
    phone_code: findCode(contact.phone.phone_code) ?? '',
    persons: participants.map(({ name, email, phone }) => ({
      fullname: name,
      email,
      nohandphone: phone.phone_number,
      phonecode: findCode(phone.phone_code) ?? '',
    })),
  };
}

/** A ticket for each of the party. */
export function ticketLine(
  eventId: Id,
  { id, name, price, image }: ReservationProduct,
  party: Party,
  deliverable: string,
): CartItem {
  const reservation_product_id = String(id);
  // The contact doesn't count unless listed among the persons.
  const count = party.persons.length;
  // Event 3251 and ticket 71 give the id '3251_71', so tickets to different events stay separate
  // lines. For two persons both qty and stock are 2. A price is passed on as it came, even as
  // text, and becomes 0 only when null or undefined.
  return {
    id: `${eventId}_${reservation_product_id}`,
    title: name,
    qty: count,
    sku: '',
    width: 1,
    height: 1,
    length: 1,
    weight: 1,
    volume: 1,
    price: price ?? 0,
    stock: count,
    origin_country: '',
    product_currency: '',
    image: image ?? '',
    variant: [],
    completeVariants: {},
    is_reservation_product: 'YES',
    reservation_product_id,
    data_reservation: { reservation_product_id, ...party },
    quantityVisible: 'NO',
    visible_vendor: 'NO',
    deliverable,
    free_delivery: 'NO',
    vendor: { vendor_list_id: '', name: '', image: '' },
  };
}
