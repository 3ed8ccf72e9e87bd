/*
 * Checks which device, navigation, file or cart service an action ends up calling, and with which
 * arguments. A setup function swaps those services for fakes that append their calls to one shared
 * list, while FuncProvider and the code between it and the fakes run for real. A test starts an
 * action by its request or through a tapped element, then waits until the list equals the expected
 * calls, because the provider returns before the action is done. Platform flags and client
 * settings are set beforehand, since they decide the route an action takes.
 */
import { TestBed } from '@angular/core/testing';
import { NavController } from '@ionic/angular/nav-controller';
import { AppData } from '@core/client/app-data';
import { DataOption } from '@core/client/data-option';
import { FileFunctions } from '@core/files/file-functions';
import { modalPages } from '@core/overlays/modals';
import { FuncShoppingCart } from '@core/shop/func-shopping-cart';
import { BrowserTab } from '@device/browser-tab';
import { DevicePlatform } from '@device/device-platform';
import { InAppBrowser } from '@device/in-app-browser';
import { OutsideApps } from '@device/outside-apps';
import { Sharing } from '@device/sharing';
import { ActionRequest } from './actions';
import { FuncProvider } from './func-provider';

/** Everything an action can reach outside of this code, as one record of calls. */
function setUp(platform: Partial<DevicePlatform>) {
  // One entry per call, the name first and the arguments after it. Tests compare the whole list,
  // so a call too many fails them just as a missing one does.
  const calls: unknown[][] = [];
  // Builds an object with one async method per name: record('pop') gives { pop }, and calling it
  // appends ['pop']. The void keeps the new length of the list, which push returns, out of the
  // promise.
  const record = (...names: string[]) =>
    Object.fromEntries(
      names.map((name) => [name, async (...given: unknown[]) => void calls.push([name, ...given])]),
    );
  // The three openers share the method name open, so each writes its own label; otherwise the list
  // could not tell which of them got the address.
  const outside = { open: async (address: string) => void calls.push(['outside', address]) };
  const tab = { open: async (address: string) => void calls.push(['tab', address]) };
  // The look is recorded as well, since a hidden address bar shows nowhere else in the call.
  const inApp = { open: async (address: string, look: object) => void calls.push(['in-app', address, look]) };

  // Has to run before the first inject, because TestBed takes no more providers once its injector
  // exists. AppData and DataOption are not replaced, so tests set their values on the real
  // services.
  TestBed.configureTestingModule({
    providers: [
      { provide: DevicePlatform, useValue: platform },
      { provide: OutsideApps, useValue: outside },
      { provide: BrowserTab, useValue: tab },
      { provide: InAppBrowser, useValue: inApp },
      { provide: Sharing, useValue: { ...record('share'), copies: async () => [], isAvailable: true } },
      { provide: NavController, useValue: record('navigateRoot', 'navigateForward', 'pop') },
      { provide: FileFunctions, useValue: record('openFile', 'downloadFile', 'uploadFile') },
      { provide: FuncShoppingCart, useValue: record('addToCart', 'addMultipleToCart', 'createTransaction') },
      { provide: modalPages, useValue: {} },
    ],
  });
  // The share_social row expects this name at the end of its subject, "Share App Kelombari".
  TestBed.inject(AppData).appName = 'Kelombari';
  return calls;
}

const phone = { isPhone: true, isPreview: false, isAndroid: true, isIos: false, isMobile: true };
/**
 * With isPreview set, changeAppPage hands telephone links straight to OutsideApps instead of
 * running tap_to_call.
 */
const preview = { isPhone: false, isPreview: true, isAndroid: false, isIos: false, isMobile: false };
const item = { id: 7, title: 'Beans', image: '' };
const file = { file_url: 'https://api.example/v1/get-file?filename=menu.pdf' };

