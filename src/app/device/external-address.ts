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

/** "wa.me/62812", "a.example:8080". What follows the colon of a scheme such as "com.wallet.app:" is no port. */
const bareDomain = /^(?:[^\s./:?#@]+\.)+(?:xn--[^\s./:?#@]+|[^\s\d./:?#@]{2,})(?::\d{1,5})?(?:[/?#]|$)/i;
/** "menu.pdf" lay beside the page that a text is from, and is nobody's domain. */
const fileAlone =
  /^[^/?#]+\.(?:html?|php|aspx?|pdf|txt|csv|ics|docx?|xlsx?|pptx?|od[pst]|epub|zip|rar|apk|jpe?g|png|gif|svg|webp)(?:[?#]|$)/i;

/**
 * The address as a browser reads it (without blanks around it or line breaks inside), or nothing when
 * it may not be opened. Whatever opens an address asks here first. Addresses that belong to other
 * applications (tel:, mailto:, whatsapp:, ...) are fine.
 */
export function externalAddress(address: string | undefined): string | undefined {
  // Many are pasted behind the "http://" with which a field begins.
  const text = (address?.trim() ?? '').replace(/^(?:https?:\/\/)+(?=[a-z][a-z\d+.-]*:\/\/)/i, '');
  // People write addresses the way they say them.
  const isBare = /^www\./i.test(text) || (bareDomain.test(text) && !fileAlone.test(text));
  const url = readUrl(isBare ? `https://${text}` : text);
  return url && !unsafeSchemes.includes(url.protocol) ? url.href : undefined;
}

/** The address of a page or file on the web, as a browser reads it; nothing for any other. */
export function webAddress(address: string | undefined): string | undefined {
  const safe = externalAddress(address);
  return safe && /^https?:/.test(safe) ? safe : undefined;
}

/** The same page or file by https, which nearly every server speaks by now. */
export function encryptedAddress(address: string): string {
  return address.replace(/^http:/i, 'https:');
}

/**
 * What the phone itself fetches or shows follows the rule of the page (`main.ts`): an installed application gets
 * nothing by `http:`. One that is served from such an address, while developing, goes on asking there.
 */
export function addressForPhone(address: string): string {
  return location.protocol === 'http:' ? address : encryptedAddress(address);
}

/** Nothing for a text that is no address. */
export function readUrl(address: string, base?: string): URL | undefined {
  try {
    return new URL(address, base);
  } catch {
    return undefined;
  }
}
