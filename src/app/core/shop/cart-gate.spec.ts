/*
 * Runs the real `CartGate` against fake providers, so that the option switches, the cart's lines
 * and the back-end's answer decide each result. The fakes read `lines` and `answer` at the moment
 * they are called, which lets a test change either between two calls. Within one test every
 * `gate()` call yields the same instance, and with it the comparisons it remembers; the next test
 * starts with a new one.
 */
import { TestBed } from '@angular/core/testing';
import { DataOption } from '@core/client/data-option';
import { Alerts } from '@core/overlays/alerts';
import { DevicePlatform } from '@device/device-platform';
import { CartChecks } from './cart-checks';
import { CartGate } from './cart-gate';
import { CartItem } from './cart-item';
import { ProductProvider } from './product-provider';

const line = (own: Partial<CartItem> = {}): CartItem => ({ id: 1, title: 'Mug', image: '', ...own });
let lines: CartItem[];
let answer: object;
const company = vi.fn(() => Promise.resolve(answer));
const origin = vi.fn(() => Promise.resolve(answer));

/**
 * Switches the named options on before it hands out the gate. Calling it again in the same test
 * doesn't make the gate forget what it was told.
 */
function gate(...on: string[]): CartGate {
  TestBed.inject(DataOption).setOptions(Object.fromEntries(on.map((key) => [key, 'YES'])));
  return TestBed.inject(CartGate);
}

beforeEach(() => {
  lines = [line()];
  answer = { result: 'success', is_different: true };
  // The two mocks outlive a test. Clearing drops their recorded calls but keeps their
  // implementation, so the call counts below belong to one test alone.
  company.mockClear();
  origin.mockClear();
  // The fake `busy` runs the work straight away and returns its promise, so a rejected comparison
  // reaches the test as it would reach a page.
  TestBed.configureTestingModule({
    providers: [
      { provide: DevicePlatform, useValue: { isPreview: true } },
      { provide: ProductProvider, useValue: { getGoods: () => Promise.resolve(lines) } },
      { provide: Alerts, useValue: { busy: (_: string, work: () => unknown) => work() } },
      {
        provide: CartChecks,
        useValue: { isProductHaveDifferentCompany: company, isProductShipmentOriginDiff: origin },
      },
    ],
  });
});

describe('the gate into the cart', () => {
  // Each row gives the marks of the second cart line, the flag of the new goods and the expected
  // answer. A missing flag, an empty one and "NO" all count as "NO".
  it.each<[string, Partial<CartItem>, string | undefined, boolean]>([
    ['an ordinary product', {}, undefined, false],
    ['a booking', { is_booking_product: 'YES' }, undefined, true],
    [
      'what is marked as no booking first',
      { is_booking_product: 'NO', is_reservation_product: 'YES' },
      undefined,
      false,
    ],
    ['a product without the flag', {}, 'NO', false],
    ['a product with an empty flag', { nft_enabled: '' }, undefined, false],
    ['a product with the flag', { nft_enabled: 'YES' }, undefined, true],
  ])('beside %s', async (_, own, nft_enabled, isOther) => {
    // The plain line comes first, so a gate that looked at the first line alone would miss the
    // booking.
    lines = [line(), line(own)];
    expect(await gate().isOtherKind({ id: 2, nft_enabled }, { minds: 'nft' })).toBe(isOther);
  });

  it('knows school products by their SKU, and asks nobody', async () => {
    // The line with the empty SKU is passed over. Otherwise it would count as no school product
    // and set "ZAMSCH-2" apart.
    lines = [line({ sku: '' }), line({ sku: 'ZAMSCH-1' })];
    // With both options on, the school rule has to win before any comparison is chosen.
    const school = gate('school_enabled', 'multi_vendor_enabled');
    expect(await school.isOtherSeller({ id: 2, sku: 'ZAMSCH-2' })).toBe(false);
    expect(await school.isOtherSeller({ id: 2 })).toBe(true);
    // One product without a SKU is enough to call the pair alike here, unlike goods without a SKU
    // beside a school line in the cart.
    expect(await school.areOfOtherSellers({ id: 1 }, { id: 2, sku: 'ZAMSCH-2' })).toBe(false);
    expect(company).not.toHaveBeenCalled();
  });

  it.each([
    [['multi_vendor_enabled', 'vendor_enabled'], company, origin],
    [['multi_merchant_enabled'], company, origin],
    [['vendor_enabled'], origin, company],
  ])('asks the back-end what %j wants to know', async (on, asked, other) => {
    expect(await gate(...on).isOtherSeller({ id: 2 })).toBe(true);
    // The id of the cart's first line goes first, then that of the new goods.
    expect(asked).toHaveBeenCalledWith(1, 2);
    expect(other).not.toHaveBeenCalled();
  });

  it('asks nothing about an empty cart, nor for a client without sellers', async () => {
    expect(await gate().isOtherSeller({ id: 2 })).toBe(false);
    lines = [];
    expect(await gate('vendor_enabled').isOtherSeller({ id: 2 })).toBe(false);
    expect(origin).not.toHaveBeenCalled();
  });

  // Three questions make two calls: the error isn't remembered, the second answer is, and the
  // third question is met from memory. The remembered value is `false`, so the gate must test for
  // `undefined` and not for a falsy value.
  it('asks until somebody can tell, and then no more', async () => {
    answer = { result: 'error' };
    await expect(gate('vendor_enabled').isOtherSeller({ id: 2 })).rejects.toThrow();
    answer = { result: 'success', is_different: false };
    for (let round = 0; round < 2; round++) {
      expect(await gate('vendor_enabled').isOtherSeller({ id: 2 })).toBe(false);
    }
    expect(origin).toHaveBeenCalledTimes(2);
  });

  it('takes goods that could not be compared for alike only where the page wants so', async () => {
    answer = { result: 'error' };
    await expect(gate('vendor_enabled').isOtherSeller({ id: 2 })).rejects.toThrow();
    expect(await gate('vendor_enabled').isOtherSeller({ id: 2 }, { isLenient: true })).toBe(false);
  });
});
