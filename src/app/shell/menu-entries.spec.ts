import { Conditions, memberAreaEntries } from './menu-entries';
import { hasPage } from './routes';
import type { ShellOptions } from './shell-options';

type Who = 'guest' | 'member' | 'reservation admin';

function routesFor(who: Who, on: Conditions['on']): string[] {
  const is = { signedIn: who !== 'guest', reservationAdmin: who === 'reservation admin', on };
  return memberAreaEntries(is).map(({ route }) => route.slice(1));
}

it.each<[Who, (keyof ShellOptions)[], string[]]>([
  ['guest', ['is_shopping_enabled', 'guest_checkout_enabled'], ['shopping-cart', 'search-transaction']],
  ['member', ['is_shopping_enabled', 'guest_checkout_enabled'], ['shopping-cart', 'transaction-list']],
  ['member', ['is_online_reservation_enabled'], ['reservation-list']],
  [
    'reservation admin',
    ['is_online_reservation_enabled'],
    ['qr-code-scanner', 'reservation-list-admin', 'reservation-list'],
  ],
  ['member', ['promo_code_enabled'], []],
  ['member', ['promo_code_enabled', 'membership_digital_reward'], ['voucher-list']],
  ['member', ['subscription_enabled'], []],
])('a %s finds, with %j, %j', (who, options, routes) => {
  expect(routesFor(who, (option) => options.includes(option))).toEqual(routes);
});

it.each<Who>(['guest', 'reservation admin'])('every entry of a %s leads to a page', (who) => {
  const routes = routesFor(who, () => true);
  expect(routes.filter((url) => !hasPage({ url }))).toEqual([]);
});
