import { ActionRequest } from './actions';

/** What the client's own markup says about a button or link. */
export interface ContentElement {
  /** The text of the button's click handler. It is read, never run. */
  handler?: string | null;
  href?: string | null;
  /** Links of the class `hide-url` open without an address bar. */
  hidesUrl?: boolean;
}

export interface ContentContext {
  isSignedIn: boolean;
  home: { url: string; id: string };
}

/**
 * What a button or link inside the client's content asks for. The content was written for a web page:
 * its buttons call `changeAppPage('ROUTE/ID')`, or name an address in some other call.
 */
export function contentAction(
  { handler, href, hidesUrl }: ContentElement,
  context: ContentContext,
): ActionRequest | undefined {
  if (handler) {
    const argument = argumentOf(handler);
    if (!handler.includes('changeAppPage')) return { action: 'open_url', data: { url: argument } };
    return { action: 'push_page', data: pageFor(argument, context) };
  }
  if (!href) return undefined;
  if (href.includes('tel:')) return { action: 'tap_to_call', data: { number: after(href, 'tel:') } };
  if (href.includes('mailto:')) {
    const to = after(href, 'mailto:');
    return { action: 'share_social', data: { appName: 'email', to, subject: '', message: '' } };
  }
  return { action: 'open_url', data: { url: href, hide_url: hidesUrl ? 'YES' : 'NO' } };
}

function pageFor(argument: string, { isSignedIn, home }: ContentContext): { url: string; id?: string } {
  if (/login|register/.test(argument)) return { url: isSignedIn ? 'user-profile' : argument };
  if (argument.includes('home') && !argument.includes('home-3')) return home;
  return { url: argument };
}

/** The handler's argument: its first text in quotes, of whatever kind a word processor has made of them. */
function argumentOf(handler: string): string {
  const quoted = /"(.*?)"|'(.*?)'|`(.*?)`|[‘’‚](.*?)[‘’]|[“”„](.*?)[“”]/.exec(handler) ?? [];
  return quoted.slice(1).find((text) => text !== undefined) ?? '';
}

function after(address: string, scheme: string): string {
  return address.slice(address.lastIndexOf(scheme) + scheme.length);
}
