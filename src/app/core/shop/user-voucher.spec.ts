import { discountOf, minPrice, productsOf, UserVoucher } from './user-voucher';

const voucher = (more: object) => ({ id: 1, name: 'Foghorn', ...more }) as UserVoucher;

describe('A voucher', () => {
  it.each([
    [{ type: 'amount', value: 27_000 }, 'Rp. 27,000.00'],
    [{ type: 'amount', value: '150' }, 'Rp. 150.00'],
    [{ type: 'percentage', value: 15 }, '15%'],
    [{ type: 'amount', value: null }, undefined],
    [{ type: 'shells', value: 15 }, undefined],
  ])('%j takes off %s', (more, discount) => {
    expect(discountOf(voucher(more), 'Rp.')).toBe(discount);
  });

  it.each([
    [
      [
        { key: 'min_price', value: '100' },
        { key: 'min_price', value: 500 },
      ],
      'Rp. 500',
    ],
    [[{ key: 'colour', value: 'red' }], undefined],
    [undefined, undefined],
  ])('with %j wants goods worth %s', (voucher_meta, price) => {
    expect(minPrice(voucher({ voucher_meta }), 'Rp.')).toBe(price);
  });

  it.each([
    ['all_products', undefined, ['Everything']],
    ['single_product', 'Reef', ['Reef']],
    ['single_product', ['Reef'], []],
    ['group_products', ['Reef', null, 'Ember'], ['Reef', 'Ember']],
    ['group_products', 'Reef', []],
    ['some', 'Reef', undefined],
  ])('for %s with the products %j names %j', (target_product, product, names) => {
    expect(productsOf(voucher({ target_product, product }), 'Everything')).toEqual(names);
  });
});
