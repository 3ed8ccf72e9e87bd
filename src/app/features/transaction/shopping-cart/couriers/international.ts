/*
 * Offers rates for a parcel to another country, which is either that of the saved address or the
 * one picked in the single step. The list of countries serves twice: as the choices of that step,
 * and in ask to find the name and courier's id of an address's country. The rates themselves are
 * read by the domestic courier's readRate.
 */
import { PageType } from '@core/backend/func-page-loader';
import { toList } from '@core/data/json';
import { Courier, Place, ratesFrom, Shipment, Sources } from './courier';
import { DeliveryRate, readRate } from './domestic';

interface IntlAnswer {
  shipper?: { data?: { rates?: { logistic?: { international?: DeliveryRate[] } } } };
}

/** The way abroad, to a country. */
export const international: Courier = {
  steps: [
    {
      key: 'country',
      title: ['Country', 'ui_texts_shopping_cart', 'ui_text_delivery_select_country'],
      load: loadCountries,
    },
  ],
  isByAddress: true,

  request({ address, destination, picked, parcel, getCourierOption }) {
    const destination_id = address ? destination.country : picked['country']?.id;
    // The three sizes and the weight, divided by 1000, come from the parcel. No country means no
    // request.
    return destination_id
      ? {
          area_id: getCourierOption('shipper_intl_origin') ?? '',
          destination_id,
          weight: parcel.totalWeight / 1000,
          dimension_max: parcel.dimensionMax,
          dimension_sc: parcel.dimensionSecond,
          dimension_min_sum: parcel.dimensionMinSum,
          type: '2',
        }
      : undefined;
  },

  async ask(sources, request, value, shipment) {
    // Neither answer needs the other, so both are fetched at once. If either fails, the whole
    // question fails, even when the rates have come.
    const [{ shipper }, country] = await Promise.all([
      sources.services.get<IntlAnswer>('get_shipper_intl_delivery_rates', {
        ...request,
        price_before_tax: value,
      }),
      countryOf(sources, shipment),
    ]);
    // Stays undefined when the address's country isn't on the list. The rates are offered all the
    // same, with an empty destination area and no fields.
    const fields = country && {
      delivery_shipper_destination_id: country.country_id,
      delivery_shipper_destination_name: country.name,
    };
    // Prices are rounded up to whole units, so 12.1 is offered as 13. Every rate carries the same
    // destination fields.
    return ratesFrom(
      toList(shipper?.data?.rates?.logistic?.international),
      ({ finalRate }) => finalRate,
      (rate, price) => ({ ...readRate(rate, Math.ceil(price), country?.name), fields }),
    );
  },
  withoutRates: 'nothing',
};

async function loadCountries({ pageLoader }: Sources): Promise<Place[]> {
  const type: PageType = 'shipper-countries';
  const { shipper } = await pageLoader.load<{
    shipper?: { data?: { rows?: { id: number; country_id: number; country_name: string }[] } };
  }>('', type);
  // Keeps country_id beside the entry's own id, because the order's fields and the search by
  // address both need it.
  return toList(shipper?.data?.rows).map(({ id, country_id, country_name }) => ({
    id,
    country_id,
    name: country_name,
  }));
}

/** An address names its country by the courier's id, not by that of the list's entry. */
async function countryOf(sources: Sources, { address, destination, picked }: Shipment) {
  // A guest's pick came from the same list and already has its country_id, so the list isn't
  // loaded again.
  if (!address) return picked['country'];
  const countries = await loadCountries(sources);
  // Compared as texts, since one side may be a number and the other a text: 62 and "62" are the
  // same country.
  return countries.find(({ country_id }) => String(country_id) === String(destination.country));
}
