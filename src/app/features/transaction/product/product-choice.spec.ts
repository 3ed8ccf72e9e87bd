/*
 * Checks how ProductChoice derives quantity, price and stock from a product, and what survives
 * when the product changes. The helpers build a post with its meta values as the back-end would
 * send it and run it through the real readProduct, so reading the data is tested along with
 * choosing. Each test puts the product into a signal, as the choice follows that signal.
 */
import { signal } from '@angular/core';
import { Product, readProduct } from '@core/shop/product';
import { ProductChoice } from './product-choice';

const sizes = { enabled: 'YES', types: { size: { id: 'size', name: 'Size', status: 'active' } } };
/**
 * Its own price of 100 differs from that of both variants, so an expected price shows which of
 * them it came from.
 */
const shirt = (...items: object[]) => ({
  price: '100',
  variants_master: JSON.stringify(sizes),
  variants_detail: JSON.stringify(items),
});
const small = { id: 1, variant_post_id: 11, size: 'S', price: '90', stock: 3 };
/**
 * The discount below has the id 2, which matches this variant's id and not its variant_post_id of
 * 12.
 */
const large = { id: 2, variant_post_id: 12, size: 'L', price: '110', old_price: '130', stock: 1 };

function product(values: Record<string, string>): Product {
  const post_meta = Object.entries(values).map(([key, value]) => ({ key, value }));
  const discount = [{ id: 2, discount_tag_nominal: 15 }];
  const post = { id: 7, title: 'Shirt', post_meta, variant_discount_tag_nominal: discount };
  return readProduct(post, { isOn: () => true }, 0);
}

describe("the choice on a product's page", () => {
  // Three pieces reach the step from 3 upwards, so each costs 80 and all cost 240, while the offer
  // still names the plain price of 100.
  it('begins with the quantity from the list, at the price for that many', () => {
    const steps = '[{"min_qty":3,"max_qty":null,"unit_price":80}]';
    const coffee = { price: '100', wholesale_product_enabled: 'YES', wholesale_product_prices: steps };
    const choice = new ProductChoice(signal(product(coffee)), 3);
    expect([choice.quantity(), choice.unitPrice(), choice.total()]).toEqual([3, 80, 240]);
    expect(choice.offer().price).toBe('100');
  });

  // The starting quantity of 3 doesn't count here, because a product with variants begins at 0.
  // The small one comes first and has no discount under its id 1.
  it('begins anew with each variant, whose price, stock and discount count', () => {
    const choice = new ProductChoice(
      signal(product({ ...shirt(small, large), show_discount_tag: 'YES' })),
      3,
    );
    expect([choice.quantity(), choice.offer().price, choice.offer().discount]).toEqual([0, '90', undefined]);
    choice.quantity.set(2);
    choice.selection.set({ size: 'L' });
    expect(choice.quantity()).toBe(0);
    expect(choice.offer()).toEqual({ price: '110', old_price: '130', stock: 1, discount: 15 });
    // No variant has this size, so the product's own price returns with a stock of 0.
    choice.selection.set({ size: 'XL' });
    expect(choice.offer()).toEqual({ price: '100', stock: 0 });
  });

  // A selection that is still offered stays the same object, so the quantity isn't reset and the
  // total follows the new price: 1 × 120. Once the large one is gone, the first selection takes
  // its place and the count starts at 0.
  it('outlives a new answer that still offers it, and no other', () => {
    const answer = signal(product(shirt(small, large)));
    const choice = new ProductChoice(answer, 0);
    choice.selection.set({ size: 'L' });
    choice.quantity.set(1);
    answer.set(product(shirt(small, { ...large, price: '120' })));
    expect([choice.selection(), choice.quantity(), choice.total()]).toEqual([{ size: 'L' }, 1, 120]);
    answer.set(product(shirt(small)));
    expect([choice.selection(), choice.quantity()]).toEqual([{ size: 'S' }, 0]);
  });

  // The 4 from the list is passed over, since quantity_visible is 'NO'.
  it('is one where one is all that can be bought', () => {
    const choice = new ProductChoice(signal(product({ price: '50', quantity_visible: 'NO' })), 4);
    expect([choice.quantity(), choice.total()]).toEqual([1, 50]);
  });
});
