/*
 * Asks many carriers for quotes on the cart's goods, sent to a saved address by its id. Without an
 * address there is no request, as no step asks for a place. Each quote becomes a rate that carries
 * the whole quote along as JSON for the order.
 */
import { toList, toText } from '@core/data/json';
import { Id } from '@core/data/records';
import { toAmount } from '@core/shop/prices';
import { Courier, ratesFrom } from './courier';

interface Quote {
  carrierName: string;
  serviceName: string;
  carrierId?: Id;
  serviceId?: Id;
  transitDays?: number | null;
  /** In hundredths */
  totalBeforeTaxes?: { amount?: number | string; currency?: string };
}

/** Many carriers' quotes for the same parcel. */
export const shipTime: Courier = {
  steps: [],

  request: ({ address, destination, vendor_id }) =>
    address && { vendor_id, customer_address_id: destination.address },

  async ask({ services }, request, _, { cart, getCourierOption }) {
    // Each line keeps its own fields and repeats three of them under the names that this request
    // uses.
    const items = cart.map((line) => ({
      ...line,
      quantity: line.qty,
      product_price: line.price,
      product_name: line.title,
    }));
    const { availableRates } = await services.postWithTokenInBody<{ availableRates?: Quote[] }>(
      'ship_time_rates',
      { ...request, items: JSON.stringify(items) },
    );
    const quotes = toList(availableRates);
    // No quotes at all is an error and not an empty list, so it goes the way of a failed request.
    if (!quotes.length) throw new Error('No quotes');
    const shopCurrency = getCourierOption('price_currency') ?? '';
    return ratesFrom(
      quotes,
      ({ totalBeforeTaxes }) => totalBeforeTaxes?.amount,
      (quote, hundredths) => {
        const { carrierName, serviceName, totalBeforeTaxes } = quote;
        // An amount of 1250 is a price of 12.5. With a transit of 2 days and a shop currency of
        // "USD", the label ends in "2 working days - USD 12.5".
        const price = hundredths / 100;
        const days = toText(quote.transitDays);
        const time = days && `${days} working day${toAmount(days) > 1 ? 's' : ''}`;
        const note = `${carrierName} - ${serviceName}`;
        // Empty parts are dropped, so a quote without transit days has no gap between its
        // separators.
        const label = [note, time, `${shopCurrency} ${price}`].filter(Boolean).join(' - ');
        // The amount stays in hundredths; the converted price is added beside it as
        // formattedAmount.
        const shown = { ...totalBeforeTaxes, formattedAmount: price };
        return {
          label,
          price,
          time,
          note,
          courier: serviceName,
          method: carrierName,
          currency: totalBeforeTaxes?.currency,
          written: String(price),
          isFirm: true,
          fields: {
            ship_time_detail_rate: JSON.stringify({ ...quote, service: label, totalBeforeTaxes: shown }),
            ship_time_carrier_id: quote.carrierId ?? '-',
            ship_time_service_id: quote.serviceId ?? '-',
          },
        };
      },
    );
  },

  choice: 'search',
};
