import { embeddedFilm } from '@device/youtube-player';

/** About as many pixels as a text is wide on the narrowest phone */
const narrowest = 280;
/** What hangs out further, by 9999px say, is hidden on purpose. */
const far = 200;

/** What the application's own style gives a ground, and what it gives room on the left */
const marked = 'mark, .zq-button, .zq-primary, button, input, select, textarea';
const padded = 'td, th, blockquote, ul, ol';
/** An indent does nothing to these. Browsers write one all the same when they copy a part of a text. */
const words = 'a, b, em, font, i, small, span, strong, u';

/** What has a ground of another colour than the page, and words that may lie on a picture */
const grounds = `${marked}, [background], [bgcolor], [style*='background' i],
  [style*='absolute' i]:not(iframe, img, video)`;
/** The page's own colour for such texts */
const ink = 'var(--zq-content)';

/** Texts are written for wide, white pages. Here comes a text as a whole, and then each of its elements, from the outside in. */
export function fitToPhone(element: Element): void {
  if (element instanceof HTMLBodyElement) return dropEmptyGrounds(element);
  if (!(element instanceof HTMLElement)) return;
  if (element instanceof HTMLIFrameElement) return fitFrame(element);
  if (element instanceof HTMLImageElement) return fitPicture(element);
  if (element instanceof HTMLTableElement) fitTable(element);
  if (element instanceof HTMLSpanElement) fitBox(element);
  keepInSight(element);
  fitInk(element);
}

