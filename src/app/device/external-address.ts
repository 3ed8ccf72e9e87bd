/** Addresses that run a script, show made-up content, or reach into the phone's files. */
const unsafeSchemes = [
  'javascript:',
  'vbscript:',
  'data:',
  'blob:',
  'file:',
  'filesystem:',
  'content:',
  'view-source:',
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

/** The same, for web pages and files only. */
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
