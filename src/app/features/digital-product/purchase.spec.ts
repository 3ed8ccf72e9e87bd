/*
 * Pins down the purchase's rules from outside: when it is complete, what a change throws away and
 * what happens to a late search result. The helper fills one in the order number, category,
 * search, payment, and the tests then alter it step by step.
 */
import { Found, Purchase } from './purchase';

const offers = [
  { id: 1, name: 'Credit', price: 10, category: 'credit' },
  { id: 2, name: 'Data', price: 20, category: 'data' },
];
/**
 * The rules are spread last, so a test can replace the defaults. With an amount due the purchase
 * returned is complete; with offers it still lacks a product.
 */
const filled = async (found: Found, rules: Partial<ConstructorParameters<typeof Purchase>[0]> = {}) => {
  const purchase = new Purchase({ numberEmpties: 'paymentChoice', search: async () => found, ...rules });
  purchase.type('0812');
  purchase.choose('credit');
  await purchase.search();
  purchase.payBy('vt');
  return purchase;
};

describe('a purchase at the biller’s', () => {
  it('is complete with a product of the chosen category alone', async () => {
    // Hands the same result back, so a change of category keeps the offers instead of dropping
    // them.
    const purchase = await filled({ offers }, { staysFound: (_, found) => found });
    expect(purchase.isComplete()).toBe(false);
    purchase.product.set('1');
    expect(purchase.isComplete()).toBe(true);
    // Product 1 belongs to credit. Only offer 2 remains for data, so the earlier choice no longer
    // counts.
    purchase.choose('data');
    expect(purchase.offers()).toEqual([offers[1]]);
    expect(purchase.isComplete()).toBe(false);
  });

  it('forgets the amount that was due for another number, or another category', async () => {
    const purchase = await filled({ due: '5' });
    expect(purchase.isComplete()).toBe(true);
    purchase.type('0813');
    expect([purchase.found(), purchase.payment_type()]).toEqual([undefined, '']);

    // A fresh purchase, since the first has already lost its result to the new number.
    const other = await filled({ due: '5' });
    other.choose('data');
    expect([other.found(), other.payment_type()]).toEqual([undefined, '']);
  });

  it.each<[string, Found, isStillThere: boolean]>([
    ['a bill is looked up again', { due: '5' }, false],
    ['a product is not', { offers }, true],
  ])('can be ordered once more in another way, for which %s', async (_, found, isStillThere) => {
    const purchase = await filled(found);
    purchase.product.set('1');
    purchase.isOrdered.set(true);
    // The same payment type as before: the order can't be repeated, but what was found stays.
    purchase.payBy('vt');
    expect([purchase.isComplete(), purchase.found()]).toEqual([false, found]);
    // Another payment type reopens the order. The product is complete at once, while the bill has
    // lost its amount and needs the search below.
    purchase.payBy('manual');
    expect([purchase.isComplete(), purchase.found() !== undefined]).toEqual([isStillThere, isStillThere]);
    await purchase.search();
    expect(purchase.isComplete()).toBe(true);
  });

  it('drops what a search finds once the number has changed', async () => {
    // Replaced by the promise's resolve once the search runs, so the test decides when the answer
    // arrives.
    let answer: (found: Found) => void = () => undefined;
    const purchase = new Purchase({
      numberEmpties: 'product',
      search: () => new Promise((resolve) => (answer = resolve)),
    });
    purchase.type('0812');
    const search = purchase.search();
    // Changing the number ends the search at once, though its promise is still open.
    purchase.type('0813');
    expect(purchase.isSearching()).toBe(false);
    answer({ offers });
    // Lets the late answer be handled first; otherwise the last check could pass too early.
    await search;
    expect(purchase.found()).toBeUndefined();
  });
});
