import DOMPurify, { Config } from 'dompurify';
import { externalAddress, webAddress } from '@device/external-address';
import { embeddedFilm } from '@device/youtube-player';

/** A button's click handler travels under this name: it is read, never run. */
export const handlerAttribute = 'data-handler';
/** So does what links of the same text call an element: the purifier takes away an id such as "method". */
export const placeAttribute = 'data-place';

const config: Config = {
  ADD_TAGS: ['iframe'],
  ADD_ATTR: ['allow', 'allowfullscreen', 'frameborder', 'sandbox', 'target'],
  // A form would leave the application, a style sheet restyle it, a dialog or popover lie on top of it.
  FORBID_TAGS: ['dialog', 'form', 'style'],
  FORBID_ATTR: ['command', 'commandfor', 'popover', 'popovertarget', 'popovertargetaction'],
};

/** All that films, maps and forms in a frame need; what is left out would open their pages in our place. */
const frameRights =
  'allow-forms allow-popups allow-popups-to-escape-sandbox allow-presentation allow-same-origin allow-scripts';

/** About as many pixels as a text is wide on the narrowest phone */
const narrowest = 280;

const purifier = DOMPurify(window);

purifier.addHook('uponSanitizeElement', (node) => {
  // One inside a drawing is no frame: the purifier takes it away.
  if (!(node instanceof HTMLIFrameElement)) return;
  const page = webAddress(withScheme(node.getAttribute('src') ?? '')) ?? '';
  // A page of our own address would have all rights of the application.
  if (!page.startsWith('https:') || page.startsWith(`${location.origin}/`)) return node.remove();
  node.setAttribute('src', page);
  node.setAttribute('sandbox', frameRights);
  // What it holds for browsers without frames looks like an attack.
  node.replaceChildren();
  fitFrame(node, page);
});

purifier.addHook('beforeSanitizeAttributes', (node) => {
  // Texts pass here, too.
  if (!(node instanceof Element)) return;
  const handler = node.getAttribute('onclick');
  if (handler) node.setAttribute(handlerAttribute, handler);
  const place = node.getAttribute('id') ?? node.getAttribute('name');
  if (place) node.setAttribute(placeAttribute, place);
});

purifier.addHook('uponSanitizeAttribute', (_, attribute) => {
  const { attrName, attrValue } = attribute;
  if (!['href', 'src', 'xlink:href'].includes(attrName)) return;
  attribute.attrValue = withScheme(attrValue);
  // The purifier knows few of the schemes of chats and other applications.
  if (attrName !== 'src' && externalAddress(attrValue)) attribute.forceKeepAttr = true;
});

purifier.addHook('afterSanitizeAttributes', (node) => {
  if (!(node instanceof HTMLImageElement)) return;
  // What lies far below is fetched when its reader comes near.
  node.setAttribute('loading', 'lazy');
  fitPicture(node);
  if (node.parentElement?.localName === 'span') fitBox(node.parentElement, node);
});

/** Markup from the back-end without anything that could run, with its looks, links, pictures and https frames. */
export function sanitizeMarkup(html: string): string {
  return purifier.sanitize(html, config);
}

/** Left as it is, an address such as "//a.example" would take over the scheme of the installed application. */
function withScheme(address: string): string {
  return address.startsWith('//') ? `https:${address}` : address;
}

/** A film grows and shrinks with the screen. Anything else in a frame is as high as its author has made it. */
function fitFrame(frame: HTMLIFrameElement, page: string): void {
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
  if (isUpright || (shape >= 3 / 2 && shape <= 3) || embeddedFilm(page)) {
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
  const { style } = picture;
  const width = style.width || `${pixels(picture.getAttribute('width'))}px`;
  const isInTable = picture.closest('table') !== null;
  keepShape(style);
  if (isInTable && isLength(width)) {
    // Beside a long text, it would shrink to nothing.
    style.minWidth ||= `min(${[width, style.maxWidth].filter(isLength).join()}, 80px)`;
  }
  // A limit in percent doesn't widen a cell for a picture of unknown width, nor narrow the box around a logo.
  const limit = pixels(style.maxWidth);
  const isUnknown = isInTable && !isLength(width) && !width.endsWith('%') && isLength(style.maxWidth);
  const isLogo = limit <= narrowest && !(pixels(width) <= limit);
  if (isUnknown || isLogo) style.maxWidth = `min(${style.maxWidth}, 80vw)`;
  else keepWithinText(style, 'max-width');
}

/** Word processors put a picture into a box of its size, or of a part of it. */
function fitBox({ style, textContent }: HTMLElement, picture: HTMLImageElement): void {
  // Small ones, around logos and portraits, fit on every phone.
  if (style.display !== 'inline-block' || !(pixels(style.width) > narrowest)) return;
  keepShape(style);
  style.width = `min(100%, ${style.width})`;
  // What else is drawn there, a border say, would lie on the next text.
  if (style.aspectRatio && !textContent?.trim()) style.overflow = 'hidden';
  if (style.overflow === 'hidden') picture.style.margin = '0';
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
