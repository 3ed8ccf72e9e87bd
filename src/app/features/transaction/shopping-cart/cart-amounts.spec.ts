import { TestBed } from '@angular/core/testing';
import { ApiService } from '@core/backend/api-service';
import { ApiFunction } from '@core/backend/api-urls';
import { DataOption } from '@core/client/data-option';
import { Toasts } from '@core/overlays/toasts';
import { CartItem } from '@core/shop/cart-item';
import { ProductProvider } from '@core/shop/product-provider';
import { UserData } from '@core/user/user-data';
import { DevicePlatform } from '@device/device-platform';
import { CartAddress } from './cart-address';
import { CartAmounts } from './cart-amounts';
import { CartBuyer } from './cart-buyer';
import { CartDelivery } from './cart-delivery';
import { CartLines } from './cart-lines';
import { CartOptions } from './cart-options';
import { CartTip } from './cart-tip';
import { CartVoucher } from './cart-voucher';

describe('What the cart costs', () => {
  const parts = [
    CartAddress,
    CartAmounts,
    CartBuyer,
    CartDelivery,
    CartLines,
    CartOptions,
    CartTip,
    CartVoucher,
  ];
  const show = vi.fn();
  let answers: Partial<Record<ApiFunction, unknown>>;
  let asked: string[];

  const answer = (name: ApiFunction) => {
    asked.push(name);
    return name in answers ? Promise.resolve(answers[name]) : Promise.reject(new Error('lost'));
  };
  const services = { getWithToken: answer, postWithToken: answer, postWithTokenInBody: answer };
  const lamp = (qty: number): CartItem => ({ id: 1, title: 'Lamp', image: '', price: 100, qty });
  const total = () => TestBed.inject(CartAmounts).totals().total;
  async function refill() {
    await TestBed.inject(ProductProvider).emptyProducts();
    await TestBed.inject(ProductProvider).insertProduct([lamp(1)]);
  }
  const settle = async () => {
    for (let round = 0; round < 3; round++) {
      TestBed.tick();
      await vi.advanceTimersByTimeAsync(1000);
    }
  };

  beforeEach(async () => {
    vi.useFakeTimers();
    asked = [];
    answers = {
      check_membership_group_discount: { success: true, data: { discount_value: '10' } },
      calculate_tax: { taxes: [{ label: 'Tax', value: '9' }], total: '9' },
      check_free_delivery_by_cart_amount: { result: 'success' },
    };
    TestBed.configureTestingModule({
      providers: [
        ...parts,
        { provide: ApiService, useValue: services },
        { provide: DevicePlatform, useValue: { isPreview: true } },
        { provide: Toasts, useValue: { show } },
      ],
    });
    TestBed.inject(DataOption).setOptions({
      membership_group_discount_enabled: 'YES',
      tax_enabled: 'YES',
      feature_minimum_order_amount_enabled: 'YES',
    });
    await TestBed.inject(UserData).setUser({ id: 501 });
    await TestBed.inject(ProductProvider).insertProduct([lamp(1)]);
    TestBed.inject(CartAmounts);
    await settle();
  });
  afterEach(() => void vi.useRealTimers());

  it('asks for the tax once the discount is known', () => {
    expect(total()).toBe(99);
    expect(asked.filter((name) => name === 'calculate_tax')).toHaveLength(1);
  });

  it('takes the delivery off while the cart is worth it, and says so once', async () => {
    TestBed.inject(CartDelivery).deliveryPrice.set(50);
    expect(total()).toBe(149);
    answers.check_free_delivery_by_cart_amount = { result: 'success', code: 'free' };
    for (const qty of [2, 3]) {
      await TestBed.inject(ProductProvider).insertProduct([lamp(qty)]);
      await settle();
    }
    expect(total()).toBe(279);
    expect(show).toHaveBeenCalledOnce();
    answers.check_free_delivery_by_cart_amount = { result: 'success', code: 'delivery-charged' };
    await TestBed.inject(ProductProvider).insertProduct([lamp(1)]);
    await settle();
    expect(total()).toBe(149);
  });

  it('keeps what it knows when no answer comes, and takes a tax of nothing for an answer', async () => {
    const known = { ...answers };
    answers = {};
    await TestBed.inject(ProductProvider).insertProduct([lamp(2)]);
    await settle();
    expect(total()).toBe(189);
    expect(TestBed.inject(CartAmounts).isAsking()).toBe(false);
    answers = { ...known, calculate_tax: { taxes: [], total: 0 } };
    TestBed.inject(CartAmounts).askAgain();
    await settle();
    expect(total()).toBe(180);
  });

  it.each([
    ['another buyer', () => TestBed.inject(UserData).setUser({ id: 502 }), 100],
    ['an emptied cart', () => TestBed.inject(ProductProvider).emptyProducts(), 0],
    ['a cart that was emptied and filled elsewhere', refill, 100],
  ])('starts anew with %s', async (_, change, left) => {
    TestBed.inject(CartDelivery).deliveryPrice.set(50);
    TestBed.inject(CartTip).updateTipList('7');
    expect(total()).toBe(156);
    answers = {};
    await change();
    expect(total()).toBe(left);
    await settle();
    expect(total()).toBe(left);
  });
});
