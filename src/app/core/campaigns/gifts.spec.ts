/*
 * Checks how an answer becomes a page of gifts, and which donors are then shown under which name.
 * A next page is named only when the current one is known and lies before the last.
 */
import { donorName, readGifts, withTransaction } from './gifts';

// The numbers may come as texts: 9 lies before 10, though '9' sorts after '10'.
it.each([
  [{ current_page: 1, last_page: 3 }, 2],
  [{ current_page: '9', last_page: '10' }, 10],
  [{ current_page: 3, last_page: 3 }, undefined],
  [{ last_page: 3 }, undefined],
])('after the page %j comes page %s', (paging, next_page) => {
  const { gifts, ...read } = readGifts({ success: true, donation: { ...paging, data: ['a gift'] } });
  expect(gifts).toEqual(['a gift']);
  expect(read).toEqual({ has_next: next_page !== undefined, ...(next_page && { next_page }) });
});

it.each([undefined, { success: false, donation: { data: ['a gift'] } }, { success: true, donation: null }])(
  'the answer %j holds no gifts',
  (answer) => expect(readGifts(answer)).toEqual({ gifts: [], has_next: false }),
);

it('donors without a transaction are left out, those without a name are not', () => {
  const names = [undefined, 'ANONYMOUS', 1912 as unknown as string];
  // The first two have no transaction and are dropped, which leaves three names for five gifts.
  const data = [{ transaction: null }, {}, ...names.map((name) => ({ transaction: { name } }))];
  const { gifts } = withTransaction(readGifts({ success: true, donation: { data } }));
  expect(gifts.map((gift) => donorName(gift, 'Somebody'))).toEqual(['-', 'Somebody', '1912']);
});
