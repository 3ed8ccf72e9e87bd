/*
 * Takes `PaymentFlow` mostly through payments by wallet, with the wallet's service, the browser
 * and the user replaced by fakes. Each payment asks for a one-time token, finds or creates the
 * wallet's order, opens its page and then asks how the order stands. The flow remembers created
 * orders between calls, so several tests pay twice with the same instance.
 */
import { TestBed } from '@angular/core/testing';
import { ApiService } from '@core/backend/api-service';
import { Alerts } from '@core/overlays/alerts';
import { UserData } from '@core/user/user-data';
import { DevicePlatform } from '@device/device-platform';
import { InAppBrowser } from '@device/in-app-browser';
import { FuncDana } from './func-dana';
import { Payment, PaymentFlow } from './payment-flow';

const transaction = { id: 7, order_id: 'A-7', total_price: 5 };
const byWallet: Payment = {
  payment_type: 'dana',
  id: 7,
  order_id: 'A-7',
  url: undefined,
  forWallet: { transaction, items: [] },
};

function setUp({ user = { id: 1 } as { id: number } | null, order_status = 'INIT' } = {}) {
  const opened: string[] = [];
  const funcDana = {
    getOtt: vi.fn().mockResolvedValue({ result: 'success', ott: 'once' }),
    createOrder: vi.fn().mockResolvedValue({
      result: 'success',
      data: { acquirementId: 'w7', checkoutUrl: 'https://wallet.example/7' },
    }),
    checkTransaction: vi.fn().mockResolvedValue({ result: 'success', order_status }),
  };
  // The page closes at once. Its answer doesn't matter to a payment by wallet, whose end comes
  // from `checkTransaction`.
  const open = async (url: string) => {
    opened.push(url);
    return { closeAt: async () => true };
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: Alerts, useValue: { busy: (_: string, work: () => unknown) => work() } },
      { provide: ApiService, useValue: {} },
      { provide: DevicePlatform, useValue: { isPhone: true, isPreview: false } },
      { provide: FuncDana, useValue: funcDana },
      { provide: InAppBrowser, useValue: { open } },
      { provide: UserData, useValue: { getUser: async () => user, user: () => user, signOuts: () => 0 } },
    ],
  });
  return { flow: TestBed.inject(PaymentFlow), funcDana, opened };
}

describe('PaymentFlow', () => {
  it('gives the wallet an order once, and asks for that one afterwards', async () => {
    const { flow, funcDana, opened } = setUp();
    // The two calls run one after the other, as each is awaited in its place. The second finds the
    // order that the first has kept under transaction 7.
    expect([await flow.pay(byWallet), await flow.pay(byWallet)]).toEqual([
      { end: 'pending' },
      { end: 'pending' },
    ]);
    expect(funcDana.createOrder).toHaveBeenCalledTimes(1);
    expect(funcDana.checkTransaction).toHaveBeenLastCalledWith(7, 'w7');
    expect(opened).toEqual(Array(2).fill('https://wallet.example/7?ott=once'));
  });

  it('gives it another one when that has expired', async () => {
    // "CLOSED" is neither "SUCCESS" nor "INIT", so the payment counts as expired and the kept
    // order is dropped. That is why the second call creates another.
    const { flow, funcDana } = setUp({ order_status: 'CLOSED' });
    expect(await flow.pay(byWallet)).toEqual({ end: 'expired' });
    await flow.pay(byWallet);
    expect(funcDana.createOrder).toHaveBeenCalledTimes(2);
  });

  // An address in the payment is used together with the record's own `w6`. Without one, `w6` may
  // belong to an expired order, so a new order is made and its `w7` is asked about.
  it.each<[string, Partial<Payment>, asked: string]>([
    ['made just now', {}, 'w7'],
    ['in the order’s record', { url: 'https://wallet.example/6' }, 'w6'],
  ])('asks about the wallet’s order that it has opened, %s', async (_, payment, asked) => {
    const { flow, funcDana } = setUp();
    const forWallet = { transaction, items: [], acquirementId: 'w6' };
    await flow.pay({ ...byWallet, forWallet, ...payment });
    expect(funcDana.checkTransaction).toHaveBeenCalledWith(7, asked);
  });

  it('runs one payment at a time, and is free again however it ends', async () => {
    const { flow, funcDana } = setUp();
    funcDana.getOtt.mockRejectedValueOnce(new Error('No network'));
    // The first call marks the flow as busy before it waits for anything, so the second gets
    // undefined straight away. The rejected token then ends the first as refused, and the mark is
    // taken back even so.
    expect(await Promise.all([flow.pay(byWallet), flow.pay(byWallet)])).toEqual([
      { end: 'refused' },
      undefined,
    ]);
    expect(await flow.pay(byWallet)).toEqual({ end: 'pending' });
  });

  it.each<[string, Partial<Payment>, object]>([
    ['nobody is signed in', {}, { user: null }],
    ['the address is none', { url: 'javascript:alert(1)' }, {}],
    ['a gateway has no address', { payment_type: 'stripe_payment' }, {}],
  ])('opens nothing when %s', async (_, payment, setting) => {
    const { flow, opened } = setUp(setting);
    expect(await flow.pay({ ...byWallet, ...payment })).toEqual({ end: 'refused' });
    expect(opened).toEqual([]);
  });
});
