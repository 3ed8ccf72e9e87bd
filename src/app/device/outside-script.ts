/**
 * Loads what the page has a script element for, once. A script runs once: another address, or one that has
 * failed, takes another element. Tells of what it loads whether that has come; nothing when it was asked for before.
 */
export function loadScript(
  document: Document,
  id: string,
  attributes: Record<string, string>,
): Promise<boolean> | undefined {
  const present = document.getElementById(id);
  const wanted = Object.entries(attributes);
  if (!present || wanted.every(([name, value]) => present.getAttribute(name) === value)) return undefined;
  const script = document.createElement('script');
  script.id = id;
  for (const [name, value] of wanted) script.setAttribute(name, value);
  const arrival = new Promise<boolean>((settle) => {
    script.addEventListener('load', () => settle(true));
    script.addEventListener('error', () => {
      script.removeAttribute('src');
      settle(false);
    });
  });
  present.replaceWith(script);
  return arrival;
}
