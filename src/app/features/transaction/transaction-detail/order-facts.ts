/*
 * Puts an order into words, as cards with a title and rows of labels and values. Each builder
 * takes the same Told bundle, reads columns and metas of the order, checks the options that switch
 * a feature on, and returns undefined when its card doesn't apply; the detail card alone is always
 * returned. Amounts mostly go through priceText, which the order's lines use as well. Nothing is
 * stored or changed, so the builders can be called in any order and as often as needed.
 */
import { formatNumber } from '@core/data/format-number';
import { parseJson, parseList, toText } from '@core/data/json';
import { getMetaArray } from '@core/data/meta';
import { CustomFormField } from '@core/forms/field';
import { readPhone, showAnswer } from '@core/forms/field-values';
import { hasAmount, orderMeta, readAmount, TransactionDetail } from '@core/orders/order';
import { onDelivery, paymentName, PaymentNames } from '@core/shop/payment-services';
import type { FactRow } from '@ui/orders/fact-rows';
import { OrderTexts } from './order-texts';

/** What a card says: its title, and rows of facts. */
export interface FactCard {
  title: string;
  rows: FactRow[];
  /** Long labels beside short values */
  hasLongLabels?: boolean;
}

/** The client's options, as far as an order's page reads them. */
export interface OrderOptions {
  isOn(key: string): boolean;
  getOption(key: string): string | undefined;
  getList<T>(key: string): T[];
}

/** An order with what it takes to put it into words. */
export interface Told {
  order: TransactionDetail;
  options: OrderOptions;
  texts: OrderTexts;
  /** What the ways to pay are called */
  names: PaymentNames;
}

/**
 * A missing value leaves an empty text beside its label, whereas orDash puts a dash for a missing
 * or an empty one.
 */
const row = (label: string, value: unknown): FactRow => ({ label, value: toText(value) ?? '' });
const orDash = (label: string, value: unknown): FactRow => ({ label, value: toText(value) || '-' });

/** An amount with the currency; the currency alone for what is no amount. */
export function priceText(options: OrderOptions, value: unknown, least = -Infinity): string {
  // A value that can't be read as an amount is undefined here, which keeps it apart from a real 0.
  // With a least of 0, the value 0 passes and -1 leaves the currency alone.
  const amount = readAmount(value);
  const text = amount === undefined || amount < least ? '' : formatNumber(amount);
  return `${options.getOption('price_currency') ?? ''} ${text}`.trim();
}

/** What the sum is made of, apart from the goods. */
export function amountCards(told: Told): FactCard[] {
  // The order in this list is the order of the cards on the page.
  return [groupDiscount(told), promoCode(told), taxes(told), tip(told)].filter((card) => card !== undefined);
}

function groupDiscount({ order: { trans_master }, options, texts }: Told): FactCard | undefined {
  const { membership_group_discount_nominal: nominal, membership_group_discount_value: value } = trans_master;
  // A percentage without its amount, or the reverse, gives no card.
  if (!hasAmount(nominal) || !hasAmount(value)) return undefined;
  return {
    title: texts.ui_text_membership_group_discount,
    rows: [
      row(texts.text_discount_value, `${value} %`),
      row(texts.text_discount_nominal, priceText(options, nominal)),
    ],
    hasLongLabels: true,
  };
}

function promoCode({ order, options, texts }: Told): FactCard | undefined {
  // Written as a negated comparison so that NaN is turned away too: a voucher such as 'abc' fails
  // the test, as do '0' and an empty text.
  if (!(Number(orderMeta(order, 'voucher')) >= 1)) return undefined;
  return {
    title: texts.text_promo_code,
    rows: [
      row(texts.text_code, orderMeta(order, 'voucher_code')),
      row(texts.text_discount, priceText(options, orderMeta(order, 'voucher_price'), 0)),
    ],
  };
}

function taxes({ order, options, texts }: Told): FactCard | undefined {
  const lines = parseList<{ label: string; value: unknown }>(order.taxes_data);
  // Data that can't be parsed counts as no lines, so the card is left out even when the tax option
  // is on.
  if (!options.isOn('tax_enabled') || !lines.length) return undefined;
  return {
    title: texts.text_tax,
    rows: lines.map(({ label, value }) => row(label, priceText(options, value))),
  };
}

/** A tip is stored the way it was typed and formatted at the checkout, and shown like that. */
function tip({ order, options, texts }: Told): FactCard | undefined {
  const stored = orderMeta(order, 'tip');
  // The commas are removed for the test alone: '12,500.00' is compared as 12500, and the row still
  // shows it with its comma. Number would give NaN with the comma in place.
  if (!options.isOn('tip_enabled') || !(Number(stored.replaceAll(',', '')) > 0)) return undefined;
  const value = `${options.getOption('price_currency') ?? ''} ${stored}`.trim();
  return { title: texts.ui_text_tip, rows: [row(texts.ui_text_tip, value)] };
}

