/*
 * Asks for rates through one of the client's accounts, for a saved address and a kind of residence
 * that the buyer picks. The service's own code is sent as the shipper's id, so one description
 * serves every account. The request carries the parcel and the cart's lines, with weights and
 * sizes kept above zero by atLeastSome. The answer gives either rates or the courier's own words
 * of refusal.
 */
import { toList } from '@core/data/json';
import { toAmount } from '@core/shop/prices';
import { Courier, ratesFrom, Shipment } from './courier';

interface PostmenAnswer {
  success?: unknown;
  message?: string;
  response?: { data?: { rates?: PostmenRate[] } };
}

interface PostmenRate {
  service_name: string;
  total_charge?: { amount?: number | string; currency?: string };
}

/** Any of the client's accounts with a house of couriers. The account is the service. */
export const postmen: Courier = {
  steps: [
    {
      key: 'residential_type',
      title: 'Residential Type',
      isShort: true,
      load: () =>
        Promise.resolve([
          { id: 'residential', name: 'Residential' },
          { id: 'business', name: 'Business' },
        ]),
    },
  ],

  request(shipment) {
    const { service, address, picked, parcel, vendor_id, username } = shipment;
    const ship_to_type = picked['residential_type']?.id;
    // Both the address and the residential type are needed. The parts of the phone number are
    // joined without a separator, and a missing part counts as empty. The items go as JSON in a
    // text.
    return address && ship_to_type
      ? {
          vendor_id,
          shipper_id: service,
          ship_to_contact_name: username,
          ship_to_phone: `${address.phone_code ?? ''}${address.phone_number ?? ''}`,
          ship_to_email: address.email,
          // A guest's address has its street among the texts alone.
          ship_to_street1: address.shipping_address,
          ship_to_postal_code: address.postal,
          ship_to_city: address.state?.name,
          ship_to_country: address.country?.iso3,
          ship_to_type,
          parcel_description: 'Parcel Product',
          parcel_weight: atLeastSome(parcel.totalWeight),
          parcel_width: atLeastSome(parcel.dimensionMax),
          parcel_height: atLeastSome(parcel.dimensionSecond),
          parcel_depth: atLeastSome(parcel.dimensionMinSum),
          item: JSON.stringify(itemsOf(shipment)),
          is_document: 'false',
        }
      : undefined;
  },

  async ask({ services, alerts }, request) {
    const { success, message, response } = await alerts.busy('Loading . . .', () =>
      services.post<PostmenAnswer>('post_postmen_calculate_rate', request),
    );
    // A text in place of a list is the courier's reason for not taking the parcel. Without a
    // reason the list is empty, which reads as no rates.
    if (success !== true) return message ?? [];
    return ratesFrom(
      toList(response?.data?.rates),
      ({ total_charge }) => total_charge?.amount,
      ({ service_name, total_charge }, price) => ({
        label: service_name,
        note: service_name,
        price,
        currency: total_charge?.currency,
      }),
    );
  },

  words: () => ['Rates', 'Select Rates'],
};

function itemsOf({ cart, getCourierOption }: Shipment) {
  // Looks in three places: for origin_country these are the option origin_country, then
  // postmen_item_origin_country_default, then "IDN". An option that is set to an empty text still
  // counts as set, because ?? passes over nothing but null and undefined.
  const setting = (key: string, usual: string) =>
    getCourierOption(key) ?? getCourierOption(`postmen_item_${key}_default`) ?? usual;
  // A quantity loses its fraction, so 2.7 counts as 2. A line without a sku, or with an empty one,
  // gets one from its id: 12 becomes "PRODUCT12".
  return cart.map(({ id, title, qty, price, weight, sku }) => ({
    description: title,
    origin_country: setting('origin_country', 'IDN'),
    quantity: Math.trunc(toAmount(qty)),
    price_amount: toAmount(price),
    price_currency: setting('price_currency', 'IDR'),
    weight: atLeastSome(toAmount(weight)),
    sku: sku || `PRODUCT${id}`,
  }));
}

/** No parcel is without weight or size, whatever the products say. */
function atLeastSome(value: number): number {
  // Zero, a negative number and NaN all become 1, while a small value such as 0.4 stays as it is.
  return value > 0 ? value : 1;
}
