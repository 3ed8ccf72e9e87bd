/*
 * Compares whole addresses that `FuncUrl` builds from the real templates, with fixed settings in
 * place of the client's. The table covers the choice of a template, the optional pieces, the
 * fallback to settings and the encoding of values. The tests after it cover a setting that changes
 * between calls, and names that have no template.
 */
import { TestBed } from '@angular/core/testing';
import { AppData } from '@core/client/app-data';
import { ApiFunction, UrlValues } from './api-urls';
import { FuncUrl } from './func-url';

describe('FuncUrl', () => {
  const appData = { apiBaseUrl: '', appId: '7', defaultLang: 'english', user_env: 'production', uuid: 'a-b' };
  let funcUrl: FuncUrl;

  beforeEach(() => {
    // The settings are copied for each test, since one of them changes the language with
    // `Object.assign`. With `appData` itself, the tests after it would find that language.
    TestBed.configureTestingModule({ providers: [{ provide: AppData, useValue: { ...appData } }] });
    funcUrl = TestBed.inject(FuncUrl);
  });

  const env = 'env=production';
  const lang = 'lang=english';

  // A value that counts as false loses its optional piece together with the name: `page: 0` leaves
  // no trace, while `page: 2` gives `page=2`. The scanned `../x?a=b#c` has to stay one segment of
  // the path, so its slash becomes %2F, its question mark %3F and its hash %23. The search for
  // `{appId} [x]` shows that a value is not read as a template once it is in the address: the 7 of
  // `appId` must not turn up there.
  it.each<[string, ApiFunction, UrlValues | string, string]>([
    ['a post', 'get_content', { type: 'post', id: 5 }, `/v1/posts/5?${env}&${lang}`],
    [
      'a term for a user, who is named twice',
      'get_content',
      { type: 'term', id: 5, user_id: 3 },
      `/v1/terms/5/3?${env}&user_id=3&${lang}`,
    ],
    [
      'the rewards, which belong to the client app and not to an id',
      'get_content',
      { type: 'membership-products', id: 5 },
      `/v1/membership-products/7?${env}&${lang}`,
    ],
    [
      'empty values, which are not sent',
      'get_content',
      { type: 'list', id: 5, page: 0, search: '', order_by: undefined, have_scan_barcode: false },
      `/v1/lists/5?${env}&${lang}`,
    ],
    [
      'every category',
      'get_content',
      { type: 'list', id: 5, category: 'all', page: 2 },
      `/v1/lists/5?${env}&page=2&category=&${lang}`,
    ],
    [
      'a language of its own, and what follows it',
      'get_content',
      { type: 'post', id: 5, lang: 'indonesia', have_scan_barcode: true },
      `/v1/posts/5?${env}&lang=indonesia&have_scan_barcode=true`,
    ],
    [
      'a category and a search in any script',
      'get_content',
      { type: 'list', id: 5, category: 'Food & Drink', search: 'é#1 &page=9' },
      `/v1/lists/5?${env}&category=Food%20%26%20Drink&search=%C3%A9%231%20%26page%3D9&${lang}`,
    ],
    [
      'a scanned code',
      'attend_reservation',
      { id: '../x?a=b#c' },
      `/v1/attend-reservation/..%2Fx%3Fa%3Db%23c?${lang}`,
    ],
    [
      'a search that looks like a placeholder',
      'search_in_app',
      { query: '{appId} [x]', page: 2 },
      '/v1/app/search?q=%7BappId%7D%20%5Bx%5D&page=2',
    ],
    [
      'a file',
      'get_asset',
      'my file&co.pdf',
      `/v1/get-file?type=posts&filename=my%20file%26co.pdf&uuid=a-b&${lang}`,
    ],
    ['the app of a user', 'get_app', { appId: 7, userId: 3 }, `/v1/company/7/3?${env}`],
    ['the app of a visitor', 'get_app', { appId: 7, userId: '' }, `/v1/company/7?${env}`],
    [
      'taxes of a known state',
      'calculate_tax',
      { amount: 10.5, state_id: 4 },
      '/v1/calculate-tax?amount=10.5&state_id=4',
    ],
    [
      'taxes before a state is chosen',
      'calculate_tax',
      { amount: 0, state_id: '' },
      '/v1/calculate-tax?amount=0&state_id=',
    ],
    ['taxes without states', 'calculate_tax', { amount: 10 }, '/v1/calculate-tax?amount=10'],
    [
      'an order for another company',
      'post_transaction',
      { company_id: 9 },
      `/v1/companies/9/send-email?${lang}`,
    ],
    ['an order for the client app', 'post_transaction', {}, `/v1/companies/7/send-email?${lang}`],
    [
      'pets',
      'get_post_velto',
      { type: 'get-account-pets', session_id: 's/1' },
      '/v1/velto/pet/account/7?session_id=s%2F1',
    ],
    [
      'breeds',
      'get_post_velto',
      { type: 'get-breed', species: 'cat' },
      '/v1/velto/list/breed/7?species=cat&page_size=all',
    ],
    [
      'a profile to read',
      'post_edit_profile',
      { type: 'get', user_id: 3 },
      `/v1/company-user-profile?user_id=3&${env}&${lang}`,
    ],
    [
      'a profile to save',
      'post_edit_profile',
      { type: 'post', user_id: 3 },
      `/v1/company-user-profile?${lang}`,
    ],
    ['a placeholder that is no address', 'get_menu', {}, 'Not Implemented yet'],
  ])('builds the address for %s', (_, key, values, address) => {
    expect(funcUrl.getUrl(key, values)).toBe(address);
  });

  it('follows a change of the language', () => {
    // This is the very object that `FuncUrl` holds, so the change counts only if the language is
    // read at each call and not kept from the first.
    Object.assign(TestBed.inject(AppData), { defaultLang: 'bahasa indonesia' });
    expect(funcUrl.getUrl('post_like')).toBe('/v1/likes?lang=bahasa%20indonesia');
  });

  // A plain object inherits `constructor`, so a bare `apiUrls[key]` would find a function there
  // and call it as if it were a template. The error has to name the key.
  it.each(['get_nothing', 'constructor'])('refuses the unknown function %s', (key) => {
    expect(() => funcUrl.getUrl(key as ApiFunction)).toThrow(key);
  });
});
