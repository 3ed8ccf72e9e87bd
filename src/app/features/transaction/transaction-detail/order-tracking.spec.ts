/*
 * Checks how one courier record becomes the two strings of a card entry, above all when fields are
 * null, empty or absent. Each case hands a single courier's tracks to trackingCards and compares
 * the first entry of the first card.
 */
import { orderTexts, OrderTexts } from './order-texts';
import { trackingCards } from './order-tracking';

/**
 * Keeps the first element of each text's tuple, so the cards get plain strings without Angular's
 * injection.
 */
const texts = Object.fromEntries(
  Object.entries(orderTexts).map(([field, [text]]) => [field, text]),
) as OrderTexts;
const entryOf = (...tracks: Parameters<typeof trackingCards>) => trackingCards(...tracks)[0].entries[0];

const scan = { timestamp: '9 May', status: 'On board', location: 'Pier 3', name: 'Bo' };
it.each<[object, [string, string]]>([
  [scan, ['9 May - On board', 'Pier 3 - Bo']],
  [{ ...scan, location: null }, ['9 May - On board', 'Bo']],
  [{ status: 'On board', name: '' }, ['On board', '']],
])('a scan %j reads %j', (history, lines) => {
  expect(entryOf({ shipTime: { history: [history] } }, texts)).toEqual(lines);
});

const event = { date: '9 May', time: '08:00', 'time-zone': 'EST', description: 'Sorted' };
it.each<[object, [string, string]]>([
  [event, ['9 May , 08:00 EST', 'Sorted']],
  [{ ...event, time: null }, ['9 May , EST', 'Sorted']],
  [{ date: '9 May', time: null, description: null }, ['9 May', '']],
])('an event %j reads %j', (told, lines) => {
  // The tables leave out the prefix; here `date` becomes `event-date`, the key that trackingCards
  // reads.
  const entry = Object.fromEntries(Object.entries(told).map(([key, value]) => [`event-${key}`, value]));
  expect(entryOf({ canadaPost: [entry] }, texts)).toEqual(lines);
});

it('a notice without words is left empty', () => {
  expect(entryOf({ posIndonesia: [{ date: '9 May', content: null }] }, texts)).toEqual(['9 May', '']);
});
