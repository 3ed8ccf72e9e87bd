import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { faultsIn, warningsAbout } from './settings.mjs';

const acme = { apiBaseUrl: 'https://api.acme.example', uuid: 'acme', password: 'secret' };

it.each([
  ['a key that is no setting', { apiBaseURL: 'https://api.acme.example' }, 'apiBaseURL'],
  ['a client without a name', { uuid: undefined }, 'uuid'],
  ['an account without a password', { password: '' }, 'password'],
  ['a slash that would stand twice', { apiBaseUrl: 'https://api.acme.example/' }, 'apiBaseUrl'],
])('refuses %s', (_, change, key) => {
  expect(faultsIn({ ...acme, ...change })).toEqual([expect.stringContaining(`"${key}"`)]);
});

it.each(['http://api.acme.example', 'api.acme.example'])('warns of %s', (apiBaseUrl) => {
  expect(warningsAbout({ ...acme, apiBaseUrl })).toEqual([expect.stringContaining('"apiBaseUrl"')]);
});

it.each([
  ['mapsUrl', 'https://maps.acme.example/api.js'],
  ['paymentPopupUrls', { production: 'https://pay.acme.example/popup.js' }],
])('warns of a script that the policy blocks: %s', (key, value) => {
  expect(warningsAbout({ ...acme, [key]: value })).toEqual([expect.stringContaining(`"${key}"`)]);
});

it.each([
  ['three keys', acme],
  [
    'the usual scripts',
    { ...acme, paymentPopupUrls: { production: 'https://app.midtrans.com/snap/snap.js' } },
  ],
  ['the demo', JSON.parse(readFileSync('settings/demo.json', 'utf8'))],
])('takes %s without a word', (_, settings) => {
  expect([...faultsIn(settings), ...warningsAbout(settings)]).toEqual([]);
});
