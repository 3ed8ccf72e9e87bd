/*
 * Turns one item of an order into texts ready for display. Hotel and service items return early
 * with their own amounts and facts, and what remains is treated as goods, the only kind for which
 * points and an initial fee are considered. Prices are worded by priceText, so they look the same
 * as on the order's cards.
 */
import { hasAmount, TransactionItem } from '@core/orders/order';
import { priceText, Told } from './order-facts';

/** A line of the order in words. */
export interface OrderLine {
  title: string;
  icon?: string;
  /** How much of it */
  amounts: string[];
  /** What one of it costs, and brings */
  perItem: string[];
  /** What only some kinds of lines have to tell */
  facts: [label: string, value: string][];
  subtotal: string;
  points?: string;
  note?: string;
}

export function orderLine(item: TransactionItem, told: Pick<Told, 'options' | 'texts'>): OrderLine {
  const { options, texts } = told;
  const { product_name, variants, quantity, product_notes, transaction_type } = item;
  const withVariants = variants ? `${product_name} - ${variants}` : product_name;
  const subtotal = priceText(options, item.total);
  const perItem = [`${priceText(options, item.product_price)} ${texts.ui_text_per_item}`];
  const amounts = [`${quantity} ${texts.ui_text_item}`];
  // An empty note becomes undefined, so a template can treat it like a missing one.
  const note = product_notes || undefined;

  if (transaction_type === 'hotel') {
    // Without a stay record the line is still built, with blanks for the guests, nights and dates.
    const stay = item.hotel_room_transaction ?? {};
    return {
      title: withVariants,
      icon: 'bed',
      amounts: [
        `${quantity} ${texts.text_room} | ${stay.no_of_guest ?? ''} ${texts.text_guest}`,
        `${stay.night_of_stay ?? ''} ${texts.text_day_night}`,
      ],
      perItem: [],
      facts: [
        [texts.ui_text_checkin, stay.check_in_date ?? ''],
        [texts.ui_text_checkout, stay.check_out_date ?? ''],
      ],
      subtotal,
      note,
    };
  }
  if (transaction_type === 'service') {
    const facts: OrderLine['facts'] = [[texts.ui_text_booking_time, item.booking_time ?? '']];
    return { title: product_name, icon: 'construct', amounts, perItem, facts, subtotal };
  }

  // Both options have to be on before points are mentioned, whether per item or for the whole
  // line.
  const hasPoints = options.isOn('membership_features_enabled') && options.isOn('product_point_enabled');
  const { text_points_get, text_points_points, ui_text_per_item, ui_text_initial_fee } = texts;
  const points = `${text_points_get} ${item.product_points} ${text_points_points} ${ui_text_per_item}`;
  // A fee of 0 is no amount to hasAmount, so it adds no fact; a fee of 9 does.
  const hasFee = options.isOn('initial_fee_enabled') && hasAmount(item.initial_fee);
  return {
    title: withVariants,
    amounts,
    perItem: [...perItem, ...(hasPoints && hasAmount(item.product_points) ? [points] : [])],
    facts: hasFee ? [[ui_text_initial_fee, priceText(options, item.initial_fee)]] : [],
    subtotal,
    points: hasPoints && hasAmount(item.subtotal_points) ? String(item.subtotal_points) : undefined,
    note,
  };
}
