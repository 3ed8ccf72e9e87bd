import DOMPurify, { Config } from 'dompurify';
import { encryptedAddress, externalAddress, webAddress } from '@device/external-address';
import { fitToPhone } from './fit-to-phone';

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

const purifier = DOMPurify(window);

purifier.addHook('uponSanitizeElement', (node) => {
  // One inside a drawing is no frame: the purifier takes it away.
  if (!(node instanceof HTMLIFrameElement)) return;
  const address = withScheme(node.getAttribute('src')?.trim() ?? '');
  // Another one, such as "player.html", lay beside the page that the text is from.
  const page = /^(https?:|www\.)/i.test(address) && webAddress(address);
  const url = page && new URL(encryptedAddress(page));
  // A page of our own address would have all rights of the application.
  if (!url || url.origin === location.origin) return node.remove();
  node.setAttribute('src', url.href);
  node.setAttribute('sandbox', frameRights);
  // What it holds for browsers without frames looks like an attack.
  node.replaceChildren();
});

purifier.addHook('beforeSanitizeAttributes', (node) => {
  // Texts pass here, too.
  if (!(node instanceof Element)) return;
  const handler = node.getAttribute('onclick');
  if (handler) node.setAttribute(handlerAttribute, handler);
  const place = node.getAttribute('id') ?? node.getAttribute('name');
  if (place) node.setAttribute(placeAttribute, place);
  fitToPhone(node);
});

purifier.addHook('uponSanitizeAttribute', (_, attribute) => {
  const { attrName, attrValue } = attribute;
  if (attrName === 'srcset') {
    // An address may hold commas. The next one follows a blank, or the size of the picture before it.
    attribute.attrValue = attrValue.replace(/(^|,\s|\s[\d.]+[wx],)\s*(?=\/\/)/g, '$&https:');
  }
  if (!['href', 'src', 'xlink:href'].includes(attrName)) return;
  attribute.attrValue = withScheme(attrValue);
  // The purifier knows few of the schemes of chats and other applications.
  if (attrName !== 'src' && externalAddress(attrValue)) attribute.forceKeepAttr = true;
});

/** Markup from the back-end without anything that could run, with its looks, links, pictures and https frames. */
export function sanitizeMarkup(html: string): string {
  return purifier.sanitize(html, config);
}

/** Left as it is, an address such as "//a.example" would take over the scheme of the installed application. */
function withScheme(address: string): string {
  return address.startsWith('//') ? `https:${address}` : address;
}
