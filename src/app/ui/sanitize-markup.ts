import DOMPurify, { Config } from 'dompurify';

/** Where the text of a button's click handler is kept, once the handler itself is gone. */
export const handlerAttribute = 'data-handler';

const config: Config = {
  ADD_TAGS: ['iframe'],
  ADD_ATTR: ['allow', 'allowfullscreen', 'frameborder', 'scrolling', 'target'],
  // A form would leave the application, and a style sheet would restyle it.
  FORBID_TAGS: ['form', 'style'],
};

const purifier = DOMPurify(window);

purifier.addHook('uponSanitizeAttribute', (element, attribute) => {
  if (attribute.attrName === 'onclick' && element.classList.contains('zq-button')) {
    element.setAttribute(handlerAttribute, attribute.attrValue);
  }
});

purifier.addHook('uponSanitizeElement', (node, { tagName }) => {
  if (tagName !== 'iframe') return;
  const frame = node as HTMLIFrameElement;
  if (!/^(https:)?\/\//i.test(frame.getAttribute('src') ?? '')) frame.remove();
});

/** Markup from the back-end without anything that could run, with its looks, links, pictures and https frames. */
export function sanitizeMarkup(html: string): string {
  return purifier.sanitize(html, config);
}
