/*
 * Checks how LanguageProvider looks up menu entries, the client's texts and the titles of fixed
 * menu entries. DevicePlatform is replaced by a stub, while the provider itself is the real one.
 * Each test first saves its data, then reads it back through the async getters and, for texts,
 * through the live lookup too.
 */
import { TestBed } from '@angular/core/testing';
import { DevicePlatform } from '@device/device-platform';
import { LanguageProvider } from './language-provider';

describe('LanguageProvider', () => {
  let language: LanguageProvider;

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [{ provide: DevicePlatform, useValue: { isPreview: true } }],
    });
    language = TestBed.inject(LanguageProvider);
  });

  it.each([
    ['an id, where the last entry wins', 5, undefined, 'Shop'],
    ['an id from an address', '5', undefined, 'Shop'],
    ['an id and its page', 5, 'article-list-1', 'News'],
    ['an id with another page', 5, 'gallery-list-1', undefined],
    ['an unknown id', 6, undefined, undefined],
  ])('finds the menu entry for %s', async (_, id, featureType, title) => {
    // Ids are compared as numbers, so 5 and '5' both match. Without a page findLast gives 'Shop';
    // with 'article-list-1' that entry drops out and 'News' is left.
    language.saveMenus([
      { id: 5, title: 'News', feature_type: 'article-list-1' },
      { id: '5', title: 'Shop', feature_type: 'product-list-1' },
      { id: 7, title: 'About', feature_type: 'article-detail-1' },
    ]);
    expect((await language.getMenu(id, featureType))?.title).toBe(title);
  });

  // A filled text goes before an empty one: in the third case 'bahasa indonesia' is present but
  // empty, so the capitalised name gives 'c'.
  it.each([
    ['the exact name', 'Bahasa indonesia', { 'Bahasa indonesia': 'a', 'bahasa indonesia': 'b' }, 'a'],
    ['the lower-case name', 'Bahasa Indonesia', { 'bahasa indonesia': 'b' }, 'b'],
    ['the capitalised name', 'bahasa indonesia', { 'bahasa indonesia': '', 'Bahasa Indonesia': 'c' }, 'c'],
    ['no other language', 'indonesia', { english: 'd' }, undefined],
  ])('finds a text under %s', async (_, current, texts, found) => {
    language.setUiTextLanguage('ui_texts_general', { greeting: texts });
    // Without a current language the lookup finds nothing, so this has to run before
    // setDefaultLanguage.
    expect(language.getUiTextForEntityLive('ui_texts_general', 'greeting')).toBe('');

    language.setDefaultLanguage(current);
    expect(await language.getUiTextForEntity('ui_texts_general', 'greeting')).toBe(found);
    expect(language.getUiTextForEntityLive('ui_texts_general', 'greeting')).toBe(found ?? '');
    expect(await language.getUiTextForEntity('ui_texts_general', 'farewell')).toBeUndefined();
    expect(await language.getUiTextForEntity('ui_texts_products', 'greeting')).toBeUndefined();
  });

  it('finds menu titles under the exact name only', async () => {
    language.saveMenuTitles({ cart: { Indonesia: 'Keranjang' }, settings: { indonesia: 'Pengaturan' } });
    language.setDefaultLanguage('indonesia');
    expect(await language.getTitleForMenu('cart')).toBeUndefined();
    expect(await language.getTitleForMenu('settings')).toBe('Pengaturan');
  });
});
