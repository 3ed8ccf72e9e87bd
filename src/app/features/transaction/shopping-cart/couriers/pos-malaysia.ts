/*
 * Offers a single price for the zone that the buyer picks. The zones and the cost both come as
 * JSON in a text, so parseList reads each before it is used.
 */
import { parseList } from '@core/data/json';
import { Courier, ratesFrom } from './courier';

/** One price for each zone. */
export const posMalaysia: Courier = {
  steps: [
    {
      key: 'zone',
      title: 'Select Zone',
      isShort: true,
      load: async ({ services }) => {
        const { result } = await services.get<{ result?: string }>('get_pos_malaysia_zones');
        return parseList<{ zoneCode: string; description: string }>(result).map(
          ({ zoneCode, description }) => ({ id: zoneCode, name: description }),
        );
      },
    },
  ],
  isForgetful: true,

  request({ picked, parcel }) {
    const zone = picked['zone']?.id;
    // The weight is divided by 1000, so 500 is sent as 0.5. A parcel without weight is sent as 1.
    // Without a zone there is no request.
    return zone ? { weight: parcel.totalWeight > 0 ? parcel.totalWeight / 1000 : 1, zone } : undefined;
  },

  async ask({ services }, request) {
    const { result } = await services.get<{ result?: string }>('get_pos_malaysia_cost', request);
    const name = 'POS Malaysia';
    // Just the first entry counts, whatever else the answer holds, so there is at most one rate
    // and the buyer has nothing to choose.
    return ratesFrom(
      parseList<{ totalAmount?: number | string }>(result).slice(0, 1),
      ({ totalAmount }) => totalAmount,
      (_, price) => ({ label: name, price, courier: name, method: name }),
    );
  },

  choice: 'none',
  priceLine: 'ui_text_delivery_summary',
};
