/*
 * Offers rides from the sender's point to one that the buyer chooses on a map. The picked point
 * and the origin from originOf make the request; ask sends it and keeps the rides that can be had
 * now. The chosen point's coordinates then go with the order through addition. The origin is read
 * from the courier options each time, so nothing is stored here.
 */
import { parseJson, toList } from '@core/data/json';
import { Courier, ratesFrom, Shipment } from './courier';

interface Ride {
  shipment_method: string;
  shipment_method_description?: string;
  serviceable?: unknown;
  active?: unknown;
  price?: { total_price?: number | string };
}

/** A rider on a motorbike, from point to point. */
export const goSend: Courier = {
  steps: [
    {
      key: 'point',
      title: ['Choose Destination', 'ui_texts_shopping_cart', 'button_choose_destination'],
      withoutMap: {
        header: 'GO-SEND Service',
        message: 'GO-SEND service is currently unavailable, please select another delivery service',
      },
    },
  ],
  origin: (shipment) => originOf(shipment).city,
  needsPrice: true,

  request(shipment) {
    const point = shipment.picked['point']?.point;
    const { lat, lng } = originOf(shipment);
    // Without a picked point this is undefined, and there is nothing to ask. The origin isn't
    // checked here.
    return (
      point && { origin_lat: lat, origin_lng: lng, destination_lat: point.lat, destination_lng: point.lng }
    );
  },

  async ask({ services }, request, _, { getCourierOption }) {
    // The rides may come as a list or as a record keyed by name; Object.values reads both alike,
    // and null counts as no rides.
    const { content } = await services.get<{ content?: Ride[] | Record<string, Ride> | null }>(
      'get_gosend_estimated_cost',
      request,
    );
    const currency = getCourierOption('price_currency') ?? '';
    // Both flags must be exactly true, so a ride that lacks one is left out. The label shows the
    // total as it was received, while price is the number read from it. The method loses its
    // whitespace: "Same Day" becomes "SameDay".
    return ratesFrom(
      toList(Object.values(content ?? {})).filter(
        (ride) => ride.serviceable === true && ride.active === true,
      ),
      ({ price }) => price?.total_price,
      ({ shipment_method, shipment_method_description, price: received }, price) => ({
        label: `${shipment_method} - ${currency} ${received?.total_price}`,
        note: `(${shipment_method_description ?? ''})`,
        price,
        courier: 'GO-SEND',
        method: shipment_method.replace(/\s+/g, ''),
      }),
    );
  },
  withoutRates: {
    header: 'GO-SEND Warning',
    message:
      'Layanan GO-SEND belum tersedia di wilayah Anda, silahkan mengganti destinasi perjalanan atau gunakan delivery service lainnya',
  },

  choice: 'radios',
  priceLine: 'none',
  addition({ picked }) {
    const point = picked['point']?.point;
    return { fields: point && { delivery_gosend_lat: point.lat, delivery_gosend_lng: point.lng } };
  },
};

/** What the sender's record leaves empty, the plain options say. */
function originOf({ getCourierOption }: Shipment) {
  // A missing record counts as an empty one. The fallbacks use ||, so an empty text in the record
  // also gives way to the plain option, and each of the three values falls back by itself.
  const sender = parseJson<Record<string, string>>(getCourierOption('data_sender_gosend')) ?? {};
  return {
    lat: sender['map_latitude'] || getCourierOption('gosend_origin_lat'),
    lng: sender['map_longtitude'] || getCourierOption('gosend_origin_lng'),
    city: sender['display_city'] || (getCourierOption('gosend_display_city') ?? ''),
  };
}
