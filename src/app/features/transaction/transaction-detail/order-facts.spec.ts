/*
 * Checks the wording of an order's cards and lines against small made-up orders. The helper told
 * builds an order with its options and texts, the card functions turn it into rows, and read
 * flattens those rows into a plain object keyed by label. Expectations can therefore be written
 * with the default English labels. Many cases sit on an edge where a row or a whole card has to
 * disappear.
 */
import { TransactionDetail, TransactionItem } from '@core/orders/order';
import { amountCards, deliveryCard, detailCard, dropshipperCard, priceText, Told } from './order-facts';
import { orderLine } from './order-lines';
import { orderTexts, OrderTexts } from './order-texts';

/**
 * Each entry of the table is a pair that begins with the default text, and only that text is kept.
 */
const texts = Object.fromEntries(
  Object.entries(orderTexts).map(([field, [text]]) => [field, text]),
) as OrderTexts;

/**
 * Builds the input of the card functions. The metas become the key and value list in which orders
 * keep them, and the second argument adds options and overrides fields of the order.
 */
function told(
  metas: Record<string, string>,
  {
    options = {},
    ...more
  }: Partial<Omit<TransactionDetail, 'trans_master'>> & {
    options?: Record<string, unknown>;
    trans_master?: Partial<TransactionDetail['trans_master']>;
  } = {},
): Told {
  // The currency is set for every case, and a case can replace it through its options.
  const all: Record<string, unknown> = { price_currency: 'Rp.', ...options };
  const trans_master = {
    id: 7,
    order_id: 'A-7',
    trans_status: 'Pending',
    payment_type: 'manual',
    ...more.trans_master,
  };
  return {
    order: {
      ...more,
      trans_master,
      trans_meta: Object.entries(metas).map(([key, value]) => ({ key, value })),
    },
    options: {
      // Only the exact text 'YES' switches an option on, so an option that is left out is off.
      isOn: (key) => all[key] === 'YES',
      getOption: (key) => all[key] as string | undefined,
      getList: <T>(key: string) => (all[key] ?? []) as T[],
    },
    texts,
    names: {},
  };
}

type Rows = Record<string, string>;
/**
 * Rows with the same label would merge here and the last would win, so this suits cards whose
 * labels differ. A missing card stays undefined.
 */
const read = (card?: { rows: { label: string; value: string }[] }): Rows | undefined =>
  card && Object.fromEntries(card.rows.map(({ label, value }) => [label, value]));

// With a least amount of 0, zero itself is still printed and -1 is not. A text with a thousands
// comma is no amount to priceText, so the currency stands alone.
it.each([
  [0, 'Rp. 0.00'],
  ['1500.5', 'Rp. 1,500.50'],
  [-1, 'Rp.'],
  [null, 'Rp.'],
  ['', 'Rp.'],
  ['12,500.00', 'Rp.'],
])('a total of %j reads "%s"', (total, text) => {
  expect(priceText(told({}).options, total, 0)).toBe(text);
});

/**
 * The discount card needs both numbers, which is why 0 and 5 give no card while 900 and 5 do.
 */
const both = (nominal: number, value: number) => ({
  trans_master: { membership_group_discount_nominal: nominal, membership_group_discount_value: value },
});
// The cards are compared as a complete list, so an extra card fails a case as well. The taxes are
// switched on in the broken case, to show that it is the unreadable data that hides them.
it.each<[string, Told, Rows[]]>([
  ['nothing', told({ voucher: '0', tip: '0' }), []],
  [
    'a code without its value',
    told({ voucher: '3', voucher_code: 'AB' }),
    [{ 'Promo Code': 'AB', Discount: 'Rp.' }],
  ],
  [
    'a tip as it was stored',
    told({ tip: '12,500.00' }, { options: { tip_enabled: 'YES' } }),
    [{ Tip: 'Rp. 12,500.00' }],
  ],
  ['broken taxes', told({}, { options: { tax_enabled: 'YES' }, taxes_data: '[{' }), []],
  ['half a discount', told({}, both(0, 5)), []],
  ['a discount', told({}, both(900, 5)), [{ 'Discount Value': '5 %', 'Discount Nominal': 'Rp. 900.00' }]],
])('the sum is explained by %s', (_, order, cards) => {
  expect(amountCards(order).map(read)).toEqual(cards);
});

const points = { membership_features_enabled: 'YES', product_point_enabled: 'YES' };
const [group, total] = ['Membership Group Points', 'Total Points'];
// A total of zero hides the group's points too, while a missing total leaves them visible. In the
// last case the group has '0' points, so only the total remains.
it.each([
  [{ membership_group_point: 20 }, [group]],
  [{ membership_group_point: 20, total_points: '0' }, []],
  [{ membership_group_point: '20', total_points: 5 }, [group, total]],
  [{ membership_group_point: '0', total_points: 5 }, [total]],
])('with %o, points are shown as %j', (trans_master, labels) => {
  const rows = Object.keys(read(detailCard(told({}, { trans_master, options: points })))!);
  expect(rows.filter((label) => label.includes('Points'))).toEqual(labels);
});

