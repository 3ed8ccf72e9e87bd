/*
 * Offers the services of several couriers through one back-end, which is told the courier by the
 * service's code. The buyer picks a province and then a city, whose list is loaded by the
 * province's id. The city's id and the weight make the request, and the first courier in the
 * answer supplies the rates. All three lists come through the same load, which takes them out of
 * their common wrapping.
 */
import { toList } from '@core/data/json';
import { Courier, Place, ratesFrom, Sources } from './courier';

interface Results<T> {
  rajaongkir?: { results?: T[] };
}

interface City {
  city_id: string;
  city_name: string;
  /** "Kota" for a town, "Kabupaten" for the regency around it */
  type?: string;
}

interface CourierCosts {
  name?: string;
  costs?: { service: string; description: string; cost?: { value?: number | string }[] }[];
}

/** The couriers of one house, each under its own code. They know provinces and cities by ids of their own. */
export const rajaOngkir: Courier = {
  steps: [
    {
      key: 'rajaongkir_province',
      title: ['Province', 'ui_texts_shopping_cart', 'ui_text_delivery_select_province'],
      load: async (sources) => {
        const provinces = await load<{ province_id: string; province: string }>(
          sources,
          'get_rajaongkir_provinces',
        );
        return provinces.map(({ province_id, province }) => ({ id: province_id, name: province }));
      },
    },
    {
      key: 'rajaongkir_city',
      title: ['City', 'ui_texts_shopping_cart', 'ui_text_delivery_select_city'],
      load: async (sources, above) => {
        // The id of the province picked above narrows the list. The cities pass through toPlaces
        // so that namesakes can be told apart.
        return toPlaces(await load<City>(sources, 'get_rajaongkir_cities', { id: above?.id }));
      },
    },
  ],
  isForgetful: true,

  request({ service, picked, parcel, getCourierOption }) {
    const city_id = picked['rajaongkir_city']?.id;
    // The sender's city falls back to "152" when the option isn't set. The weight is at least 100:
    // a parcel of 40 is sent as 100, one of 1234.2 as it is.
    return city_id
      ? {
          city_id,
          sender_city_id: getCourierOption('rajaongkir_sender_city_id') ?? '152',
          weight: Math.max(100, parcel.totalWeight),
          service,
        }
      : undefined;
  },

  async ask(sources, request) {
    const [first] = await load<CourierCosts>(sources, 'get_rajaongkir_cost', request);
    // A service may list several costs, of which the first gives the price. An empty answer leaves
    // first undefined, but then there are no costs either, so first.name isn't reached.
    return ratesFrom(
      toList(first?.costs),
      ({ cost }) => cost?.[0]?.value,
      ({ service, description }, price) => ({
        label: `${service} - ${description}`,
        price,
        courier: first.name,
        method: service,
      }),
    );
  },

  priceLine: 'text_rajaongkir_total_ongkir',
  // The order gets the city's plain name. The name with the type in brackets is for the list
  // alone, so ordered goes first where there is one.
  addition: ({ picked }) => ({
    meta: {
      _delivery_province: picked['rajaongkir_province']?.name,
      _delivery_city: picked['rajaongkir_city']?.ordered ?? picked['rajaongkir_city']?.name,
    },
  }),
};

/** A town and its regency may share a name, and have prices of their own. */
function toPlaces(cities: City[]): Place[] {
  return cities.map(({ city_id: id, city_name: name, type }) => {
    // Two entries named "Bogor" with ids of their own become "Bogor (Kota)" and "Bogor
    // (Kabupaten)", both with "Bogor" as the ordered name. An entry isn't its own namesake, as the
    // ids must differ, and one without a type keeps its bare name.
    const isShared = cities.some((other) => other.city_id !== id && other.city_name === name);
    return isShared && type ? { id, name: `${name} (${type})`, ordered: name } : { id, name };
  });
}

async function load<T>(
  { services }: Sources,
  list: 'get_rajaongkir_provinces' | 'get_rajaongkir_cities' | 'get_rajaongkir_cost',
  params: Record<string, unknown> = {},
): Promise<T[]> {
  const { rajaongkir } = await services.get<Results<T>>(list, params);
  // Missing results are read as an empty list, so the callers can map over them without a check.
  return toList(rajaongkir?.results);
}
