/*
 * Runs `OneKindCart` with the real `ProductProvider` on top of a mocked storage, so that the
 * cart's lines can be read back after each attempt. The alerts are mocks too and stand for the
 * user's answers: whether the cart may be emptied, and where to go next.
 */
import { TestBed } from '@angular/core/testing';
import { DevicePlatform } from '@device/device-platform';
import { KeyValueStorage } from '@device/key-value-storage';
import { CartItem } from './cart-item';
import { OneKindCart } from './one-kind-cart';
import { ProductProvider } from './product-provider';
import { ShopAlerts } from './shop-alerts';

const line = (id: number, own: Partial<CartItem> = {}): CartItem => ({ id, title: '', image: '', ...own });
const booking = line(2, { is_booking_product: 'YES', qty: 1 });
const alerts = {
  askToEmptyForKind: vi.fn(),
  askWhereNext: vi.fn(() => Promise.resolve('checkout')),
  tellFailure: vi.fn(),
};
const storage = { get: vi.fn(), set: vi.fn(), remove: vi.fn() };

async function add(...inCart: CartItem[]) {
  storage.get.mockResolvedValue(inCart);
  const next = await TestBed.inject(OneKindCart).add(booking, 'booking');
  const lines = await TestBed.inject(ProductProvider).getProducts();
  return { next, ids: lines.map(({ id }) => id) };
}

beforeEach(() => {
  vi.clearAllMocks();
  // Clearing forgets the calls but keeps what a mock has been told to return, so a rejection set
  // by one test would otherwise outlast it.
  storage.set.mockResolvedValue(undefined);
  TestBed.configureTestingModule({
    providers: [
      { provide: DevicePlatform, useValue: { isPreview: true } },
      { provide: KeyValueStorage, useValue: storage },
      { provide: ShopAlerts, useValue: alerts },
    ],
  });
});

describe('a booking on its way into the cart', () => {
  it('joins other bookings without a question', async () => {
    expect(await add(line(1, { is_booking_product: 'YES' }))).toEqual({ next: 'checkout', ids: [1, 2] });
    expect(alerts.askToEmptyForKind).not.toHaveBeenCalled();
  });

  it.each([
    [true, { next: 'checkout', ids: [2] }],
    [false, { next: undefined, ids: [1, 3] }],
  ])('takes the place of other goods only when the user agrees: %s', async (agrees, outcome) => {
    alerts.askToEmptyForKind.mockResolvedValue(agrees);
    expect(await add(line(1, { is_booking_product: 'YES' }), line(3))).toEqual(outcome);
  });

  it('says that it has failed when the cart can’t be stored', async () => {
    storage.set.mockRejectedValue(new Error('The phone is full'));
    // An empty cart has room without a question, so the failure comes from storing the booking.
    expect(await add()).toEqual({ next: undefined, ids: [] });
    expect(alerts.tellFailure).toHaveBeenCalled();
    expect(alerts.askWhereNext).not.toHaveBeenCalled();
  });
});
