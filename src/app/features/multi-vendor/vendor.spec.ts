/*
 * Checks which fields of a vendor become lines, in which order, and that a broken phone record
 * yields no line instead of an exception.
 */
import { linesOf, VendorListEntry } from './vendor';

const phone = (record: unknown) => ({ phone: JSON.stringify(record) });

// The object whose `toString` is a text is there because a plain conversion to string would throw
// on it.
it.each<[Partial<VendorListEntry>, string[]]>([
  [{}, []],
  [{ street_address_1: 'Jetty 2', street_address_2: '-', location: 'Harbour' }, ['Jetty 2', 'Harbour']],
  [{ distance: '0.4 km', street_address_2: 'by the boats' }, ['by the boats', '0.4 km']],
  [phone({ phone_code: '62', phone_number: '8123' }), ['+628123']],
  [phone({ phone_code: 62, phone_number: 8123 }), ['+628123']],
  [phone({ phone_code: '', phone_number: '8123' }), ['8123']],
  [phone({ phone_code: '62' }), ['+62']],
  [phone({ phone_number: { toString: 'no' } }), []],
  [phone('8123'), []],
  [{ phone: '8123', email: 'light@lanternlane.example' }, ['light@lanternlane.example']],
  [{ phone: '-', email: '-' }, []],
  [{ phone: '{"phone_code":', email: '' }, []],
])('of a vendor with %j there is to read: %j', (vendor, lines) => {
  // With both switches on, a missing line was dropped for its text alone.
  const all = linesOf({ id: 1, ...vendor }, { hasDistance: true, hasContacts: true });
  expect(all.map(({ text }) => text)).toEqual(lines);
});