describe('on a phone', () => {
  // A row is a request followed by the calls it must cause, in order; the rest parameter below
  // gathers them into the expected list. The navigator_launch row gives no destination, so its
  // address shows the provider's default coordinates. No YouTube key is set here, which is why the
  // video row ends in the browser tab.
  it.each<[ActionRequest, ...unknown[][]]>([
    [{ action: 'open_page', data: { url: 'home-1', id: 0 } }, ['navigateRoot', '/home-1', {}]],
    [
      { action: 'push_page', data: { url: 'article-detail-1', id: 512 } },
      ['navigateForward', '/article-detail-1/512'],
    ],
    [{ action: 'pop_page', data: {} }, ['pop']],
    [{ action: 'add_to_cart', data: item }, ['addToCart', item]],
    [{ action: 'add_multiple_to_cart', data: [item] }, ['addMultipleToCart', [item]]],
    [
      { action: 'share_article', data: { message: 'Rain', url: ' https://a.example', file: '' } },
      [
        'share',
        {
          text: 'Rain https://a.example',
          subject: 'Share Article',
          chooserTitle: 'Share this article using',
        },
      ],
    ],
    [
      { action: 'share_social', data: { url: 'https://a.example' } },
      [
        'share',
        {
          text: 'Use this app: https://a.example',
          subject: 'Share App Kelombari',
          chooserTitle: 'Complete action using',
        },
      ],
    ],
    [
      { action: 'share_social', data: { appName: 'email', to: 'hi@a.example', subject: '', message: '' } },
      ['outside', 'mailto:hi@a.example'],
    ],
    [
      { action: 'direct_whatsapp', data: { phone_no: '+62 812', message: 'Hi & bye' } },
      ['outside', 'https://wa.me/62812?text=Hi%20%26%20bye'],
    ],
    [{ action: 'tap_to_call', data: { number: '+62 (0) 812-34' } }, ['outside', 'tel:+6281234']],
    [
      { action: 'navigator_launch', data: {} },
      [
        'outside',
        'https://www.google.com/maps/dir/?api=1&destination=-6.175559%2C106.82722&travelmode=driving',
      ],
    ],
    [{ action: 'open_url', data: { url: 'https://a.example' } }, ['tab', 'https://a.example']],
    [
      { action: 'open_url', data: { url: 'https://a.example', hide_url: 'YES' } },
      ['in-app', 'https://a.example', { showAddress: false }],
    ],
    [{ action: 'open_file', data: file }, ['openFile', file]],
    [{ action: 'download_file', data: file }, ['downloadFile', file]],
    [{ action: 'upload_file', data: { uploadId: 3 } }, ['uploadFile', { uploadId: 3 }]],
    [
      { action: 'youtube_video_play', data: { videoUrl: 'https://v.example/embed/abc?x=1' } },
      ['tab', 'https://v.example/embed/abc?x=1'],
    ],
  ])('$action', async (request, ...expected) => {
    const calls = setUp(phone);
    TestBed.inject(FuncProvider).execFunction(request);
    // Handlers for the cart, files and sharing import their code first, so the call is not yet in
    // the list when execFunction returns.
    await vi.waitFor(() => expect(calls).toEqual(expected));
  });

  // Numbers as people type them, beside what must be dialled. A slash is the hard case: "021 555
  // 0102 / 0103" names two numbers and dials the first, while "0049 6221 / 123456" is a single
  // one. A # has to become %23, but a number that already holds %23 must not be encoded twice.
  it.each([
    ['(0812) 3456-7890 (WA)', '081234567890'],
    ['Telp. (021) 555.0102', '0215550102'],
    ['+62 812 3456 7890, WhatsApp only', '+6281234567890'],
    ['021 555 0102 / 0103', '0215550102'],
    ['030/555 01 02', '0305550102'],
    ['0049 6221 / 123456', '00496221123456'],
    ['1-800-COFFEE', '1800COFFEE'],
    ['021 555 0102,,123#', '0215550102,,123%23'],
    ['*123#', '*123%23'],
    ['*123%23', '*123%23'],
    ['+62%20812%203456%207890', '+6281234567890'],
    ['112', '112'],
  ])('calls %s', async (number, dialled) => {
    const calls = setUp(phone);
    TestBed.inject(FuncProvider).execFunction({ action: 'tap_to_call', data: { number } });
    await vi.waitFor(() => expect(calls).toEqual([['outside', `tel:${dialled}`]]));
  });

  // Eight spellings of one film. All must come down to the id abc, and extras such as list, si, t
  // or feature must not reach the watch page.
  it.each([
    'https://v.example/watch?v=abc&t=9',
    'https://www.youtube.com/embed/abc?list=L',
    'https://youtu.be/abc?si=TOKEN',
    'https://youtube.com/shorts/abc?si=TOKEN',
    'https://www.youtube.com/live/abc?feature=share',
    'https://m.youtube.com/watch?app=desktop&v=abc',
    'https://youtu.be/watch?v=abc',
    'https://youtu.be/embed/abc',
  ])('plays %s in the YouTube application when the client has a key for it', async (videoUrl) => {
    const calls = setUp(phone);
    // Must be set before the action starts, as the provider reads the option while it handles the
    // request. Without a key the same film would go through openUrl.
    TestBed.inject(DataOption).setOption('youtube_internal_key', 'key');
    TestBed.inject(FuncProvider).execFunction({ action: 'youtube_video_play', data: { videoUrl } });
    await vi.waitFor(() => expect(calls).toEqual([['outside', 'https://www.youtube.com/watch?v=abc']]));
  });
});

