import { parseList, toText } from '@core/data/json';
import { getPosition, getPostMeta, languageMetas, Position } from '@core/data/meta';
import { plainText } from '@core/data/plain-text';
import { ContentPost } from '@core/data/records';
import { emailPattern } from '@core/forms/described-form';
import type { FactRow } from '@ui/orders/fact-rows';

/** Another place where the client is to be found: a web page, an account. */
export interface ContactLink {
  type?: string;
  title?: string;
  url: string;
  order?: number | string;
  /** What a tap opens. Any other address can only be copied. */
  href?: string;
}

/** A branch, an office, a shop. What isn't known is empty. */
export interface Contact {
  name: string;
  picture: string;
  /** May hold markup, as do the days, the hours and the numbers. */
  address: string;
  postalCode: string;
  city: string;
  province: string;
  country: string;
  email: string;
  workingDays: string;
  workingHours: string;
  /** A store tells its hours day by day, in the place of these. */
  openingDays?: FactRow[];
  phones: string[];
  links: ContactLink[];
  mapTitle: string;
  position?: Position;
}

export function readContact(post: ContentPost): Contact {
  const metas = languageMetas(post);
  const text = (key: string) => getPostMeta(metas, key) ?? '';
  return {
    name: text('company_name'),
    picture: post.featured_image_path ?? '',
    address: text('address'),
    postalCode: text('postal_code'),
    city: text('city'),
    province: text('province'),
    country: text('country'),
    email: text('email'),
    workingDays: text('working_days'),
    workingHours: text('working_hours'),
    phones: phonesIn(text('contacts')),
    links: linksIn(text('social_media')),
    mapTitle: text('map_title'),
    position: getPosition(metas),
  };
}

/** Whether there is nothing to show. A place alone says nothing; its name does, where there is a map. */
export function isEmptyContact(contact: Contact, hasMap: boolean): boolean {
  const told = { ...contact, mapTitle: hasMap ? contact.mapTitle : '', position: [] };
  return Object.values(told).every(({ length }) => length === 0);
}

/** Only the first kind of break that is found parts the numbers. */
const breaks = ['<br>', '</br>', '<br/>', '\n'];

function phonesIn(text: string): string[] {
  const parts = text.split(breaks.find((one) => text.includes(one)) ?? '\n');
  return parts.filter((part) => plainText(part));
}

function linksIn(text: string): ContactLink[] {
  return parseList<Partial<ContactLink>>(text)
    .map((link) => ({ ...link, url: toText(link.url) ?? '' }))
    .map((link) => ({ ...link, href: hrefOf(link.url) }))
    .sort(byOrder);
}

/** As delivered: numbers by their size, texts letter by letter. */
function byOrder({ order: one = '' }: ContactLink, { order: other = '' }: ContactLink): number {
  return one > other ? 1 : one < other ? -1 : 0;
}

/** An address with a scheme or with "www", or somebody at a host; a bare domain is none. */
const linkPattern = /[a-zA-Z]{3}:(\/\/)?[a-zA-Z\d.-]|www\.[a-zA-Z\d.-]|[\w;:&=+$,-]@[a-zA-Z\d.-]/;

function hrefOf(url: string): string | undefined {
  if (emailPattern.test(url)) return `mailto:${url}`;
  return linkPattern.test(url) ? url : undefined;
}
