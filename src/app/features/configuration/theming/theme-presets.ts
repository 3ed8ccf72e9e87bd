/*
 * Builds the named colour presets of the app from a few shared parts. A preset spreads accents,
 * state colours, page colours and bar colours, in that order, into one flat palette. These four
 * parts have no key in common, so their order matters only for single colours written out between
 * them, which must come after the accents they replace.
 */
import type { ThemeColors } from '@core/client/theme-colors';

/**
 * Partial, because each part names only some of the colours. A preset gets its full set by
 * combining one part of each kind.
 */
type Palette = Partial<ThemeColors>;

const vivid: Palette = { success: '#10dc60', warning: '#ffce00', danger: '#f04141' };
const muted: Palette = { success: '#0CA146', warning: '#D3AB00', danger: '#AF3030' };
const pale: Palette = { success: '#BDF5D3', warning: '#FFF1B9', danger: '#FACBCB' };

/**
 * The page colours for presets with a white page. `dark` uses them too: only its accents and bars
 * are dark. The dark page belongs to `completeTheme` and to the presets whose names go on after
 * "dark", such as `darkCalm`.
 */
const lightPage: Palette = {
  page: '#ffffff',
  title: '#1F2125',
  subtitle: '#B4B5BB',
  content: '#222428',
  subprice: '#B4B5BB',
  divider: '#F4F4F5',
  input_background: '#ffffff',
  input_text: '#1F2125',
  gallery_background: '#F4F4F5',
  card_background: '#F4F4F5',
};
const darkPage: Palette = {
  page: '#222428',
  title: '#ffffff',
  subtitle: '#B4B5BB',
  content: '#ffffff',
  subprice: '#B4B5BB',
  divider: '#36373B',
  input_background: '#222428',
  input_text: '#ffffff',
  gallery_background: '#36373B',
  card_background: '#36373B',
};

/** The accents carry over to prices, badges, toggles and icons, unless a preset says otherwise. */
function accents(primary: string, secondary: string, tertiary: string): Palette {
  // The copies are made here and don't follow later changes. That is why `lightRoyal` sets `badge`
  // along with `tertiary`: replacing the latter alone would leave the badge at violet's "#D7E85C".
  return { primary, secondary, tertiary, price: primary, icon: primary, toggle: secondary, badge: tertiary };
}

/** The side menu and the headers look alike. */
function bars(background: string, text: string): Palette {
  return {
    menu_background: background,
    menu_text: text,
    header_background: background,
    header_text: text,
  };
}

/**
 * Price and icon take the darker secondary colour here, in place of the primary "#DEB887" that
 * `accents` gives them.
 */
const sand: Palette = { ...accents('#DEB887', '#957C5B', '#67689B'), price: '#957C5B', icon: '#957C5B' };
const blue = accents('#387EF5', '#87C1F7', '#FFB226');
const green = accents('#269646', '#B2E544', '#2A5085');
const sky = accents('#69C5EC', '#9FEDE2', '#1A8DF4');
const violet = accents('#7C61D5', '#E6A9F2', '#D7E85C');

/**
 * `satisfies` checks every preset against `Palette` without widening the object to arbitrary
 * string keys.
 */
export const themePresets = {
  completeTheme: { ...sky, ...vivid, ...darkPage, ...bars('#222428', '#69C5EC') },

  default: { ...sand, ...vivid, ...lightPage, ...bars('#E7CBA7', '#222428') },
  positive: { ...blue, ...vivid, ...lightPage, ...bars('#255C99', '#f4f5f8') },
  balanced: { ...green, ...vivid, ...lightPage, ...bars('#289E49', '#f4f5f8') },
  calm: { ...sky, ...vivid, ...lightPage, ...bars('#60B4D7', '#f4f5f8') },
  energized: {
    ...accents('#FFC900', '#CC9F00', '#E85800'),
    price: '#F2AD18',
    ...vivid,
    ...lightPage,
    ...bars('#FAD239', '#222428'),
  },
  assertive: {
    ...accents('#EA3546', '#FFBA8C', '#FFE23C'),
    ...vivid,
    ...lightPage,
    ...bars('#D53140', '#f4f5f8'),
  },
  royal: { ...violet, ...vivid, ...lightPage, ...bars('#634EAB', '#f4f5f8') },
  dark: {
    ...accents('#383838', '#7A7A7A', '#CBCBCB'),
    ...vivid,
    ...lightPage,
    ...bars('#333333', '#f4f5f8'),
  },

  darkPositive: { ...blue, ...vivid, ...darkPage, ...bars('#222428', '#79A8F7') },
  darkCalm: { ...sky, ...muted, ...darkPage, ...bars('#222428', '#84CFEF') },
  darkEnergized: {
    ...accents('#FFC900', '#CC9F00', '#FF4900'),
    ...muted,
    ...darkPage,
    ...bars('#222428', '#FFD22E'),
  },
  darkDeep: {
    ...accents('#000000', '#2C2C2C', '#ffffff'),
    ...muted,
    ...darkPage,
    ...bars('#222428', '#ffffff'),
  },

  lightDefault: { ...sand, ...pale, ...lightPage, ...bars('#ffffff', '#957C5B') },
  lightPositive: { ...blue, ...pale, ...lightPage, ...bars('#ffffff', '#255C99') },
  lightBalanced: { ...green, ...pale, ...lightPage, ...bars('#ffffff', '#269646') },
  lightCalm: { ...sky, ...pale, ...lightPage, ...bars('#ffffff', '#60B4D7') },
  lightEnergized: {
    ...accents('#FFC900', '#CC9F00', '#FF4900'),
    price: '#F2AD18',
    ...pale,
    ...lightPage,
    ...bars('#ffffff', '#F2AD18'),
  },
  lightAssertive: {
    ...accents('#EA3546', '#FFBA8C', '#FFD666'),
    ...pale,
    ...lightPage,
    ...bars('#ffffff', '#D53140'),
  },
  lightRoyal: {
    ...violet,
    tertiary: '#EBFD61',
    badge: '#EBFD61',
    ...pale,
    ...lightPage,
    ...bars('#ffffff', '#634EAB'),
  },
  lightDark: {
    ...accents('#333333', '#474747', '#7D7D7D'),
    toggle: '#CBCBCB',
    ...pale,
    ...lightPage,
    ...bars('#ffffff', '#333333'),
  },
} satisfies Record<string, Palette>;

/**
 * The exact names of the presets, so adding or removing one above changes this type with it.
 */
export type ThemePreset = keyof typeof themePresets;
