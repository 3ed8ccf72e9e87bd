import DOMPurify, { Config } from 'dompurify';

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

/** Markup from the back-end without anything that could run, with its looks, links, pictures and https frames. */
export function sanitizeMarkup(html: string): string {
  const withReadableHandlers = html.replace(/<[^>]+>/g, (tag) =>
    tag.replace(/\sonclick\s*=/gi, ` ${handlerAttribute}=`),
  );
  return purifier.sanitize(withReadableHandlers, config);
}
