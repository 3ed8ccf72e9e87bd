import { giftBody, GiftForm, giftObstacle } from './gift';

const form = (own: Partial<GiftForm> = {}): GiftForm => ({
  amount: 10_000,
  payment_type: 'vt',
  hide_name: false,
  message: '',
  fullName: '',
  email: '',
  ...own,
});
const sanna = { id: 5, username: 'Sanna', email: 'sanna@kelombari.example' };
const odile = { fullName: 'Odile', email: 'odile@boats.example' };

it.each([
  [{}, sanna, undefined],
  [{ amount: 9999 }, sanna, 'amount'],
  [{ amount: undefined }, sanna, 'amount'],
  [odile, undefined, undefined],
  [{ ...odile, email: '' }, undefined, 'name'],
])('with %j from %j, the %s is missing', (typed, user, obstacle) => {
  expect(giftObstacle(form(typed), 10_000, user)).toBe(obstacle);
});

it('nobody gives nothing, even where there is no minimum', () => {
  expect([0, -5].map((amount) => giftObstacle(form({ amount }), 0, sanna))).toEqual(['amount', 'amount']);
});

it.each([
  [{}, sanna, { user_id: 5, name: 'Sanna', email: sanna.email, is_anonymous: 'NO' }],
  [{ hide_name: true }, sanna, { user_id: 5, name: 'Anonymous', is_anonymous: 'YES' }],
  [{}, { ...sanna, username: '' }, { name: 'Anonymous', is_anonymous: 'NO' }],
  [odile, undefined, { user_id: '', name: 'Odile', email: odile.email }],
  [{ ...odile, hide_name: true }, undefined, { name: 'Anonymous', email: odile.email }],
])('%j from %j is sent as %j', (typed, user, sent) => {
  expect(giftBody('3360', form(typed), user)).toMatchObject(sent);
});
