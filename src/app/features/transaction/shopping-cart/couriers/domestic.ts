/*
 * Describes delivery by domestic couriers and turns the back-end's answer into rates for the cart.
 * The destination comes from a saved address or from the steps, where each list is loaded by the
 * id picked in the one above; idsOf settles which, and both request and addition rely on it. What
 * request builds goes on to ask, which adds the value and hands the answer to ratesOf. There the
 * client's own rates and the couriers' are merged, filtered and read by readRate, which the
 * international courier uses too.
 */
import { PageType } from '@core/backend/func-page-loader';
import { UiTextTable } from '@core/client/ui-texts';
import { parseJson, toList, toNumber, toText } from '@core/data/json';
import { Id } from '@core/data/records';
import { Courier, Place, Rate, ratesFrom, selectService, Shipment, Step } from './courier';

export interface DeliveryRate {
  rate_id: Id;
  /** The courier's name, and that of its service */
  name?: string;
  rate_name?: string;
  /**
   * May arrive as text or hold no number at all, so it goes through ratesFrom before it counts as
   * a price.
   */
  finalRate: number | string;
  min_day?: number | string;
  max_day?: number | string;
  /** One of the client's own */
  isCustomRate?: boolean;
}

export interface RatesAnswer {
  custom_rates?: { success?: unknown; custom_rates?: DeliveryRate[] };
  shipper?: {
    success?: unknown;
    shipper?: {
      status?: string;
      data?: {
        destinationArea?: string;
        rates?: { logistic?: Partial<Record<'regular' | 'express' | 'trucking', DeliveryRate[]>> };
      };
    };
  };
}

/** Many couriers under one roof, and the client's own rates. */
export const domestic: Courier = {
  steps: [
    step('province', 'shipper-provinces', [
      'Province',
      'ui_texts_shopping_cart',
      'ui_text_delivery_select_province',
    ]),
    step('city', 'shipper-cities', ['City', 'ui_texts_shopping_cart', 'ui_text_delivery_select_city']),
    step('suburb', 'shipper-suburbs', ['Suburb', 'ui_texts_shopping_cart', 'ui_text_delivery_select_suburb']),
    step('area', 'shipper-areas', ['Area', 'ui_texts_shopping_cart', 'ui_text_delivery_select_area']),
  ],
  isByAddress: true,

  request(shipment) {
    const { parcel, vendor_id, company_id, getCourierOption } = shipment;
    const { area, suburb, state, city } = idsOf(shipment);
    // An area is enough for an address or a guest's picks, a state for an address without an area.
    // Until one of them is known there is no request: a province alone, or an address with just a
    // country, gives undefined.
    if (!area && !state) return undefined;
    // The option is a text of parts joined by "|", of which the second and third are used. Without
    // the option, the default yields area "4870" and suburb "507".
    const [, origin_area_id, origin_suburb_id] = (
      getCourierOption('shipper_origin') ?? '10120|4870|507|43|6'
    ).split('|');
    // The state stands in for a missing suburb, so state 4 with city 5 is sent as suburb 4 and
    // city 5. A city that isn't known goes as 0. The weight is divided by 1000: 1234.2 becomes
    // 1.2342.
    return {
      cid: company_id,
      origin_area_id,
      destination_area_id: area,
      origin_suburb_id,
      destination_suburb_id: suburb ?? state,
      origin_city_id: getCourierOption('custom_origin_ca') ?? getCourierOption('custom_origin_kh') ?? 0,
      destination_city_id: city ?? 0,
      wt: parcel.totalWeight / 1000,
      l: parcel.dimensionMax,
      w: parcel.dimensionSecond,
      h: parcel.dimensionMinSum,
      type: 2,
      cod: 0,
      vendor_id,
    };
  },

  async ask({ services }, request, value, shipment) {
    // The value is added here and not in request, so the request itself depends on the place and
    // the parcel alone.
    const answer = await services.get<RatesAnswer>('get_shipper_delivery_rates', { ...request, v: value });
    return ratesOf(answer, shipment);
  },

  words: (shipment) =>
    shipment.destination.state
      ? ['ui_text_delivery_pick_service', 'ui_text_delivery_pick_service']
      : selectService(shipment),
  // The names that go with the order. An address with a state leaves just the state's name;
  // otherwise the four names come from the address if there is one, else from the guest's picks.
  // The fields are left out altogether while no area is known.
  addition(shipment) {
    const { address, picked } = shipment;
    const { area } = idsOf(shipment);
    const places = address ?? picked;
    const meta = shipment.destination.state
      ? { _delivery_state: address?.state?.name }
      : {
          _delivery_province: places['province']?.name,
          _delivery_city: places['city']?.name,
          _delivery_subdistrict: places['suburb']?.name,
          _delivery_area: places['area']?.name,
        };
    const fields = area && {
      delivery_shipper_destination_id: area,
      delivery_shipper_destination_name: places['area']?.name,
    };
    return { meta, ...(fields && { fields }) };
  },
};

