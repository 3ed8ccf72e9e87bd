/** The words of the client's markup, for places that show no markup. */
export function plainText(markup: string): string {
  const lines = markup.replace(/<(br|\/(p|div|li|h\d))\b[^>]*>/gi, '$&\n');
  return new DOMParser().parseFromString(lines, 'text/html').body.textContent.trim();
}
