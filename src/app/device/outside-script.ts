/**
 * Loads what the page has a script element for, once. A script runs once: another address, or one that has
 * failed, takes another element.
 */
export function loadScript(document: Document, id: string, attributes: Record<string, string>): void {
  const present = document.getElementById(id);
  const wanted = Object.entries(attributes);
  if (!present || wanted.every(([name, value]) => present.getAttribute(name) === value)) return;
  const script = document.createElement('script');
  script.id = id;
  for (const [name, value] of wanted) script.setAttribute(name, value);
  script.addEventListener('error', () => script.removeAttribute('src'));
  present.replaceWith(script);
}