function step(key: string, type: PageType, title: UiTextTable[string]): Step {
  return {
    key,
    title,
    // The first step has nothing above it and loads with an empty id; a later one loads what
    // belongs to the place picked before it.
    async load({ pageLoader }, above) {
      const answer = await pageLoader.load<{ shipper?: { data?: { rows?: Place[] } } }>(
        above?.id ?? '',
        type,
      );
      return toList(answer.shipper?.data?.rows);
    },
  };
}

/** Only an address outside Indonesia has a state, and it has a city of the address book's. */
function idsOf({ address, destination, picked }: Shipment) {
  const { area, suburb, state, city } = destination;
  // Without an address the picks decide, and they have neither state nor city: the city picked on
  // the way narrows the list of suburbs but isn't sent as an id.
  if (!address) return { area: picked['area']?.id, suburb: picked['suburb']?.id };
  return { area, suburb, state, city: state && city };
}

/**
 * Counts when the client has stored no selection. The entries must be spelled as courierKey writes
 * them, or the courier's rates drop out.
 */
const usualCouriers = [
  'jne',
  'tiki',
  'pos',
  'wahana',
  'grab',
  'rpx',
  'rex',
  'sicepat',
  'ninja',
  'jnt',
  'popbox',
  'lion_parcel',
  'acommerce',
];

/** The rates that the client offers, its own first. */
export function ratesOf(
  { custom_rates, shipper }: RatesAnswer,
  { isOn, getCourierOption }: Pick<Shipment, 'isOn' | 'getCourierOption'>,
): Rate[] {
  // A stored selection replaces the usual couriers and isn't merged with them: {"fast":true}
  // leaves Fast as the one courier switched on.
  const selection =
    parseJson<Record<string, boolean>>(getCourierOption('shipper_selected_services')) ??
    Object.fromEntries(usualCouriers.map((key) => [key, true]));
  const inner = shipper?.shipper;
  const { regular, express, trucking } = inner?.data?.rates?.logistic ?? {};
  const hasOwn = isOn('custom_delivery_enabled') && custom_rates?.success;
  const hasOthers = isOn('shipper_enabled') && shipper?.success && inner?.status === 'success';
  // The order here is the order of the offer: own rates, then regular, express and trucking. Each
  // half needs its switch and its own success, so one may fail without taking the other along.
  const rates = [
    ...(hasOwn ? toList(custom_rates.custom_rates) : []),
    ...(hasOthers ? [regular, express, trucking].flatMap((rates) => toList(rates)) : []),
  ];
  // The client's own rates pass without a switch, even when they have no name. The others need a
  // key that is exactly true in the selection, so a nameless one drops out.
  return ratesFrom(
    rates.filter(({ name, isCustomRate }) => isCustomRate === true || selection[courierKey(name)] === true),
    ({ finalRate }) => finalRate,
    (rate, price) => readRate(rate, price, inner?.data?.destinationArea),
  );
}

/** The names of the couriers' switches: "J&T" is "jnt", "Lion Parcel" is "lion_parcel". */
function courierKey(name: unknown): string {
  // A text pattern replaces the first space alone, so "Two Word Name" becomes "two_word name", and
  // a stored switch must be spelled that way to match.
  const key = (toText(name) ?? '').toLowerCase().replace(' ', '_');
  return key === 'j&t' ? 'jnt' : key;
}

/**
 * Equal names are written once, so "Fast" with the service "Fast" is just "Fast". Days of 2 and
 * "4" read "2-4 days"; when the upper bound isn't greater, the lower stands alone, so 3 and 3 give
 * "3 days" and two missing bounds "0 days".
 */
export function readRate(rate: DeliveryRate, price: number, area: string | undefined): Rate {
  const [name, rate_name] = [toText(rate.name) ?? '', toText(rate.rate_name) ?? ''];
  const min_day = toNumber(rate.min_day) ?? 0;
  const max_day = toNumber(rate.max_day) ?? 0;
  return {
    label: name === rate_name ? name : `${name} - ${rate_name}`,
    price,
    courier: rate_name,
    method: name,
    rate_id: rate.rate_id,
    min_day,
    max_day,
    time: `${min_day < max_day ? `${min_day}-${max_day}` : min_day} days`,
    facts: { ui_text_delivery_destination_area: area ?? '' },
  };
}
