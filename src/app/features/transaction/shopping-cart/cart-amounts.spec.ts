import { TestBed } from '@angular/core/testing';
import { ApiService } from '@core/backend/api-service';
import { ApiFunction } from '@core/backend/api-urls';
import { DataOption } from '@core/client/data-option';
import { modalPages } from '@core/overlays/modals';
import { Toasts } from '@core/overlays/toasts';
import { CartItem } from '@core/shop/cart-item';
import { ProductProvider } from '@core/shop/product-provider';
import { UserData } from '@core/user/user-data';
import { DevicePlatform } from '@device/device-platform';
import { CartAmounts } from './cart-amounts';
import { CartDestination } from './cart-destination';
import { CartInquiries } from './cart-inquiries';
import { cartParts } from './cart-parts';
import { CartRates, rateKey } from './cart-rates';
import { CartTip } from './cart-tip';
import { DeliveryAlerts } from './delivery-alerts';

describe('What the cart costs', () => {
  const show = vi.fn();
  let answers: Partial<Record<ApiFunction, unknown>>;
  let asked: string[];

  const answer = (name: ApiFunction) => {
    asked.push(name);
    return name in answers ? Promise.resolve(answers[name]) : Promise.reject(new Error('lost'));
  };
  const services = { get: answer, getWithToken: answer, postWithToken: answer, postWithTokenInBody: answer };
  const lamp = (qty: number): CartItem => ({ id: 1, title: 'Lamp', image: '', price: 100, qty });
  const total = () => TestBed.inject(CartAmounts).totals().total;
  async function refill() {
    await TestBed.inject(ProductProvider).emptyProducts();
    await TestBed.inject(ProductProvider).insertProduct([lamp(1)]);
  }
  /** Chooses the only rate there is. */
  async function ship() {
    const anywhere = { id: 4, name: 'Anywhere' };
    TestBed.inject(CartDestination).picked.set({ area: anywhere });
    await settle();
    const rates = TestBed.inject(CartRates);
    rates.choose(rateKey(rates.rates()![0]));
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
      get_shipper_delivery_rates: {
        custom_rates: { success: true, custom_rates: [{ isCustomRate: true, finalRate: '50' }] },
      },
    };
    TestBed.configureTestingModule({
      providers: [
        ...cartParts,
        { provide: ApiService, useValue: services },
        { provide: modalPages, useValue: {} },
        { provide: DevicePlatform, useValue: { isPreview: true } },
        { provide: DeliveryAlerts, useValue: { deliveryServiceNotFound: vi.fn() } },
        { provide: Toasts, useValue: { show } },
      ],
    });
    TestBed.inject(DataOption).setOptions({
      membership_group_discount_enabled: 'YES',
      tax_enabled: 'YES',
      feature_minimum_order_amount_enabled: 'YES',
      custom_delivery_enabled: 'YES',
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
    await ship();
    expect(total()).toBe(149);
    answers.check_free_delivery_by_cart_amount = { result: 'success', code: 'free' };
    for (const qty of [2, 3]) {
      await TestBed.inject(ProductProvider).insertProduct([lamp(qty)]);
      await ship();
    }
    expect(total()).toBe(279);
    expect(show).toHaveBeenCalledOnce();
    answers.check_free_delivery_by_cart_amount = { result: 'success', code: 'delivery-charged' };
    await TestBed.inject(ProductProvider).insertProduct([lamp(1)]);
    await ship();
    expect(total()).toBe(149);
  });

  it('tells a courier what the goods cost in this number', async () => {
    const wholesale_prices = [{ min_qty: 10, max_qty: null, unit_price: 80 }];
    await TestBed.inject(ProductProvider).insertProduct([{ ...lamp(12), wholesale_prices }]);
    expect(TestBed.inject(CartRates).shipment().cart).toMatchObject([{ price: 80 }]);
  });

  it('keeps what it knows when no answer comes, and takes a tax of nothing for an answer', async () => {
    const known = { ...answers };
    answers = {};
    await TestBed.inject(ProductProvider).insertProduct([lamp(2)]);
    await settle();
    expect(total()).toBe(189);
    expect(TestBed.inject(CartInquiries).isStuck()).toBe(true);
    answers = { ...known, calculate_tax: { taxes: [], total: 0 } };
    TestBed.inject(CartInquiries).askAgain();
    await settle();
    expect(total()).toBe(180);
  });

  it.each([
    ['another buyer', () => TestBed.inject(UserData).setUser({ id: 502 }), 100],
    ['an emptied cart', () => TestBed.inject(ProductProvider).emptyProducts(), 0],
    ['a cart that was emptied and filled elsewhere', refill, 100],
  ])('starts anew with %s', async (_, change, left) => {
    await ship();
    TestBed.inject(CartTip).updateTipList('7');
    expect(total()).toBe(156);
    answers = {};
    await change();
    expect(total()).toBe(left);
    await settle();
    expect(total()).toBe(left);
  });
});
