/*
 * Runs payNow for one order per row and notes page openings and web addresses in one shared list,
 * so their order is checked too. Browser, platform and navigation are fakes; the payment flow
 * between them is the real one.
 */
import { TestBed } from '@angular/core/testing';
import { DataOption } from '@core/client/data-option';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { BrowserTab } from '@device/browser-tab';
import { DevicePlatform } from '@device/device-platform';
import { PaymentStep } from './payment-step';

const onTop = 'page on top';
const asRoot = 'page as root';
const gateway = 'https://pay.example/7';

/** Where the buyer is led, in order. The popup is walked through in the browser. */
it.each<[string, number, 'iPhone' | 'Android phone', string[]]>([
  ['manual', 90, 'Android phone', [onTop]],
  ['dana', 90, 'Android phone', [onTop]],
  ['vt', 90, 'iPhone', [onTop, gateway]],
  ['vt', 0, 'Android phone', [onTop]],
  ['senangpay', 90, 'Android phone', [asRoot, gateway]],
  ['moneris', 90, 'Android phone', [gateway, asRoot]],
  ['stripe_payment', 90, 'iPhone', [gateway, asRoot]],
  ['stripe_payment', 0, 'iPhone', [onTop]],
])('an order with "%s" over %d on an %s leads to %j', async (payment_type, total, phone, way) => {
  const steps: string[] = [];
  const step = (name: string) => () => Promise.resolve(steps.push(name));
  const visit = async (url: string) => {
    steps.push(url);
    return { isBack: Promise.resolve() };
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: BrowserTab, useValue: { visit } },
      { provide: DevicePlatform, useValue: { isPreview: true, isIos: phone === 'iPhone' } },
      { provide: PageNavProvider, useValue: { openPage: step(asRoot), pushPage: step(onTop) } },
    ],
  });
  // roadOf drops the gateway of a type whose option is off, so this must be on before payNow for
  // "vt" over 90 to reach the address.
  TestBed.inject(DataOption).setOption('vt_payment_service', 'YES');
  const page = { url: 'transaction-detail', id: 7 };
  await TestBed.inject(PaymentStep).payNow({ payment_type, total, order_id: 7, url: gateway, page });
  // A total of 0 skips the type's own road: "stripe_payment" over 90 gives gateway, then root
  // page, but over 0 just the page on top.
  expect(steps).toEqual(way);
});
