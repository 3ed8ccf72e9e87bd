/*
 * Checks the path from a client's chosen colours to style variables: mergeColors fills gaps with
 * defaults, then themeStyle writes the kit's declarations and readableColors derives what can be
 * read on each background. Most tests call these functions directly; the Theme service serves
 * where the root element's style or the storage matters. Storage is a mock, and the root's style
 * is removed after each test because the document is shared.
 */
import { TestBed } from '@angular/core/testing';
import { colord } from 'colord';
import { KeyValueStorage } from '@device/key-value-storage';
import { readable, readableColors } from './readable-colors';
import { hexToRgba, mergeColors, Theme, themeStyle } from './theme';
import type { ThemeColors } from './theme-colors';

const root = document.documentElement;

/** The declarations of a theme, by name without the kit's prefix. */
function variables(colors?: Record<string, unknown>): Map<string, string> {
  const lines = themeStyle(mergeColors(colors as Partial<ThemeColors>)).split('\n');
  return new Map(
    lines.map((line) => {
      // The value may hold no semicolon and has to end the line. A second declaration behind it
      // would fail the match and land under the key undefined, so the map would differ from the
      // default one.
      const [, name, value] = /^--ion-color-([\w-]+):([^;]*);$/.exec(line) ?? [];
      return [name, value];
    }),
  );
}

describe('the theme', () => {
  const set = vi.fn().mockResolvedValue(undefined);

  beforeEach(() =>
    TestBed.configureTestingModule({ providers: [{ provide: KeyValueStorage, useValue: { set } }] }),
  );
  afterEach(() => root.removeAttribute('style'));

  it('keeps the defaults for what a client leaves out', () => {
    expect(variables().get('primary')).toBe('#3880ff');
    expect(variables().get('image_overlay')).toBe('#00000066');

    const changed = [...variables({ page: '#101010' })].filter(
      ([name, value]) => variables().get(name) !== value,
    );
    // The page's two triplets are constants, and skeleton-shade and skeleton-tint come from the
    // header's colours, so a new page leaves them alone.
    expect(changed.map(([name]) => name)).toEqual([
      'page',
      'page-contrast',
      'page-skeleton',
      'page-shade',
      'page-tint',
      'skeleton',
      'skeleton-contrast',
    ]);
  });

  it.each([
    ['nothing', undefined],
    ['an empty record', {}],
    ['unknown names', { menuBg: '#000000' }],
    ['broken texts', { page: '', title: 'no colour', price: null, image_text: 'zzzzzz', icon: 12 }],
    ['a hostile text', { page: 'red;} body{display:none', header_text: '#fff;--x:url(//example.org)' }],
  ])('has the 239 default variables for %s', (_, colors) => {
    expect(variables(colors)).toEqual(variables());
    // 38 colours with 6 declarations each make 228; 5 of them have a skeleton line of their own,
    // and the skeleton group adds 6.
    expect(variables(colors).size).toBe(239);
  });

  it.each([
    ['#000000', '#ffffff'],
    ['#ffffff', '#000000'],
    ['#222428', '#ffffff'],
    ['#FFC900', '#000000'],
    ['white', '#000000'],
  ])('writes on %s with %s, while the triplets stay', (primary, contrast) => {
    expect(Object.fromEntries(variables({ primary }))).toMatchObject({
      primary,
      'primary-contrast': contrast,
      'primary-rgb': '56,128,255',
      'primary-contrast-rgb': '255,255,255',
    });
  });

  // Short forms double each digit: 1af is read as 11, aa and ff, so 17, 170 and 255. Opacity is
  // divided by 255: 66 is 102, hence 0.4. 'purple' has six letters, but not all are hexadecimal
  // digits.
  it.each([
    ['#FFFFFF', 'rgba(255,255,255,1)'],
    ['FFFFFF', 'rgba(255,255,255,1)'],
    ['#1af', 'rgba(17,170,255,1)'],
    ['#1af0', 'rgba(17,170,255,0)'],
    ['#00000066', 'rgba(0,0,0,0.4)'],
    ['white', ''],
    ['purple', ''],
  ])('turns the image text %s into "%s"', (text, rgba) => {
    expect(hexToRgba(text)).toBe(rgba);
  });

  it('replaces what was set before, except for the size of the notch', () => {
    const theme = TestBed.inject(Theme);
    root.style.setProperty('--safe-area-inset-top', '40px');
    theme.setTheme({ footer_background: '#123456' });
    theme.setTheme();
    expect(root.style.getPropertyValue('--ion-color-footer_background')).toBe('#255C99');
    expect(root.style.getPropertyValue('--safe-area-inset-top')).toBe('40px');
    // The 239 declarations and the size of the notch. The readable colours are set on the body, so
    // they don't count here.
    expect(root.style).toHaveLength(240);
  });

  it('applies the colours even when they can not be stored', async () => {
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    set.mockRejectedValueOnce('full');
    TestBed.inject(Theme).setTheme({ page: '#101010' });
    expect(root.style.getPropertyValue('--ion-color-page')).toBe('#101010');
    expect(set).toHaveBeenCalledWith('theme', expect.stringContaining('--ion-color-page:#101010;'));
    await vi.waitFor(() => expect(warn).toHaveBeenCalled());
    warn.mockRestore();
  });
});

