/*
 * Checks the record that orderBody makes of cart lines, form answers and totals. A helper fills in
 * a plain manual order, lets a test replace the parts it is about, and returns the body with a
 * reader for the fields that travel as JSON text. The tests go from the lists of lines, through
 * the details of each kind, to the merging of answers and the words that stand in for missing
 * ones.
 */
import { CartItem } from '@core/shop/cart-item';
import { orderBody, OrderParts } from './order-body';

const line = (id: CartItem['id'], qty: number, more: Partial<CartItem> = {}): CartItem => ({
  id,
  qty,
  title: '',
  image: '',
  ...more,
});

/**
 * The given parts are spread last and replace a default whole, so a test that passes a form gets
 * just its own answers.
 */
function order(parts: Partial<OrderParts>) {
  const body = orderBody({
    company_id: 9,
    cart: [],
    buyer: { id: 501 },
    isGuest: false,
    form: {},
    payment_type: 'manual',
    totalWeight: 0,
    tip: undefined,
    voucher: undefined,
    membershipGroupDiscount: 0,
    membershipSaving: 0,
    additions: [],
    ...parts,
  });
  // A field that is absent turns into the text "undefined", which JSON.parse refuses, so a
  // misspelt key fails the test at once.
  const read = (key: string) => JSON.parse(String(body[key])) as unknown;
  return { body, read };
}

it('lists the lines in their order, each with its place in every list', () => {
  const product = { id: 11, meta: [] };
  const { body, read } = order({
    cart: [
      line(11, 1, { product_notes: 'red, please', completeVariants: { size: 'L' }, product }),
      line(12, 3),
    ],
  });
  // The comma inside the first note becomes a semicolon because commas part the lines. The second
  // line has no note, but join keeps its empty place, hence the comma at the end.
  expect(body).toMatchObject({ product_ids: '11,12', qtys: '1,3', product_notes: 'red; please,' });
  expect(read('variants')).toEqual([{ size: 'L' }, {}]);
  // A line without a product adds nothing here, so this list can be shorter than the cart, whereas
  // variants puts an empty record in the gap.
  expect(read('products')).toEqual([product]);
  expect(read('hotel_detail')).toEqual({});
});

it('tells of each kind of line what it needs', () => {
  const data_reservation = { reservation_product_id: 71, name: 'Ann' } as CartItem['data_reservation'];
  const data_booking = { booking_product_id: 81, booking_date: '2030-01-01' };
  const subscription_data = { type: 'monthly', qty: 3 } as const;
  const stay = { night_of_stay: 2, hotel_room_master_id: 5, hotel_room_date: '2030-01-01', guest_count: 3 };
  const { body, read } = order({
    cart: [
      line(1, 2, { is_hotel: 'YES', ...stay }),
      line(2, 1, { is_service: 'YES', type: 'home', price: 50, bookingTime: '2030-01-01T09:00' }),
      line('3_71', 1, { is_reservation_product: 'YES', reservation_product_id: 71, data_reservation }),
      line(4, 1, { is_booking_product: 'YES', booking_product_id: 81, data_booking }),
      line(5, 1, { product_subscription: 'YES', subscription_data }),
      line(6, 1, { is_crowdfunding_product: 'YES' }),
    ],
  });
  // The number of rooms is the quantity of the line, and the company is the one of the whole
  // order.
  expect(read('hotel_detail')).toEqual({
    1: {
      night: 2,
      company_id: 9,
      hotel_room_master_id: 5,
      hotel_room_date: '2030-01-01',
      room_qty: 2,
      no_of_guest: 3,
    },
  });
  expect(read('service_detail')).toEqual({
    2: { company_id: 9, type: 'home', price: 50, booking_time: '2030-01-01T09:00' },
  });
  // The key is the place in the cart, counted from 0, so the third line gives 2. The details below
  // go by the product's id 71 instead, not by the line's id '3_71'.
  expect(read('reservation_product_ids')).toEqual({ 2: 71 });
  expect(read('reservation_detail')).toEqual({ 71: data_reservation });
  expect(read('booking_detail')).toEqual({ 81: data_booking });
  expect(read('subscription_detail')).toEqual({ 5: subscription_data });
  expect(body['is_crowdfunding_product']).toBe('YES');
});

it('sends the answers twice: together, and each in the place of a field with its name', () => {
  const form = { username: 'Ann', email: 'ann@x.example', notes: 'Ring', phone: '', tip: 'mine' };
  const { body, read } = order({
    form,
    tip: 1500,
    voucher: { id: 4, code: 'lowTide', value: '9500' },
    additions: [{ fields: { delivery_service: 'pickup' }, meta: { pick_up_delivery_id: 3 } }],
  });
  // The code goes out in capitals, 'lowTide' as 'LOWTIDE', while the price stays the text it was.
  const added = { voucher: 4, voucher_price: '9500', voucher_code: 'LOWTIDE', pick_up_delivery_id: 3 };
  expect(read('meta')).toEqual({ ...form, ...added });
  // Answers are spread last: the form's tip 'mine' wins over 1500, and its empty phone replaces
  // the '-'.
  expect(body).toMatchObject({
    ...added,
    name: 'Ann',
    email: 'ann@x.example',
    comments: 'Ring',
    phone: '',
    address: '-',
    tip: 'mine',
    delivery_service: 'pickup',
  });
  expect(body).not.toHaveProperty('username');
});

it('has words for what a guest leaves out, and says of discounts what was shown', () => {
  const { body, read } = order({
    buyer: { id: 500 },
    isGuest: true,
    form: { username: '', email: '' },
    tip: 1500,
    membershipGroupDiscount: 5,
    membershipSaving: 26.33,
  });
  // Empty answers count as missing for name and email; the phone keeps its '-' because this form
  // has no such field.
  expect(body).toMatchObject({ name: 'guest', email: '-', phone: '-', is_guest_user_checkout: 'YES' });
  // The order's own field carries the amount saved, 26.33, and not the group's value of 5, which
  // goes into meta alone.
  expect(body).toMatchObject({ tip: '1,500.00', membership_group_discount: 26.33 });
  expect(read('meta')).toMatchObject({
    membership_group_discount_value: 5,
    membership_group_discount_nominal: 26.33,
  });
});