it('the buyer’s answers stand as they were meant', () => {
  // Four fates of an answer: a phone is joined from its parts, a password is masked, an empty
  // answer becomes a dash, and a field for which nothing was stored gets no row.
  const custom_transaction_fields = [
    { field_key: 'phone', field_name: 'Phone', type: 'phone_number' },
    { field_key: 'pin', field_name: 'PIN', type: 'password' },
    { field_key: 'door', field_name: 'Door', type: 'text' },
    { field_key: 'never', field_name: 'Never asked', type: 'text' },
  ];
  const phone = JSON.stringify({ phone_code: '62', phone_number: '812' });
  const rows = read(
    detailCard(told({ phone, pin: '4410', door: '' }, { options: { custom_transaction_fields } })),
  );
  expect(rows).toMatchObject({ Phone: '62812', PIN: '••••••', Door: '-' });
  expect(rows).not.toHaveProperty('Never asked');
});

it('a reason counts for a cancelled order only', () => {
  const reason = (trans_status: string) =>
    read(detailCard(told({ reason_cancel_transaction: 'Late' }, { trans_master: { trans_status } })))?.Reason;
  expect([reason('Cancelled'), reason('Pending')]).toEqual(['Late', undefined]);
});

/**
 * Delivery is switched on and the payment type is not 'cod', so each case below can take away a
 * single condition.
 */
const carried = { options: { shipper_enabled: 'YES' }, trans_master: { payment_type: 'vt' } };
/**
 * The days are equal but differ in type, and have to be told as '3 days' and not as '3 - 3 days'.
 * The price of 0 reads as a dash.
 */
const boat = {
  delivery_courier: 'Boat',
  delivery_method: 'Deck',
  delivery_price: 0,
  min_day: 3,
  max_day: '3',
};
// The courier case adds an order_id, without which the delivery time would be left out. The branch
// case leaves the delivery options off, since a pickup doesn't depend on them.
it.each<[string, Told, Rows | undefined]>([
  ['no record', told({}, { ...carried, delivery_data: null }), undefined],
  [
    'cash at the door',
    told({}, { ...carried, delivery_data: boat, trans_master: { payment_type: 'cod' } }),
    undefined,
  ],
  ['a wish', told({ wishlist: '1' }, { ...carried, delivery_data: boat }), undefined],
  [
    'a courier',
    told({}, { ...carried, delivery_data: { ...boat, order_id: 9 } }),
    { Price: '-', 'Delivery Time': '3 days' },
  ],
  [
    'a branch',
    told({ pick_up_delivery_address: 'Pier 3' }),
    { Service: 'Pick Up', 'Branch Name': '-', Address: 'Pier 3' },
  ],
])('the delivery of an order with %s is %o', (_, order, rows) => {
  const card = read(deliveryCard(order));
  // The expected rows are only part of the card. A case without rows demands that there is no card
  // at all.
  if (rows) expect(card).toMatchObject(rows);
  else expect(card).toBeUndefined();
});

// A single known day stands alone on whichever side it is given, and with none the row is missing.
it.each([
  [2, '4', '2 - 4 days'],
  [null, 4, '4 days'],
  [3, undefined, '3 days'],
  [null, null, undefined],
])('from %s to %s days are told as %s', (min_day, max_day, told_as) => {
  const delivery_data = { ...boat, order_id: 9, min_day, max_day };
  expect(read(deliveryCard(told({}, { ...carried, delivery_data })))?.['Delivery Time']).toBe(told_as);
});

it('a dropshipper without readable details is still named as one', () => {
  // The information is cut off after its first brace: the card must exist, with no rows.
  expect(dropshipperCard(told({ is_dropshipper: 'YES', dropshipper_info: '{' }))?.rows).toEqual([]);
  // The phone is an object of numbers here, and its parts must be joined as text: 62 and 44 give
  // +6244, not a sum.
  const dropshipper_info = JSON.stringify({ name: 'Yusra', phone: { phone_code: 62, phone_number: 44 } });
  expect(read(dropshipperCard(told({ is_dropshipper: 'YES', dropshipper_info })))).toEqual({
    Name: 'Yusra',
    'Phone Number': '+6244',
  });
});

it('each line tells its own fee', () => {
  const { options } = told({}, { options: { initial_fee_enabled: 'YES' } });
  // The option is on throughout, so only the fee decides: a missing fee and a fee of 0 both give
  // no fact.
  const line = (initial_fee?: number) => {
    const item: TransactionItem = {
      id: 1,
      product_name: 'Mug',
      quantity: 1,
      product_price: 5,
      total: 5,
      initial_fee,
    };
    return orderLine(item, { options, texts }).facts;
  };
  expect([line(), line(0), line(9)]).toEqual([[], [], [['Initial Fee:', 'Rp. 9.00']]]);
});
