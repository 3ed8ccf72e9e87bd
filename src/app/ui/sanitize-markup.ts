import DOMPurify, { Config } from 'dompurify';
import { externalAddress, webAddress } from '@device/external-address';

/** A button's click handler travels under this name: it is read, never run. */
export const handlerAttribute = 'data-handler';

const config: Config = {
  ADD_TAGS: ['iframe'],
  ADD_ATTR: ['allow', 'allowfullscreen', 'frameborder', 'sandbox', 'scrolling', 'target'],
  // A form would leave the application, a style sheet restyle it, a dialog or popover lie on top of it.
  FORBID_TAGS: ['dialog', 'form', 'style'],
  FORBID_ATTR: ['command', 'commandfor', 'popover', 'popovertarget', 'popovertargetaction'],
};

/** All that films, maps and forms in a frame need; what is left out would open their pages in our place. */
const frameRights =
  'allow-forms allow-popups allow-popups-to-escape-sandbox allow-presentation allow-same-origin allow-scripts';

const purifier = DOMPurify(window);

purifier.addHook('uponSanitizeElement', (node, { tagName }) => {
  if (tagName !== 'iframe') return;
  const frame = node as HTMLIFrameElement;
  const page = webAddress(withScheme(frame.getAttribute('src') ?? '')) ?? '';
  // A page of our own address would have all rights of the application.
  if (!page.startsWith('https:') || page.startsWith(`${location.origin}/`)) return frame.remove();
  frame.setAttribute('src', page);
  frame.setAttribute('sandbox', frameRights);
});

purifier.addHook('beforeSanitizeAttributes', (node) => {
  // Texts pass here, too.
  const handler = node instanceof Element && node.getAttribute('onclick');
  if (handler) node.setAttribute(handlerAttribute, handler);
});

purifier.addHook('uponSanitizeAttribute', (_, attribute) => {
  const { attrName, attrValue } = attribute;
  if (!['href', 'src', 'xlink:href'].includes(attrName)) return;
  attribute.attrValue = withScheme(attrValue);
  // The purifier knows few of the schemes of chats and other applications.
  if (attrName !== 'src' && externalAddress(attrValue)) attribute.forceKeepAttr = true;
});

purifier.addHook('afterSanitizeAttributes', (node) => {
  // What lies far below is fetched when its reader comes near.
  if (node.localName === 'img') node.setAttribute('loading', 'lazy');
});

/** Markup from the back-end without anything that could run, with its looks, links, pictures and https frames. */
export function sanitizeMarkup(html: string): string {
  return purifier.sanitize(html, config);
}

/** Left as it is, an address such as "//a.example" would take over the scheme of the installed application. */
function withScheme(address: string): string {
  return address.startsWith('//') ? `https:${address}` : address;
}
