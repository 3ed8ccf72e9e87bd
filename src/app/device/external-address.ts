/**
 * The schemes that browsers keep for themselves, and the application's own on an iPhone. Such addresses
 * run a script, show made-up content, reach into the phone's files, or lead the application away.
 */
const unsafeSchemes = [
  'about:',
  'blob:',
  'data:',
  'javascript:',
  'vbscript:',
  'view-source:',
  'capacitor:',
  'content:',
  'file:',
  'filesystem:',
  'chrome:',
  'chrome-extension:',
  'devtools:',
  'edge:',
  'moz-extension:',
  'resource:',
  'ws:',
  'wss:',
];

/**
 * The address as a browser reads it (without blanks around it or line breaks inside), or nothing when
 * it may not be opened. Whatever opens an address asks here first. Addresses that belong to other
 * applications (tel:, mailto:, whatsapp:, ...) are fine.
 */
export function externalAddress(address: string | undefined): string | undefined {
  const text = address?.trim() ?? '';
  // People write addresses the way they say them.
  const full = /^www\./i.test(text) ? `https://${text}` : text;
  const url = readUrl(full);
  return url && !unsafeSchemes.includes(url.protocol) ? url.href : undefined;
}

/** The address of a page or file on the web, as a browser reads it; nothing for any other. */
export function webAddress(address: string | undefined): string | undefined {
  const safe = externalAddress(address);
  return safe && /^https?:/.test(safe) ? safe : undefined;
}

/** Nothing for a text that is no address. */
export function readUrl(address: string, base?: string): URL | undefined {
  try {
    return new URL(address, base);
  } catch {
    return undefined;
  }
}
