import DOMPurify, { Config } from 'dompurify';
import { externalAddress } from '@device/external-address';

/** A button's click handler travels under this name: it is read, never run. */
export const handlerAttribute = 'data-handler';

const config: Config = {
  ADD_TAGS: ['iframe'],
  ADD_ATTR: ['allow', 'allowfullscreen', 'frameborder', 'scrolling', 'target'],
  // A form would leave the application, and a style sheet would restyle it.
  FORBID_TAGS: ['form', 'style'],
};

const purifier = DOMPurify(window);

purifier.addHook('uponSanitizeElement', (node, { tagName }) => {
  if (tagName !== 'iframe') return;
  const frame = node as HTMLIFrameElement;
  if (!/^(https:)?\/\//i.test(frame.getAttribute('src') ?? '')) frame.remove();
});

purifier.addHook('beforeSanitizeAttributes', (node) => {
  // Texts pass here, too.
  const handler = node instanceof Element && node.getAttribute('onclick');
  if (handler) node.setAttribute(handlerAttribute, handler);
});

purifier.addHook('uponSanitizeAttribute', (_, attribute) => {
  const { attrName, attrValue } = attribute;
  if (!['href', 'src'].includes(attrName)) return;
  // Left as it is, such an address would take over the scheme of the installed application.
  if (attrValue.startsWith('//')) attribute.attrValue = `https:${attrValue}`;
  // The purifier knows few of the schemes of chats and other applications.
  else if (attrName === 'href' && externalAddress(attrValue)) attribute.forceKeepAttr = true;
});

/** Markup from the back-end without anything that could run, with its looks, links, pictures and https frames. */
export function sanitizeMarkup(html: string): string {
  return purifier.sanitize(html, config);
}
