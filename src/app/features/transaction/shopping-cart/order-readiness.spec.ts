/*
 * Checks which gaps in the checkout hold an order back under different payment types and options.
 * Each row first proves that a full state passes, then takes away one thing at a time and compares
 * the names of those that were missed.
 */
import { isReadyToOrder } from './order-readiness';

/**
 * No row changes needsPrice, so here the need for a delivery rests on the payment type and the
 * options.
 */
const all = {
  isFormComplete: true,
  payment_type: 'manual',
  activeAddress: true,
  isDeliveryChosen: true,
  needsPrice: false,
};
const without = {
  form: { isFormComplete: false },
  payment: { payment_type: '' },
  address: { activeAddress: false },
  delivery: { isDeliveryChosen: false },
};

/** What each client waits for. */
it.each<[string, string[], (keyof typeof without)[]]>([
  ['manual', [], ['form', 'payment']],
  ['manual', ['ship_time_enabled', 'pick_up_delivery_enabled'], ['form', 'payment']],
  ['manual', ['go_send_enabled'], ['form', 'payment', 'delivery']],
  ['manual', ['address_list_enabled'], ['form', 'payment', 'address', 'delivery']],
  ['cod', ['shipper_enabled'], ['form', 'payment']],
  ['cod', ['pickup_cod_enabled', 'pick_up_delivery_enabled'], ['form', 'payment', 'delivery']],
  ['cod', ['address_list_enabled', 'pickup_cod_enabled'], ['form', 'payment', 'address']],
])('%s with %j needs %j', (payment_type, on, needed) => {
  const options = { isOn: (option: string) => on.includes(option) };
  const state = { ...all, payment_type };
  expect(isReadyToOrder(state, options)).toBe(true);
  // The gap is spread last, so that the empty payment type replaces the one of the row.
  const missed = Object.entries(without).filter(([, gap]) => !isReadyToOrder({ ...state, ...gap }, options));
  expect(missed.map(([name]) => name)).toEqual(needed);
});
