import { cartKinds } from '@core/shop/line-kinds';
import {
  DeliveryState,
  firstService,
  hasDeliveryField,
  isChoiceNeeded,
  isWeightShown,
  offeredServices,
  serviceOf,
} from './delivery-services';

/**
 * Stands in where a row leaves its selection out. A row with `{}` keeps its empty selection, since
 * a default replaces nothing but `undefined`.
 */
const everyCourier = { jne: true, pos: true, tiki: true };
const switchesOf = (on: string[]) => ({ isOn: (option: string) => on.includes(option) });

/** What is on, what is offered, and what the checkout begins with. */
it.each<[string[], string[], string, Record<string, boolean>?]>([
  [[], [], ''],
  [['no_delivery_enabled', 'custom_delivery_enabled'], ['no_service', 'domestic'], 'no_service'],
  [['shipper_enabled', 'shipper_intl_enabled'], ['domestic', 'international'], 'domestic'],
  [['shipper_intl_enabled'], [], 'international'],
  [['rajaongkir_enabled', 'go_send_enabled'], ['jne', 'pos', 'tiki', 'gosend'], 'jne'],
  [['rajaongkir_enabled', 'go_send_enabled'], ['tiki', 'gosend'], 'tiki', { tiki: true }],
  [['rajaongkir_enabled', 'go_send_enabled'], ['gosend'], '', {}],
  [['pick_up_delivery_enabled', 'ship_time_enabled'], ['pickup', 'ship_time'], 'ship_time'],
  [['pos_indonesia_enabled'], [], ''],
  [['pos_indonesia_enabled', 'address_list_enabled'], ['pos_indonesia'], ''],
])('with %j on, offers %j and begins with "%s"', (on, offered, first, selection = everyCourier) => {
  // The order counts here: it is that of the service table, not of the switches.
  expect(offeredServices(switchesOf(on), selection)).toEqual(offered);
  // Begins by the switches, not by the offered list: with `shipper_intl_enabled` alone nothing is
  // offered, yet the result is "international". `pickup` precedes `ship_time` in the table but
  // yields to it. With `{}`, `jne` is found first, no selectable courier is selected, and the
  // result is empty although `gosend` is offered.
  expect(firstService(switchesOf(on), selection)).toBe(first);
});

/** Whether there is a field to choose by, without and with the address book. */
it.each<[string[], string[], boolean, boolean]>([
  [[], [], false, false],
  [['no_delivery_enabled'], [], false, true],
  [['pick_up_delivery_enabled'], [], true, true],
  [['canada_post_enabled'], [], false, true],
  [[], ['ship_time'], false, true],
  [[], ['domestic'], true, true],
])('with %j on and %j listed by the back-end', (on, listed, without, withBook) => {
  expect(hasDeliveryField(switchesOf(on), listed)).toBe(without);
  // The address book adds no service by itself, as the first row shows; it makes `no_service` and
  // the services by address count.
  expect(hasDeliveryField(switchesOf([...on, 'address_list_enabled']), listed)).toBe(withBook);
});

/** Whether Checkout waits for a choice, and whether the cart says what the goods weigh. */
it.each([
  ['custom_delivery_enabled', true, true],
  ['ship_time_enabled', false, true],
  ['canada_post_enabled', false, false],
  ['pick_up_delivery_enabled', false, false],
])('with %s alone', (on, waits, weighs) => {
  expect(isChoiceNeeded(switchesOf([on]))).toBe(waits);
  expect(isWeightShown(switchesOf([on]))).toBe(weighs);
});

describe('The service', () => {
  const goods = cartKinds([{ id: 1, title: '', image: '' }]);
  const usual: DeliveryState = {
    kinds: goods,
    isPaidOnDelivery: false,
    canBeFetched: true,
    offered: ['domestic', 'jne'],
    chosen: undefined,
    first: 'domestic',
  };
  // The choice is one that is offered, so a result of "pickup" shows that paying on delivery
  // outranks it.
  const cod = { isPaidOnDelivery: true, chosen: 'jne' };

  it.each<[string, Partial<DeliveryState>, string]>([
    ['is the first one', {}, 'domestic'],
    ['is the chosen one', { chosen: 'jne' }, 'jne'],
    ['is the first one again when the chosen one is gone', { chosen: 'tiki' }, 'domestic'],
    ['is the way to a branch for who pays there', cod, 'pickup'],
    ['is none for who pays on delivery without branches', { ...cod, canBeFetched: false }, 'no_service'],
    ['is none for rooms', { kinds: { ...goods, isAllHotel: true } }, 'no_service'],
    ['is what is chosen for rooms', { kinds: { ...goods, isAllHotel: true }, chosen: 'jne' }, 'jne'],
    ['is none for rooms paid there', { ...cod, kinds: { ...goods, isAllHotel: true } }, 'no_service'],
    ['is none for shares', { chosen: 'jne', kinds: { ...goods, isAllCrowdfunding: true } }, 'no_service'],
    ['is none for what nobody carries', { ...cod, kinds: { ...goods, deliverable: false } }, 'no_service'],
  ])('%s', (_, state, service) => {
    // The spread replaces `kinds` as a whole, which is why the rows repeat `goods` in it.
    expect(serviceOf({ ...usual, ...state })).toBe(service);
  });
});