describe('readable colours', () => {
  it('leaves a text alone that can be read', () => {
    expect(readable('#222428', '#ffffff', 4.5)).toBe('#222428');
  });

  // Grey is the tight case: it starts without contrast, so 7 is wanted, but even black reaches
  // only about 5.3 on #808080. The loop ends at its limit of 20 tries, with black.
  it.each([
    ['black on black', '#000000', '#222428'],
    ['white on white', '#ffffff', '#ffffff'],
    ['yellow on white', '#ffc900', '#ffffff'],
    ['grey on grey', '#808080', '#808080'],
  ])('changes %s', (_, text, background) => {
    expect(colord(readable(text, background, 4.5)).contrast(background)).toBeGreaterThanOrEqual(4.5);
  });

  // White needs a contrast of 3 on a button: it has about 1.9 on #69C5EC and 3.8 on #f04141.
  it('writes in black on a pale button and in white on a strong one', () => {
    const colors = readableColors(mergeColors({ primary: '#69C5EC', danger: '#f04141' }));
    expect(colors).toMatchObject({ '--zq-on-primary': '#000000', '--zq-on-danger': '#ffffff' });
  });

  // The header is mixed with the page first. Half white over #101418 is a mid grey on which white
  // reaches about 3.5, less than the 4.5 for reading text, so black is taken.
  it.each([
    ['#FFFFFF1F', 'white', '255,255,255'],
    ['rgba(255, 255, 255, 0.5)', 'black', '0,0,0'],
    ['#FFFFFFCC', 'black', '0,0,0'],
  ])('writes on headers of %s over a dark page in %s', (header_background, ink, triplet) => {
    const colors = readableColors(mergeColors({ page: '#101418', title: '#ffffff', header_background }));
    expect(colord(colors['--zq-title-on-header_background']).isLight()).toBe(ink === 'white');
    expect(colors['--zq-ink-rgb-on-header_background']).toBe(triplet);
    expect(colors['--zq-ink-rgb-on-page']).toBe('255,255,255');
  });

  // White with alpha 0.12 over #101418 has a red of 0.12 × 255 + 0.88 × 16, about 45 or 2d. A card
  // of the same glass has that very shade, so the field is laid over the card instead: 0.12 × 255
  // + 0.88 × 45, about 70 or 46.
  it.each([
    ['the page as it is on white', 'page', { page: '#FF00001A' }, '#ffe6e6'],
    ['a clear menu like the page', 'menu_background', { menu_background: 'transparent' }, '#101418'],
    ['fields as they are on the page', 'input_background', { card_background: '#ffffff' }, '#2d3034'],
    ['fields brighter than cards of glass', 'input_background', { card_background: '#FFFFFF1F' }, '#46494c'],
  ])('shows %s', (_, name, changes, solid) => {
    const colors = mergeColors({ page: '#101418', input_background: '#FFFFFF1F', ...changes });
    expect(readableColors(colors)[`--ion-color-${name}`]).toBe(solid);
  });

  it('leaves the words on glass over a picture as they were chosen', () => {
    const colors = { home_shortcut_text: '#FFFFFF', page: '#FFFFFF' };
    const labelOn = (home_shortcut_background: string) =>
      readableColors(mergeColors({ ...colors, home_shortcut_background }))[
        '--zq-home_shortcut_text-on-home_shortcut_background'
      ];
    expect(labelOn('#FFFFFF33')).toBe('#FFFFFF');
    expect(labelOn('#FFFFFFCC')).not.toBe('#FFFFFF');
  });

  it('knows the colour of titles on pictures by its name, too', () => {
    // colord reads names only through the plugin that theme.ts registers, and hexToRgba would give
    // an empty text for 'gold'.
    const { '--ion-color-image_text': color } = readableColors(mergeColors({ image_text: 'gold' }));
    expect(color).toBe('rgb(255, 215, 0)');
  });
});
