/*
 * Runs the application's actions directly in a browser page and checks which plugins of the
 * emulated phone they call. The harness is bundled once per worker and served from a page of its
 * own, where it puts act on the window; the act fixture passes each request there and returns the
 * result. Tests that need a plugin to fail prepare its answer on the phone before they act.
 */
import { build } from 'esbuild';
import type { ActionRequest } from '../src/app/core/actions/actions';
import { nextAddress } from './fixtures/dialler';
import { expect, PluginError, test as base, type Phone } from './fixtures/phone';
import type {} from './harness/actions';

/** Runs an action on the emulated phone, without a page that would ask for it. */
type Act = (request: ActionRequest) => Promise<unknown>;

/**
 * The bundle has worker scope because it is the same for every test, while act needs the page and
 * the phone of the single test.
 */
const test = base.extend<{ act: Act }, { script: string }>({
  script: [
    async ({}, use) => {
      // The aliases and the definition stand in for the application's own build settings, without
      // which the imports and BUILD_SETTINGS would not resolve. Nothing is written to disk; the
      // result is taken from memory.
      const { outputFiles } = await build({
        entryPoints: ['e2e/harness/actions.ts'],
        alias: { '@core': './src/app/core', '@device': './src/app/device' },
        define: { BUILD_SETTINGS: '{}' },
        tsconfigRaw: { compilerOptions: { experimentalDecorators: true } },
        bundle: true,
        format: 'esm',
        write: false,
      });
      await use(outputFiles[0].text);
    },
    { scope: 'worker' },
  ],
  act: async ({ client, page, phone, script }, use) => {
    expect(phone.calls()).toEqual([]);
    await client.change({});
    // Both routes must be in place before the page is opened, as neither address exists on the
    // server side of the test.
    await page.route('/harness', (route) =>
      route.fulfill({ contentType: 'text/html', body: '<script type="module" src="/harness.js"></script>' }),
    );
    await page.route('/harness.js', (route) =>
      route.fulfill({ contentType: 'text/javascript', body: script }),
    );
    await page.goto('/harness');
    await page.waitForFunction(() => 'act' in window);
    // The request and its result cross between the test and the browser, so both have to be plain
    // data that can be serialised.
    await use((request) => page.evaluate((wanted) => window.act(wanted), request));
  },
});

type Answer = (phone: Phone) => void;
/**
 * Prepares a failure without causing it yet: the returned function sets it on a phone, and the
 * plugin's method then throws with the given code, or with none.
 */
const fails = (plugin: string, method: string, code?: string) => (phone: Phone) =>
  phone.answer(plugin, method, () => {
    throw new PluginError('Refused by the test', code);
  });

test('each action asks the phone for what it stands for', async ({ act, page, phone }) => {
  // Each case names a request, the plugin and method it should reach, and the options that matter.
  // Options beyond these are allowed.
  const cases: [ActionRequest, string, Record<string, unknown>][] = [
    [
      { action: 'share_article', data: { message: 'Rain', url: ' https://a.example', file: '' } },
      'Share.share',
      { text: 'Rain https://a.example', dialogTitle: 'Share this article using' },
    ],
    [
      { action: 'share_product', data: { message: 'Mug', url: '', file: '/pictures/mug.svg' } },
      'Share.share',
      { files: [expect.stringMatching(/^file:.*mug\.svg$/)] },
    ],
    [
      { action: 'direct_whatsapp', data: { phone_no: '+62 812', message: 'Hi' } },
      'InAppBrowser.openInExternalBrowser',
      { url: 'https://wa.me/62812?text=Hi' },
    ],
    [
      { action: 'navigator_launch', data: { destination: [-8.5, 119.9] } },
      'InAppBrowser.openInExternalBrowser',
      { url: expect.stringContaining('destination=-8.5%2C119.9') },
    ],
    [
      { action: 'open_url', data: { url: 'https://a.example' } },
      'Browser.open',
      { url: 'https://a.example/' },
    ],
    [
      { action: 'open_url', data: { url: 'https://a.example', hide_url: 'YES' } },
      'InAppBrowser.openInWebView',
      { url: 'https://a.example/' },
    ],
    [
      { action: 'youtube_video_play', data: { videoUrl: 'https://v.example/embed/abc' } },
      'Browser.open',
      { url: 'https://v.example/embed/abc' },
    ],
    [
      { action: 'add_to_cart', data: { id: 7, title: 'Beans', image: '' } },
      'Preferences.set',
      { value: expect.stringContaining('Beans') },
    ],
  ];
  // All cases share one phone and some call the same method, so only the latest call is compared.
  // The action's name is added to the message of a failure.
  for (const [request, call, options] of cases) {
    await act(request);
    const [plugin, method] = call.split('.');
    expect(phone.calls(plugin, method).at(-1)?.options, request.action).toMatchObject(options);
  }

  // An address that is not a web address must reach no plugin at all, so the number of calls has
  // to stay the same.
  const before = phone.calls().length;
  await act({ action: 'open_url', data: { url: 'javascript:alert(1)' } });
  expect(phone.calls()).toHaveLength(before);

  // Listening starts before the action, or the address could be missed. For a call the plus sign
  // is kept and only the space and the hyphen go, while the WhatsApp link above drops the plus as
  // well.
  const asked = await nextAddress(page);
  await act({ action: 'tap_to_call', data: { number: '+62 812-34' } });
  expect(await asked()).toBe('tel:+6281234');
});

