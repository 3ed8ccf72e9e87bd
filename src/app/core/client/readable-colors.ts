import { type Colord, colord, extend } from 'colord';
import a11yPlugin from 'colord/plugins/a11y';
import type { ThemeColorName, ThemeColors } from './theme-colors';

extend([a11yPlugin]);

/** Labels of bars, tiles and buttons are large and bold, so they need less contrast than reading text. */
const labelContrast = 3;
const textContrast = 4.5;
/** For a text that was chosen for another background: a light one on white, a dark one on black. */
const strongContrast = 7;

const texts: ThemeColorName[] = [
  'title',
  'subtitle',
  'content',
  'price',
  'subprice',
  'icon',
  'home_shortcut_text',
  'primary',
  'secondary',
  'tertiary',
  'success',
  'warning',
  'danger',
  'dark',
  'medium',
  'light',
];

const textsOn: { [background in ThemeColorName]?: ThemeColorName[] } = {
  page: texts,
  card_background: texts,
  item_background: texts,
  gallery_background: texts,
  footer_background: texts,
  header_background: texts,
  menu_background: [],
  input_background: ['input_text', 'subtitle', 'primary'],
  alert_background: ['alert_heading', 'alert_body', 'primary'],
};

const labelOn: { [background in ThemeColorName]?: ThemeColorName } = {
  header_background: 'header_text',
  menu_background: 'menu_text',
  footer_background: 'footer_text',
  home_shortcut_background: 'home_shortcut_text',
};

/** Controls are filled with these: buttons, whose labels are large, and badges, whose words are small. */
const filled: ThemeColorName[] = [
  'primary',
  'secondary',
  'tertiary',
  'success',
  'warning',
  'danger',
  'dark',
  'medium',
  'light',
  'toggle',
];

/**
 * Clients choose any colours: black prices on a black page, white words on a pale blue button. These
 * style variables are the theme's colours as they can be read on each background (`--zq-price-on-page`),
 * and white or black for what is written on a filled control: `--zq-on-primary` for the label of a button,
 * `--zq-small-on-primary` for small letters.
 */
export function readableColors(chosen: ThemeColors): Record<string, string> {
  const variables: Record<string, string> = {};
  // Below the page, a phone and a browser are white.
  const colors = { ...chosen, page: over(chosen.page, '#ffffff') };
  // Clients may let the page through. Solid, that shade stays the same wherever a card, a bar or the menu lies.
  for (const [background] of entries(textsOn)) colors[background] = over(colors[background], colors.page);
  // Fields lie on cards, too, and have to stand out there.
  if (colord(colors.input_background).contrast(colors.card_background) < 1.1)
    colors.input_background = over(chosen.input_background, colors.card_background);

  const write = (text: ThemeColorName, background: ThemeColorName, contrast: number) => {
    variables[`--zq-${text}-on-${background}`] = readable(colors[text], colors[background], contrast);
  };
  for (const [background, names] of entries(textsOn)) {
    variables[`--ion-color-${background}`] = colors[background];
    for (const name of names) write(name, background, textContrast);
    // The kit mixes its separators and pale texts, switches and empty circles from these, and our styles their edges.
    variables[`--zq-ink-rgb-on-${background}`] = triplet(inkOn(colors[background], textContrast));
  }
  for (const [background, name] of entries(labelOn)) write(name, background, labelContrast);
  // A picture may lie below such a tile.
  if (isSeeThrough(colors.home_shortcut_background))
    variables['--zq-home_shortcut_text-on-home_shortcut_background'] = colors.home_shortcut_text;
  for (const name of filled) {
    variables[`--zq-on-${name}`] = inkOn(colors[name], labelContrast);
    variables[`--zq-small-on-${name}`] = inkOn(colors[name], textContrast);
  }
  for (const name of ['page', 'badge'] as const)
    variables[`--zq-on-${name}`] = inkOn(colors[name], textContrast);

  // The kit's greys lie between its background and its text.
  const ink = colord(variables['--zq-on-page']);
  for (let step = 50; step < 1000; step += 50) {
    const grey = over(ink.alpha(step / 1000), colors.page);
    variables[`--ion-background-color-step-${step}`] = grey;
    variables[`--ion-text-color-step-${1000 - step}`] = grey;
  }
  variables['--ion-background-color-rgb'] = triplet(colors.page);
  // The theme's own variable is empty when the client wrote a word such as "white".
  variables['--ion-color-image_text'] = colord(colors.image_text).toRgbString();
  return variables;
}

/** What the eye sees of a colour that lies on a solid ground. */
function over(color: string | Colord, ground: string): string {
  const [top, below] = [color, ground].map((text) => colord(text).toRgb());
  const mix = (part: 'r' | 'g' | 'b') => top[part] * top.a + below[part] * (1 - top.a);
  return colord({ r: mix('r'), g: mix('g'), b: mix('b') }).toHex();
}

function isSeeThrough(color: string): boolean {
  return colord(color).alpha() <= 0.5;
}

/** The colour itself when it stands out from the background, else its nearest relative that does. */
export function readable(text: string, background: string, contrast: number): string {
  const paper = colord(background);
  let ink = colord(text).alpha(1);
  if (ink.contrast(paper) >= contrast) return ink.toHex();

  const needsLight = paper.contrast('#ffffff') > paper.contrast('#000000');
  const difference = ink.luminance() - paper.luminance();
  const suits = needsLight ? difference > 0 : difference < 0;
  const wanted = suits ? contrast : strongContrast;
  const step = needsLight ? 0.05 : -0.05;
  for (let tries = 0; tries < 20 && ink.contrast(paper) < wanted; tries++) ink = ink.lighten(step);
  return ink.toHex();
}

function inkOn(background: string, contrast: number): string {
  return colord(background).contrast('#ffffff') >= contrast ? '#ffffff' : '#000000';
}

function triplet(color: string): string {
  const { r, g, b } = colord(color).toRgb();
  return `${r},${g},${b}`;
}

function entries<T>(table: { [name in ThemeColorName]?: T }): [ThemeColorName, T][] {
  return Object.entries(table) as [ThemeColorName, T][];
}
