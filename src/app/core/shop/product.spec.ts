/*
 * Checks how a post and its metas become a product, what a unit costs by quantity, and how
 * variants are read and found. Products are read through one helper with a fixed clock and with
 * options that are off unless named, so each case states just what differs from a plain post.
 */
import { MetaEntry } from '@core/data/records';
import { WholesaleTier } from './cart-item';
import { money, tierRange, unitPrice } from './prices';
import { Product, ProductPost, readProduct } from './product';
import { findVariant, readVariants } from './variants';

const metas = (values: Record<string, string>): MetaEntry[] =>
  Object.entries(values).map(([key, value]) => ({ key, value }));
const noon = Date.parse('2026-03-01T12:00:00Z');

/**
 * Fields in `post` are spread last and replace the defaults, even when they are undefined; a
 * post_meta given there makes `values` count for nothing.
 */
function read(values: Record<string, string>, post: Partial<ProductPost> = {}, on: string[] = []): Product {
  const options = { isOn: (key: string) => on.includes(key) };
  return readProduct({ id: 7, title: 'Mug', post_meta: metas(values), ...post }, options, noon);
}

describe('a product', () => {
  it('is the same in every language, in which its own metas count alone', () => {
    // The price stands in post_meta, but the empty language list is used in its place, so it is
    // not found; post_id wins over id.
    const product = read({ price: '9' }, { id: 1_000_007, post_id: 7, post_language_meta: [] });
    expect(product).toMatchObject({ id: 7, price: undefined, stock: undefined, metas: [] });
  });

  it.each([
    ['without any metas', undefined, '0'],
    ['that does not speak of it', metas({}), undefined],
    ['with a flag', metas({ stock: 'YES' }), 'YES'],
  ])('has the stock of a post %s', (_, post_meta, stock) => {
    expect(read({}, { post_meta }).stock).toBe(stock);
  });

  // A date alone means midnight UTC, so 2026-03-01 is already over at noon, while the exact moment
  // of noon still counts. Unreadable dates become NaN, and no comparison with that is true.
  it.each([
    ['2026-03-02', true],
    ['2026-03-01', false],
    ['2026-03-01T12:00:00Z', true],
    ['2026-03-01T11:59:59Z', false],
    ['soon', false],
    ['', false],
  ])('is hot until %j: %s', (hot_product_until, isHot) => {
    expect(read({ hot_product: 'YES', hot_product_until }).isHot).toBe(isHot);
  });

  // A written "0" stays 0; only blank, missing or unreadable sizes fall back to 1, as length and
  // width do here.
  it.each([
    ['0', 0],
    ['1.5', 1.5],
    ['', 1],
    ['light', 1],
  ])('with %j for a weight weighs %d', (weight, grams) => {
    expect(read({ weight, height: '0' }).size).toEqual({ weight: grams, length: 1, width: 1, height: 0 });
  });

  it('shows and sells nothing that the client has switched off', () => {
    const values = {
      product_point: '5',
      initial_fee: '100',
      wholesale_product_enabled: 'YES',
      wholesale_product_prices: '[{"min_qty":1,"max_qty":null,"unit_price":8}]',
      product_subscription: 'YES',
      data_subscription: '[]',
      is_digital_content: 'YES',
    };
    const own = { vendor_name: 'Kiosk', vendor_phone: '{"phone_code":"62"}' };
    expect(read(values, own)).toMatchObject({
      product_point: undefined,
      initial_fee: undefined,
      isWholesale: false,
      wholesale_prices: [],
      data_subscription: undefined,
      isDigital: false,
      seller: undefined,
    });
    // Points need the first two options together; either one alone leaves product_point undefined.
    const on = [
      'membership_features_enabled',
      'product_point_enabled',
      'initial_fee_enabled',
      'wholesale_enabled',
      'subscription_enabled',
      'digital_content_enabled',
      'vendor_enabled',
    ];
    expect(read(values, own, on)).toMatchObject({
      product_point: '5',
      initial_fee: '100',
      wholesale_prices: [{ unit_price: 8 }],
      data_subscription: '[]',
      isDigital: true,
      seller: { name: 'Kiosk', phone: '+62', email: '' },
    });
  });

  // The same text goes into price, steps, variants and phone at once. The last one is valid JSON
  // but an object, not a list, and has neither an "enabled" nor a phone code.
  it.each(['', 'no number', '-', '{"min_qty":1}'])('has no steps and no variants in %j', (text) => {
    const product = read(
      {
        price: text,
        wholesale_product_enabled: 'YES',
        wholesale_product_prices: text,
        variants_master: text,
      },
      { vendor_phone: text },
      ['wholesale_enabled', 'vendor_enabled'],
    );
    expect(product).toMatchObject({ price: undefined, wholesale_prices: [], variants_enabled: 'NO' });
    expect(product.seller?.phone).toBe('');
    expect(money('Rp.', product.price)).toBe('Rp. 0.00');
  });
});

