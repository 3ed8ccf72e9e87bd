import { toText } from './json';

/**
 * The picture for an icon code such as "icon ion-md-home", which the back-end keeps from an older
 * icon font. Any other code already is an icon's name or a picture.
 */
export function modifyIcon(code: string | null | undefined): string {
  const text = toText(code) ?? '';
  const name = text.match(/^icon ion-(\S+)/)?.[1];
  return name ? `assets/svg/${name}.svg` : text;
}

/** Names that only the older icon sets have. */
const olderNames = /^(ios-|md-|logo-googleplus$)/;

/** Where the picture of an icon lies, whatever form its code has; nothing for a missing code. */
export function iconFile(code: string | null | undefined): string | undefined {
  const icon = modifyIcon(code);
  if (!icon || icon.includes('/')) return icon || undefined;
  return `${olderNames.test(icon) ? 'assets/svg' : 'svg'}/${encodeURIComponent(icon)}.svg`;
}

/** Whether such a file is one of the kit's drawings. Some of the older ones carry a colour of their own. */
export function isOwnIcon(file: string): boolean {
  return /^svg\/[^/\\]+$/.test(file);
}

const linkIcons = new Map([
  ['website', 'globe'],
  ['facebook', 'logo-facebook'],
  ['whatsapp', 'logo-whatsapp'],
  ['line', 'line'],
  ['instagram', 'logo-instagram'],
  ['googleplus', 'logo-googleplus'],
  ['twitter', 'logo-twitter'],
  ['skype', 'logo-skype'],
]);

/** The icon for a kind of social link, when there is one. */
export function getIcon(type: string): string | undefined {
  return linkIcons.get(type);
}
