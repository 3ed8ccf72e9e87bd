/*
 * Asks the post for its fees by the postal code of the saved address and makes a rate of each.
 * There are no steps, so without an address there is no request. Each rate carries the question,
 * the whole answer and its own fee entry as fields.
 */
import { toList } from '@core/data/json';
import { Courier, ratesFrom, selectService } from './courier';

interface FeeAnswer {
  result?: string;
  response?: { response?: { data?: Fee[] } };
}

interface Fee {
  serviceCode: string;
  serviceName: string;
  totalFee?: number | string;
  estimation?: number | string;
}

/** The post's own service, which wants its question and its answer back with the order. */
export const posIndonesia: Courier = {
  steps: [],

  // The weight goes as the parcel states it, not divided by 1000 as for the domestic couriers.
  request: ({ address, parcel, company_id, vendor_id }) =>
    address && {
      company_id,
      receiver_zip_code: address.postal,
      weight: parcel.totalWeight,
      length: parcel.dimensionMax,
      width: parcel.dimensionSecond,
      height: parcel.dimensionMinSum,
      vendor_id,
    },
  isTaxed: true,

  async ask({ services }, request, value) {
    // Kept in a variable because it is used twice: it is sent now, and it goes into the fields of
    // each rate exactly as it was sent.
    const body = { ...request, valuegoods: value };
    const { result, response } = await services.post<FeeAnswer>('pos_indonesia_get_rates', body);
    // A refusal is an error, which differs from a success without fees: that one gives an empty
    // list.
    if (result !== 'success') throw new Error('No rates');
    const { weight, length, width, height } = request;
    return ratesFrom(
      toList(response?.response?.data),
      ({ totalFee }) => totalFee,
      (fee, price) => ({
        label: fee.serviceName,
        price,
        courier: fee.serviceName,
        method: fee.serviceCode,
        time: String(fee.estimation ?? ''),
        isFirm: true,
        fields: {
          pos_indonesia_request_get_fee: body,
          pos_indonesia_response_get_fee: response,
          pos_indonesia_delivery_data: fee,
          pos_indonesia_dimensions: { weight, length, width, height },
        },
      }),
    );
  },

  words: selectService,
};
