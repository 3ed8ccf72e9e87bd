import { toList } from '@core/data/json';
import { Courier, ratesFrom, selectService } from './courier';

interface PostRate {
  'service-code': string;
  'service-name': string;
  'price-details'?: { due?: number | string };
  'service-standard'?: { 'expected-delivery-date'?: string; 'expected-transit-time'?: number | string };
}

export const canadaPost: Courier = {
  steps: [],

  request: ({ address, parcel }) =>
    address && { weight: parcel.totalWeight / 1000, postal_code: address.postal },

  async ask({ services }, request) {
    const { result, data } = await services.post<{ result?: string; data?: PostRate[] }>(
      'canada_post_get_rates',
      request,
    );
    if (result !== 'success') throw new Error('No rates');
    return ratesFrom(
      toList(data),
      (rate) => rate['price-details']?.due,
      (rate, price) => {
        const standard = rate['service-standard'];
        const date = standard?.['expected-delivery-date'] ?? '-';
        const days = String(standard?.['expected-transit-time'] ?? '-');
        const name = rate['service-name'];
        return {
          label: name,
          note: name,
          price,
          courier: name,
          method: rate['service-code'],
          written: String(rate['price-details']?.due),
          isFirm: true,
          facts: { ui_text_expected_delivery_date: date, ui_text_expected_transit_time: days },
          fields: { expected_delivery_date: date, expected_transit_time: days },
        };
      },
    );
  },

  words: selectService,
};