// Two routes to a call differ here: the action must leave no entry, the tapped link exactly one.
it('calls nobody from a preview, but leaves the links to call to the browser', async () => {
  const calls = setUp(preview);
  TestBed.inject(FuncProvider).execFunction({ action: 'tap_to_call', data: { number: '1' } });
  TestBed.inject(FuncProvider).changeAppPage({ href: 'tel:2' });
  await vi.waitFor(() => expect(calls).toEqual([['outside', 'tel:2']]));
});

it('only logs an action that does not exist', () => {
  setUp(phone);
  // The replaced warn keeps the expected message out of the test output and records it for the
  // check below.
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  // Names are matched with their case, so OPEN_PAGE is unknown although open_page exists. The cast
  // gets the wrong name past the compiler.
  TestBed.inject(FuncProvider).execFunction({ action: 'OPEN_PAGE', data: {} } as never);
  // No waiting is needed: an unknown name is reported before execFunction returns.
  expect(warn).toHaveBeenCalledWith('Function OPEN_PAGE not implemented yet!');
});

describe('buttons and links in the content of the client', () => {
  // The element's type is taken from the method's own signature, so the rows stop compiling when
  // it changes.
  it.each<[string, Parameters<FuncProvider['changeAppPage']>[0], unknown[]]>([
    [
      'a page',
      { handler: "changeAppPage('article-detail-1/12')" },
      ['navigateForward', '/article-detail-1/12'],
    ],
    ['home', { handler: "changeAppPage('home-1/4')" }, ['navigateForward', '/image-only/9']],
    ['home, in typed quotes', { handler: 'changeAppPage(“home”)' }, ['navigateForward', '/image-only/9']],
    ['home, in a template', { handler: 'changeAppPage(`home`)' }, ['navigateForward', '/image-only/9']],
    ['the tile home', { handler: "changeAppPage('home-3-2/4')" }, ['navigateForward', '/home-3-2/4']],
    ['login as a guest', { handler: "changeAppPage('login-1')" }, ['navigateForward', '/login-1']],
    ['an address', { handler: 'window.open("https://a.example/(x)")' }, ['tab', 'https://a.example/(x)']],
    [
      'a page, after a call of another kind',
      { handler: "track('tap'); changeAppPage('setting')" },
      ['navigateForward', '/setting'],
    ],
    [
      'a link without address bar',
      { href: 'https://a.example', hidesUrl: true },
      ['in-app', 'https://a.example', { showAddress: false }],
    ],
    ['a telephone link', { href: 'tel:0812' }, ['outside', 'tel:0812']],
  ])('%s', async (_, element, expected) => {
    const calls = setUp(phone);
    // Whatever number a home handler carries, it must lead to this template and id: "home-1/4"
    // becomes /image-only/9. "home-3-2/4" is a page of its own and keeps its address.
    Object.assign(TestBed.inject(AppData), { homeTemplate: 'image-only', homeId: '9' });
    TestBed.inject(FuncProvider).changeAppPage(element);
    await vi.waitFor(() => expect(calls).toEqual([expected]));
  });
});