/** The order itself, with what the buyer has answered at the checkout. */
export function detailCard({ order, options, texts, names }: Told): FactCard {
  const { trans_master } = order;
  const reason = orderMeta(order, 'reason_cancel_transaction');
  const { membership_group_point, total_points } = trans_master;
  const isMember = options.isOn('membership_features_enabled');
  // Only a total that reads as 0 hides the group's points. A missing or unreadable total is
  // undefined, which is not 0, and lets them through.
  const hasGroupPoints = isMember && hasAmount(membership_group_point) && readAmount(total_points) !== 0;
  // The total has a condition of its own, so either row can appear without the other.
  const hasPoints = isMember && options.isOn('product_point_enabled') && hasAmount(total_points);
  const loyaltyApp = options.getOption('loyalty_app_integration_apps_loyalty');
  return {
    title: texts.subtitle_text_transaction_detail,
    rows: [
      row(texts.subtitle_text_payment, paymentName(trans_master.payment_type, names, loyaltyApp)),
      row(texts.ui_text_transaction_code, trans_master.order_id),
      row(texts.ui_text_date, trans_master.date_created),
      row(texts.ui_text_status, trans_master.trans_status_desc),
      ...(reason && trans_master.trans_status === 'Cancelled' ? [row(texts.ui_text_reason, reason)] : []),
      ...(hasGroupPoints ? [row(texts.ui_text_membership_group_points, membership_group_point)] : []),
      ...(hasPoints ? [row('Total Points', total_points)] : []),
      orDash(texts.ui_text_comments, trans_master.comments),
      orDash(texts.ui_text_admin_notes, trans_master.admin_notes),
      orDash(texts.text_resi_number, trans_master.resi_number),
      ...answers(order, options),
    ],
  };
}

/**
 * The rows follow the order of the configured fields, not that in which the answers were stored.
 */
function answers({ trans_meta }: TransactionDetail, options: OrderOptions): FactRow[] {
  const fields = options.getList<CustomFormField>('custom_transaction_fields');
  return fields.flatMap(({ field_key, field_name, type }) => {
    const [entry] = getMetaArray(trans_meta, field_key);
    // No entry means that the question was never answered or asked, and gives no row. An entry
    // with an empty value gets a dash below.
    if (!entry) return [];
    const value = showAnswer(type, entry.value);
    // The type goes along with a real answer only; a dash is plain text whatever the field was.
    return [value ? { label: field_name, value, type } : { label: field_name, value: '-' }];
  });
}

/** On whose behalf the goods were sent. */
export function dropshipperCard({ order, texts }: Told): FactCard | undefined {
  if (orderMeta(order, 'is_dropshipper') !== 'YES') return undefined;
  const info = parseJson<{ name?: string; phone?: unknown }>(orderMeta(order, 'dropshipper_info'));
  const { phone_code, phone_number } = readPhone(info?.phone ?? '');
  // Both parts are joined as text. When both are empty the result is empty as well, and the &&
  // below then keeps a lone plus sign from being shown.
  const phone = phone_code + phone_number;
  const rows = [
    row(texts.ui_text_dropshipper_name, info?.name),
    row(texts.ui_text_dropshipper_phone_number, phone && `+${phone}`),
  ];
  // Unreadable details leave the title with no rows, so the page still tells that a dropshipper
  // was involved.
  return { title: texts.subtitle_text_dropshipper_info, rows: info ? rows : [] };
}

/**
 * Either meta is enough; the card puts a dash for the other.
 */
export function isPickup(order: TransactionDetail): boolean {
  return Boolean(
    orderMeta(order, 'pick_up_delivery_branch_name') || orderMeta(order, 'pick_up_delivery_address'),
  );
}

/** How the goods travel, or where they wait. */
export function deliveryCard({ order, options, texts }: Told): FactCard | undefined {
  const title = texts.subtitle_text_delivery_status;
  // Comes before the delivery options are looked at, so a pickup is shown even when shipping is
  // switched off.
  if (isPickup(order)) {
    return {
      title,
      rows: [
        row(texts.ui_text_service, texts.ui_text_delivery_pick_up),
        orDash(texts.ui_text_branch_name, orderMeta(order, 'pick_up_delivery_branch_name')),
        orDash(texts.ui_text_address, orderMeta(order, 'pick_up_delivery_address')),
      ],
    };
  }
  const { delivery_data: delivery, trans_master } = order;
  const isCarried = options.isOn('shipper_enabled') || options.isOn('custom_delivery_enabled');
  const isContributed = orderMeta(order, 'wishlist') === '1';
  // One reason is enough to leave the card out: no delivery record, neither way of delivery
  // switched on, a wishlist order, or payment on delivery.
  if (!delivery || !isCarried || isContributed || trans_master.payment_type === onDelivery) return undefined;

  const { delivery_price, min_day, max_day } = delivery;
  // The days become text before the Set compares them, so 3 and '3' merge into '3', while 2 and
  // '4' give '2 - 4'. Missing days are filtered out and leave no dangling dash.
  const days = [...new Set([min_day, max_day].map(toText).filter(Boolean))].join(' - ');
  return {
    title,
    rows: [
      row(texts.ui_text_carrier, delivery.delivery_courier),
      row(texts.ui_text_service, delivery.delivery_method),
      row(texts.ui_text_price, hasAmount(delivery_price) ? priceText(options, delivery_price) : '-'),
      ...(delivery.order_id && days ? [row('Delivery Time', `${days} days`)] : []),
      row(texts.ui_text_status, delivery.status),
    ],
  };
}