test('a file is downloaded once and opened', async ({ act, phone }) => {
  const data = { file_url: '/pictures/mug.svg', pathToFile: 'receipts', fileMimeType: 'image/svg+xml' };
  expect(await act({ action: 'open_file', data })).toBe('opened');
  expect(await act({ action: 'open_file', data })).toBe('opened');
  // The second request finds the file on the phone: one download, but two openings of the same
  // path.
  expect(phone.calls('Filesystem', 'downloadFile')).toHaveLength(1);
  const opened = phone.calls('FileOpener', 'open').map(({ options }) => options);
  const file = { filePath: expect.stringMatching(/receipts\/.*mug\.svg$/), contentType: 'image/svg+xml' };
  expect(opened).toMatchObject([file, file]);
});

/**
 * The failing rename shows that a download gets its final name only as a last step. If no
 * application can open the file, it is complete nevertheless and stays.
 */
const downloads: [string, Answer, string][] = [
  ['breaks off', fails('Filesystem', 'downloadFile'), 'failed'],
  ['finds the phone full', fails('Filesystem', 'rename'), 'failed'],
  ['brings a file that no application reads', fails('FileOpener', 'open'), 'stored'],
];
for (const [what, happens, result] of downloads) {
  test(`a download that ${what} says so and leaves nothing half-written`, async ({ act, phone }) => {
    happens(phone);
    expect(await act({ action: 'download_file', data: { file_url: '/pictures/mug.svg' } })).toBe(result);
    expect(phone.filePaths()).toEqual(result === 'stored' ? [expect.stringMatching(/mug\.svg$/)] : []);
  });
}

/**
 * The code of the camera's error decides the result: 0006 counts as the user's own choice and 0003
 * as a failure. In neither case is anything sent.
 */
const pictures: [string, Answer, string][] = [
  ['is sent once it is taken', () => undefined, 'accepted'],
  ['is not sent when the user takes none', fails('Camera', 'takePhoto', 'OS-PLUG-CAMR-0006'), 'cancelled'],
  ['is not sent when the camera is refused', fails('Camera', 'takePhoto', 'OS-PLUG-CAMR-0003'), 'failed'],
];
for (const [what, happens, result] of pictures) {
  test(`a receipt's picture ${what}`, async ({ act, page, phone }) => {
    const sent: string[] = [];
    // Answers the upload in place of the back-end and keeps each body, so an empty list proves
    // that no request was made. The 31 in the path is the uploadId of the action.
    await page.route('/v1/update-transaction/31', (route) => {
      sent.push(route.request().postData() ?? '');
      return route.fulfill({ json: { success: true } });
    });
    happens(phone);
    const data = { uploadId: 31, uploadType: 'transaction', uploadField: 'transfer_receipt' } as const;
    expect(await act({ action: 'upload_file', data })).toBe(result);
    expect(sent).toEqual(result === 'accepted' ? [expect.stringContaining('data:image/jpeg;base64,')] : []);
  });
}