/** Documents say of each word that it has no ground. Where there would be one without that, it stays. */
function dropEmptyGrounds(text: HTMLElement): void {
  const isEmpty = (part: string) =>
    /^(|inherit|initial|none|revert|transparent|unset|rgba\(\d+, \d+, \d+, 0\))$/.test(part);
  // A form answers with its fields where these are named like its methods. It is taken away later.
  const mayBeEmpty = `[style*='background' i]:not(${marked}, form, hr, [background], [bgcolor])`;
  for (const element of text.querySelectorAll<HTMLElement>(mayBeEmpty)) {
    const { style } = element;
    // With a variable, nobody knows the parts yet.
    const isKnown = !/background[^;]*var\(/i.test(element.getAttribute('style')!);
    if (isKnown && isEmpty(style.backgroundColor) && isEmpty(style.backgroundImage)) {
      style.removeProperty('background');
    }
  }
}

/** A film grows and shrinks with the screen. Anything else in a frame is as high as its author has made it. */
function fitFrame(frame: HTMLIFrameElement): void {
  const { style } = frame;
  keepWithinText(style, 'min-width');
  keepWithinText(style, 'max-width');
  if (frame.closest('table') && isLength(style.width)) {
    // Beside a long text, it would shrink to a stamp.
    style.minWidth ||= `min(${style.width}, ${narrowest}px)`;
  }
  // A width of 100 % in the style says nothing of the shape that the attributes tell.
  const width = pixels((style.height && style.width) || frame.getAttribute('width') || style.width);
  const height = pixels(style.height || frame.getAttribute('height'));
  // Some have their shape from a box around them.
  if (Number.isNaN(height) || style.position === 'absolute') return;

  const shape = width / height;
  const isUpright = Math.abs(shape - 9 / 16) < 0.01;
  if (isUpright || (shape >= 3 / 2 && shape <= 3) || embeddedFilm(frame.src)) {
    style.height = '';
    style.maxHeight = '85vh';
    if (shape) style.aspectRatio = `${width} / ${height}`;
  } else {
    style.height = `${height}px`;
    // In a table, a low one would be as narrow as a film of that height.
    style.aspectRatio = 'auto';
  }
}

function fitPicture(picture: HTMLImageElement): void {
  // What lies far below is fetched when its reader comes near.
  picture.setAttribute('loading', 'lazy');
  const { style } = picture;
  const width = style.width || `${pixels(picture.getAttribute('width'))}px`;
  const isInTable = picture.closest('table') !== null;
  keepShape(style);
  if (isInTable && isLength(width)) {
    // Beside a long text, it would shrink to nothing.
    style.minWidth ||= `min(${[width, style.maxWidth].filter(isLength).join()}, var(--zq-least-width, 80px))`;
  }
  // A limit in percent doesn't widen a cell for a picture of unknown width, nor narrow the box around a logo.
  const limit = pixels(style.maxWidth);
  const isUnknown = isInTable && !isLength(width) && !width.endsWith('%') && isLength(style.maxWidth);
  const isLogo = limit <= narrowest && !(pixels(width) <= limit);
  if (isUnknown || isLogo) style.maxWidth = `min(${style.maxWidth}, 80vw)`;
  else keepWithinText(style, 'max-width');
}

/** Word processors put a picture into a box of its size, or of a part of it. */
function fitBox(box: HTMLElement): void {
  const { style } = box;
  // Small ones, around logos and portraits, fit on every phone.
  if (style.display !== 'inline-block' || !(pixels(style.width) > narrowest)) return;
  const picture = [...box.children].find((child) => child instanceof HTMLImageElement);
  if (!picture) return;
  keepShape(style);
  style.width = `min(100%, ${style.width})`;
  // What else is drawn there, a border say, would lie on the next text.
  if (style.aspectRatio && !box.textContent?.trim()) style.overflow = 'hidden';
  if (style.overflow === 'hidden') picture.style.margin = '0';
}

/** Columns that have their shares of the whole line keep them. */
function fitTable(table: HTMLTableElement): void {
  const widthOf = (part: Element) => (part as HTMLElement).style.width || (part.getAttribute('width') ?? '');
  if (widthOf(table) !== '100%' || table.style.display === 'none') return;
  const columns = [...table.children].filter(({ localName }) => localName === 'colgroup');
  const rows = [...columns, ...table.rows].map(({ children }) => [...children]);
  const hasShare = (part: Element) => widthOf(part).endsWith('%');
  // Where there are several parts, the first column asks for the whole line. Without a share, it would get the rest.
  const canFill = table.children.length === 1 || rows.some(([first]) => first && hasShare(first));
  if (canFill && rows.some(([, ...later]) => later.some(hasShare))) table.classList.add('zq-whole-line');
}

/** What hangs out to the left would be cut: the numbers and points of a word processor's lists. */
function keepInSight(element: HTMLElement): void {
  const { style } = element;
  if (style.position) return;
  const margin = parseFloat(style.marginLeft);
  if (margin < 0 && margin > -far) style.marginLeft = '0';
  const [, indent] = /^-([\d.]+[a-z%]+)/.exec(style.textIndent) ?? [];
  if (!indent || parseFloat(indent) >= far || element.matches(`${words}, ${padded}`)) return;
  const side = element.closest('[dir=rtl i]') ? 'Right' : 'Left';
  const room = [style[`margin${side}`], style[`padding${side}`], style.paddingInlineStart];
  if (!room.some((length) => parseFloat(length) > 0)) style.paddingInlineStart = indent;
}

/** Documents say of each word that it's black. On the page itself, it has the page's colour. */
function fitInk(element: HTMLElement): void {
  const { style } = element;
  if (!/^(black|windowtext|rgb\(0, 0, 0\))$/i.test(style.color)) return;
  // Nothing in what has the page's colour already has a ground: a long text is searched once.
  const around = element.closest(`${grounds}, [style*='${ink}']`);
  if (around ? !around.matches(grounds) : !element.querySelector(grounds)) style.color = ink;
}

function keepWithinText(style: CSSStyleDeclaration, limit: 'min-width' | 'max-width'): void {
  const width = style.getPropertyValue(limit);
  // A word such as "none" is no limit, and can't be compared.
  style.removeProperty(limit);
  style.setProperty(limit, `min(100%, ${width})`);
}

/** What is too wide for the text keeps the shape that its sizes have. */
function keepShape(style: CSSStyleDeclaration): void {
  const [, width, , height] = /^([\d.]+)([a-z]+) ([\d.]+)\2$/.exec(`${style.width} ${style.height}`) ?? [];
  if (!Number(width) || !Number(height)) return;
  style.aspectRatio = `${width} / ${height}`;
  // In a row with a text, it would shrink to an icon's own size, and become as high as the text.
  style.flexShrink ||= '0';
  style.maxHeight ||= style.height;
  style.height = 'auto';
}

function isLength(size: string): boolean {
  return /^[\d.]+[a-z]+$/.test(size);
}

/** NaN for a size in another unit, and where there is none. */
function pixels(size: string | null): number {
  return Number(/^\s*([\d.]+)(px)?\s*$/.exec(size ?? '')?.[1] ?? NaN);
}