describe('the price of a unit', () => {
  // The steps overlap from 5 to 9 and leave a gap from 31 to 39, so 9 costs 100 by the earlier
  // step, and 35 falls back to the product's own price, the text "120".
  const steps = [
    { min_qty: 1, max_qty: 9, unit_price: 100 },
    { min_qty: 5, max_qty: 30, unit_price: 80 },
    { min_qty: 40, max_qty: '' as const, unit_price: 70 },
  ];
  it.each([
    [0, '120'],
    [1, 100],
    [9, 100],
    [10, 80],
    [35, '120'],
    [500, 70],
  ])('for %d is that of the first step that holds them', (quantity, price) => {
    expect(unitPrice(steps, quantity, '120')).toBe(price);
  });

  it('shows its steps', () => {
    expect(steps.map(tierRange)).toEqual(['1 - 9', '5 - 30', '≥ 40']);
  });

  it.each(['', ' ', 'ask', null, undefined])('is never %j: that is no step', (unit_price) => {
    const broken = { min_qty: 1, max_qty: null, unit_price } as unknown as WholesaleTier;
    expect(unitPrice([broken], 3, '120')).toBe('120');
    // The broken step stands first and is open from 1 upwards, so it would hold the quantity 3 if
    // it were not filtered out before the search.
    expect(unitPrice([broken, ...steps], 3, '120')).toBe(100);
  });

  it('may be nothing, when the client says so', () => {
    // A price of 0 is a real amount and passes the filter, and ?? lets it stand, where || would
    // fall back to "120".
    expect(unitPrice([{ min_qty: 1, max_qty: null, unit_price: 0 }], 3, '120')).toBe(0);
  });
});

describe('variants', () => {
  // Keys that look like whole numbers come first in a JavaScript object, whatever the order of
  // writing, which is why Size precedes Colour in the result. "Fit" is not active and drops out,
  // though the items have values for it.
  const master = {
    enabled: 'YES',
    types: {
      b: { id: 'b', name: 'Colour', status: 'active' },
      2: { id: 2, name: 'Size', status: 'active' },
      x: { id: 'x', name: 'Fit', status: 'off' },
    },
  };
  const items = [
    { id: 1, 2: 42, b: 'red', x: 'slim' },
    { id: 2, 2: 43, b: 'blue', x: 'wide' },
  ];
  const read = (detail: unknown) =>
    readVariants(metas({ variants_master: JSON.stringify(master), variants_detail: JSON.stringify(detail) }));

  it('offer each value of the types in use once, as a text', () => {
    expect(read(items)?.types).toEqual([
      { id: '2', name: 'Size', values: ['42', '43'] },
      { id: 'b', name: 'Colour', values: ['red', 'blue'] },
    ]);
  });

  it('stand for a product only in combinations that exist', () => {
    const variants = read(items)!;
    // The item holds the number 43 and the choice the text "43", so the two must match across
    // types.
    expect(findVariant(variants, { 2: '43', b: 'blue' })?.id).toBe(2);
    // Both values exist, but in different items: 43 goes with blue, red with 42.
    expect(findVariant(variants, { 2: '43', b: 'red' })).toBeUndefined();
  });

  it('are none without any item', () => {
    expect(read([])).toBeUndefined();
  });
});
