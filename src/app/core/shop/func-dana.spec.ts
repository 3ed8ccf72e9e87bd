/*
 * Checks what the wallet is sent: the order that `createOrder` builds from a transaction and its
 * items, and the address that `withOneTimeToken` completes.
 */
import { TestBed } from '@angular/core/testing';
import { ApiService } from '@core/backend/api-service';
import { AppData } from '@core/client/app-data';
import { UserData } from '@core/user/user-data';
import { FuncDana, withOneTimeToken } from './func-dana';

// 19.99 * 100 is 1998.9999999999998 in floating point, so cutting off the fraction would charge
// 1998 instead of 1999.
it('asks the wallet for whole hundredths', async () => {
  const post = vi.fn().mockResolvedValue({ result: 'success' });
  TestBed.configureTestingModule({
    providers: [
      { provide: ApiService, useValue: { post } },
      { provide: AppData, useValue: {} },
      { provide: UserData, useValue: {} },
    ],
  });
  await TestBed.inject(FuncDana).createOrder({ id: 4, order_id: 'A-4', total_price: '59.97', comments: '' }, [
    { id: 1, product_price: 19.99, quantity: 3 },
  ]);

  // The order travels as JSON text inside the request, so it is parsed before comparing.
  const [key, { transaction_id, order }] = post.mock.calls[0];
  expect([key, transaction_id]).toEqual(['dana_create_order', 4]);
  expect(JSON.parse(order)).toEqual({
    orderTitle: 'A-4',
    orderAmount: { currency: 'IDR', value: 5997 },
    merchantTransId: 4,
    orderMemo: '-',
    goods: [{ merchantGoodsId: 1, description: '-', price: { currency: 'IDR', value: 1999 }, quantity: 3 }],
  });
});

// An address that already has a query gets "&" instead of a second "?". The "+" must be escaped,
// as many servers read a bare one as a space.
it.each([
  ['https://wallet.example/pay', 'https://wallet.example/pay?ott=a%2Bb'],
  ['https://wallet.example/pay?id=1', 'https://wallet.example/pay?id=1&ott=a%2Bb'],
])('opens %s with the one-time token', (address, withToken) => {
  expect(withOneTimeToken(address, 'a+b')).toBe(withToken);
});
