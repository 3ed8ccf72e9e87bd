/*
 * Exercises `FuncShoppingCart` together with the real `ProductProvider` and `KeyValueStorage`;
 * HTTP alone is faked, and single storage calls are made to fail where a test needs it. Changes go
 * in through the cart and are read back through the store, so the tests cover both how lines are
 * joined and how changes follow one another. The last test leaves the stored lines aside and
 * follows an order to the back-end.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { AppData } from '@core/client/app-data';
import { AppEvents } from '@core/client/app-events';
import { DevicePlatform } from '@device/device-platform';
import { KeyValueStorage } from '@device/key-value-storage';
import { CartItem, ReservationCartData } from './cart-item';
import { FuncShoppingCart } from './func-shopping-cart';
import { ProductProvider } from './product-provider';

describe('The shopping cart', () => {
  let cart: FuncShoppingCart;
  let store: ProductProvider;
  let storage: KeyValueStorage;

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        { provide: DevicePlatform, useValue: { isPreview: true } },
      ],
    });
    cart = TestBed.inject(FuncShoppingCart);
    store = TestBed.inject(ProductProvider);
    storage = TestBed.inject(KeyValueStorage);
  });

  const line = (id: CartItem['id'], qty: number, more: Partial<CartItem> = {}): CartItem => ({
    id,
    title: `Item ${id}`,
    image: '',
    qty,
    ...more,
  });
  const quantities = (lines: readonly CartItem[]) => lines.map(({ id, qty }) => [id, qty]);

  describe('when something is added again', () => {
    // One ticket per name, so the quantity and the number of persons agree from the start. The
    // cast is needed because the contact fields are left out.
    const ticket = (...names: string[]) =>
      line('5_1', names.length, {
        is_reservation_product: 'YES',
        data_reservation: {
          name: names[0],
          persons: names.map((fullname) => ({ fullname })),
        } as ReservationCartData,
      });
    const steps = (unit_price: number) => [{ min_qty: 3, max_qty: null, unit_price }];
    const stay = (hotel_room_date: string, qty: number) => line(5, qty, { is_hotel: 'YES', hotel_room_date });
    const service = (bookingTime: string) => line(5, 1, { is_service: 'YES', bookingTime });
    const booking = (booking_date: string) =>
      line(5, 1, { is_booking_product: 'YES', data_booking: { booking_product_id: 5, booking_date } });

    // Each row holds the line in the cart, the item added with the same id, and the fields the
    // joined line must show. Products add up, 3 + 2 = 5, and take over all cost fields of the
    // newer item, even those it lacks: that is why `initial_fee` and `wholesale_prices` end as
    // `undefined`, while the note stays. Stays, services and bookings are replaced whole, so a
    // stay for 2 rooms followed by one for 1 leaves 1, not 3. Reservations append persons.
    it.each<[string, CartItem, CartItem, Partial<CartItem>]>([
      [
        'adds up a product, at the new price',
        line(5, 3, { price: 10, initial_fee: 1, product_notes: 'red' }),
        line(5, 2, { price: 12 }),
        { qty: 5, price: 12, initial_fee: undefined, product_notes: 'red' },
      ],
      [
        'takes the new steps with the new price',
        line(5, 3, { price: 8, default_unit_price: 10, wholesale_prices: steps(8) }),
        line(5, 2, { price: 9, default_unit_price: 11, wholesale_prices: steps(9) }),
        { qty: 5, price: 9, default_unit_price: 11, wholesale_prices: steps(9) },
      ],
      [
        'forgets steps that are no more',
        line(5, 3, { price: 8, default_unit_price: 10, wholesale_prices: steps(8) }),
        line(5, 2, { price: 10 }),
        { qty: 5, price: 10, wholesale_prices: undefined },
      ],
      ['adds up shares', line(5, 1, { is_crowdfunding_product: 'YES' }), line(5, 1), { qty: 2 }],
      ['takes the newer stay', stay('2030-01-01', 2), stay('2030-02-01', 1), stay('2030-02-01', 1)],
      ['takes the newer service time', service('09:00'), service('11:00'), service('11:00')],
      ['takes the newer booking', booking('2030-01-01'), booking('2030-02-01'), booking('2030-02-01')],
      [
        'keeps every participant of a reservation, at the new price',
        { ...ticket('Ann', 'Bob'), price: 50 },
        { ...ticket('Cid'), price: 60 },
        { ...ticket('Ann', 'Bob', 'Cid'), price: 60 },
      ],
    ])('%s', async (_, first, second, joined) => {
      // Items 4 and 6 surround the tested line to show that joining keeps its place and leaves its
      // neighbours in the cart.
      await cart.addToCart(line(4, 1));
      await cart.addToCart(first);
      await cart.addToCart(line(6, 1));
      await cart.addToCart(second);
      const lines = await store.getProducts();
      expect(lines.map(({ id }) => id)).toEqual([4, first.id, 6]);
      expect(lines[1]).toMatchObject(joined);
    });

    // Without its own case in `joined`, the second flight would get the quantity 0 + 0 = 0 and no
    // longer equal the first.
    it('gives a flight no quantity', async () => {
      const flight: CartItem = { id: 5, title: 'To Makassar', image: '' };
      await cart.addToCart(flight);
      await cart.addToCart(flight);
      expect(await store.getProducts()).toEqual([flight]);
    });

    // Ids are compared with `===`, so a caller that turns an id into text creates a second line.
    it('tells the number 5 from the text "5"', async () => {
      await cart.addToCart(line(5, 1));
      await cart.addToCart(line('5', 1));
      expect(quantities(await store.getProducts())).toEqual([
        [5, 1],
        ['5', 1],
      ]);
    });

    // Here the added quantity replaces the one in the cart: item 5 goes from 3 to 2. Item 6 comes
    // twice in one list; its first entry makes the line and its second sets it to 4, so the last
    // one counts.
    it('sets the quantities that a list of products asks for', async () => {
      await cart.addToCart(line(5, 3));
      await cart.addMultipleToCart([line(5, 2), line(6, 1), line(6, 4)]);
      expect(quantities(await store.getProducts())).toEqual([
        [5, 2],
        [6, 4],
      ]);
    });
  });

  it('loses none of several changes made at once', async () => {
    await cart.addToCart(line(1, 1));
    // None of these changes is awaited, so each must build on the result of the one before.
    // Emptying drops item 1, items 2, 3 and 4 follow, 3 is removed, and 2 is added once more: 1 +
    // 1 = 2.
    void store.emptyProducts();
    void cart.addToCart(line(2, 1));
    void cart.addMultipleToCart([line(3, 1), line(4, 1)]);
    void cart.removeProduct({ id: 3 });
    void cart.addToCart(line(2, 1));
    // Whoever opens the cart right after adding something finds it there.
    expect(quantities(await store.getProducts())).toEqual([
      [2, 2],
      [4, 1],
    ]);
  });

  it('shows what is stored when a change fails, and carries on with the next', async () => {
    await cart.addToCart(line(1, 1));
    // Two writes fail, then the real `set` takes over again. The first failure meets the repeated
    // item 1, the second meets item 2, and item 3 is stored.
    vi.spyOn(storage, 'set')
      .mockRejectedValueOnce(new Error('full'))
      .mockRejectedValueOnce(new Error('full'));
    await expect(cart.addToCart(line(1, 1))).rejects.toThrow('full');
    // The quantity is back at 1: a change that couldn't be stored must not stay visible.
    expect(quantities(store.products())).toEqual([[1, 1]]);

    // Both changes start before either is awaited. The second must neither be rejected along with
    // the first nor carry item 2 into the cart.
    const failing = cart.addToCart(line(2, 1));
    const next = cart.addToCart(line(3, 1));
    await expect(failing).rejects.toThrow('full');
    await next;
    expect(quantities(store.products())).toEqual([
      [1, 1],
      [3, 1],
    ]);
    expect(await storage.get('shopping_cart')).toEqual(store.products());
  });

  it('tells everybody that it was emptied, but not when that failed', async () => {
    const removed = vi.fn();
    TestBed.inject(AppEvents).on('cart:removed').subscribe(removed);
    await cart.addToCart(line(1, 1));

    // With the removal refused, the line must stay and nobody may hear of an empty cart. The
    // second attempt uses the real storage and publishes the event once.
    vi.spyOn(storage, 'remove').mockRejectedValueOnce(new Error('busy'));
    await expect(store.emptyProducts()).rejects.toThrow('busy');
    expect(removed).not.toHaveBeenCalled();
    expect(store.products()).toHaveLength(1);

    await store.emptyProducts();
    expect(removed).toHaveBeenCalledOnce();
    expect(store.products()).toHaveLength(0);
  });

  it('becomes an order that carries a fresh token in its body alone', async () => {
    const base = TestBed.inject(AppData).apiBaseUrl;
    const http = TestBed.inject(HttpTestingController);
    // The payload brings a token of its own, to show that the fresh one replaces it.
    const payload = { product_ids: 1, qtys: 1, name: 'Ann', email: '', payment_type: 'manual', token: 'old' };
    // Not awaited yet: the promise can't settle until both requests below have been answered.
    const order = cart.createTransaction(payload, { company_id: 9 });

    http.expectOne(`${base}/v1/generate-token`).flush({ token: 'fresh' });
    // The order goes out some time after the token has arrived. `expectOne` throws while there is
    // no such request, and `waitFor` tries again until there is. The company's id ends up in the
    // address and not in the body.
    const sent = await vi.waitFor(() => http.expectOne(`${base}/v1/companies/9/send-email?lang=`));
    expect(sent.request.body).toEqual({ ...payload, token: 'fresh' });
    expect(sent.request.headers.has('Authorization')).toBe(false);
    sent.flush({ success: true });
    expect(await order).toEqual({ success: true });
  });
});
