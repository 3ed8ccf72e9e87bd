import { DOCUMENT, inject, Injectable } from '@angular/core';
import { type Colord, colord, extend } from 'colord';
import a11yPlugin from 'colord/plugins/a11y';
import namesPlugin from 'colord/plugins/names';
import { KeyValueStorage } from '@device/key-value-storage';
import { readableColors } from './readable-colors';
import { defaultColors, type ThemeColorName, type ThemeColors } from './theme-colors';

extend([a11yPlugin, namesPlugin]);

const colorNames = Object.keys(defaultColors) as ThemeColorName[];

/**
 * The red-green-blue triplets that the kit mixes its faint washes from. They are the same for every
 * client app; a colour that isn't named here has the pale one.
 */
const paleTriplet = '244,244,244';
const triplets: Partial<ThemeColors> = {
  primary: '56,128,255',
  secondary: '12,209,232',
  tertiary: '112,68,255',
  success: '16,220,96',
  warning: '255,206,0',
  danger: '245,61,61',
  dark: '34,34,34',
  medium: '152,154,162',
  menu_background: '56,128,255',
};

/** How far a colour's shade and tint lie from it, where that isn't a tenth. */
const steps: { [name in ThemeColorName]?: { shade: number; tint: number } } = {
  menu_background: { shade: 0.025, tint: 0.025 },
  menu_text: { shade: 0.025, tint: 0.025 },
  toggle: { shade: 0.1, tint: 0.5 },
};

const withSkeleton: ThemeColorName[] = [
  'header_background',
  'header_text',
  'footer_background',
  'footer_text',
  'page',
];

/** Gives every screen the client app's colours, as the style variables that the kit and our classes read. */
@Injectable({ providedIn: 'root' })
export class Theme {
  private readonly document = inject(DOCUMENT);
  private readonly storage = inject(KeyValueStorage);

  /** Colours that are left out go back to their defaults, whatever was set before. */
  setTheme(colors?: Partial<ThemeColors> | null): void {
    const merged = mergeColors(colors);
    const styleText = themeStyle(merged);
    this.setGlobalCSS(styleText);
    for (const [name, value] of Object.entries(readableColors(merged))) {
      this.document.body.style.setProperty(name, value);
    }
    this.storage
      .set('theme', styleText)
      .catch((error: unknown) => console.warn('The theme could not be stored', error));
  }

  /**
   * Replaces the inline style of the document's root element. The only thing that stays is the size
   * of the notch and the system bars, which Android's web view writes there.
   */
  setGlobalCSS(styleText: string): void {
    const { style } = this.document.documentElement;
    const safeAreas = Array.from(style)
      .filter((name) => name.startsWith('--safe-area-inset-'))
      .map((name) => `${name}:${style.getPropertyValue(name)};\n`);
    style.cssText = safeAreas.join('') + styleText;
  }
}

/** The style variables of a theme, one declaration a line. */
export function themeStyle(colors: ThemeColors): string {
  return colorNames
    .flatMap((name) => [...colorGroup(name, colors[name]), ...(name === 'fab' ? skeletonGroup(colors) : [])])
    .join('\n');
}

/** A text that is no colour counts as not chosen, so nothing else can get into the style. */
export function mergeColors(chosen?: Partial<ThemeColors> | null): ThemeColors {
  const colors = { ...defaultColors };
  for (const name of colorNames) {
    const text: unknown = chosen?.[name];
    if (typeof text !== 'string') continue;
    const readable = [text, `#${text}`].find((candidate) => colord(candidate).isValid());
    if (readable) colors[name] = readable.trim();
  }
  return colors;
}

function colorGroup(name: ThemeColorName, text: string): string[] {
  const color = colord(text);
  const triplet = triplets[name] ?? paleTriplet;
  const { shade, tint } = steps[name] ?? { shade: 0.1, tint: 0.1 };
  return [
    declaration(name, name === 'image_text' ? hexToRgba(text) : text),
    declaration(`${name}-rgb`, triplet),
    declaration(`${name}-contrast`, contrastColor(color)),
    ...(withSkeleton.includes(name) ? [declaration(`${name}-skeleton`, skeletonColor(color))] : []),
    declaration(`${name}-contrast-rgb`, triplet === paleTriplet ? '0,0,0' : '255,255,255'),
    declaration(`${name}-shade`, color.darken(shade).toRgbString()),
    declaration(`${name}-tint`, color.lighten(tint).toRgbString()),
  ];
}

function skeletonGroup(colors: ThemeColors): string[] {
  const page = colord(colors.page);
  return [
    declaration('skeleton', skeletonColor(page)),
    declaration('skeleton-rgb', '152,154,162'),
    declaration('skeleton-contrast', contrastColor(page)),
    declaration('skeleton-contrast-rgb', '0,0,0'),
    declaration('skeleton-shade', skeletonColor(colord(colors.header_background))),
    declaration('skeleton-tint', skeletonColor(colord(colors.header_text))),
  ];
}

function declaration(name: string, value: string): string {
  return `--ion-color-${name}:${value};`;
}

function contrastColor(color: Colord): string {
  return color.luminance() <= 0.5 ? '#ffffff' : '#000000';
}

/** A half-transparent relative of the colour, for placeholders drawn on it. */
function skeletonColor(color: Colord): string {
  const faded = color.alpha(0.5).lighten(0.5);
  const skeleton = faded.isDark() ? faded.alpha(0.5).lighten(0.5) : faded.alpha(0.5).darken(0.1);
  return skeleton.toRgbString();
}

/** Reads 3, 4, 6 or 8 hexadecimal digits; any other text gives the empty text. */
export function hexToRgba(text: string): string {
  const digits = text.replace('#', '');
  if (!/^([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i.test(digits)) return '';
  const parts = digits.match(digits.length < 6 ? /./g : /../g) ?? [];
  const [red, green, blue, opacity = 255] = parts.map((part) => parseInt(part.padEnd(2, part), 16));
  return `rgba(${red},${green},${blue},${opacity / 255})`;
}
