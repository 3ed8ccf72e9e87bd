/*
 * Lists the vendors of a marketplace term by distance from the user, and the categories and
 * industries to filter them by. getVendorList gathers the candidates, filters, sorts and pages
 * them, and only then turns the remaining ones into their wire form. wireVendor is exported and
 * can also be used for a single vendor. Both measure with kilometresTo, so the order of the list
 * and the distance shown agree.
 */
import type { Id } from '../../src/app/core/data/records';
import { inLanguage, type Localized } from '../client/texts';
import type { VendorRecord } from '../client/vendors';
import { type Call, found, type Route } from '../wire/call';
import { wireTerm, wireTermMetas } from '../wire/content';
import { pageOf } from '../wire/paging';

/** Those who sell in a marketplace. */
export const vendorRoutes: Route[] = [
  { name: 'get_vendor_list', at: 'GET /v1/nearby/show-vendor-list/:appId', answer: getVendorList },
  {
    name: 'get_vendor_category',
    at: 'GET /v1/nearby/get-all-product-category/:appId',
    answer: ({ client, lang }) => ({ categories: entriesOf(client.vendor_categories, lang) }),
  },
  {
    name: 'get_vendor_industry',
    at: 'GET /v1/nearby/get-all-vendor-industry/:appId',
    answer: ({ client, lang }) => ({ industries: entriesOf(client.vendor_industries, lang) }),
  },
];

/**
 * Object keys are strings, so the ids are turned back into numbers for the answer.
 */
const entriesOf = (table: Record<Id, Localized>, lang: string) =>
  Object.entries(table).map(([id, name]) => ({ id: Number(id), name: inLanguage(name, lang) }));

/** The nearest come first. */
function getVendorList(call: Call) {
  const { client, query } = call;
  const term = found(client.terms[query.term_id], 'term');
  const { page, per_page, category, industry } = query;
  // A filter that isn't set lets everybody through. Once it is set, a vendor without such a list
  // drops out, since the list defaults to empty.
  const isIn = (ids: Id[] = [], id: string | undefined) => !id || ids.map(String).includes(id);
  // A term without vendors of its own stands for all of them. When the request gives no position,
  // the distances are NaN, which sort treats as equal, so the vendors keep the order they have
  // here.
  const vendors = (term.vendors ?? Object.keys(client.vendors))
    .map((id) => ({ id, vendor: client.vendors[id] }))
    .filter(({ vendor }) => isIn(vendor.industries, industry) && isIn(vendor.product_categories, category))
    .sort((one, other) => kilometresTo(one.vendor, query) - kilometresTo(other.vendor, query));
  // Paging has to follow sorting, or each page would be sorted only within itself.
  const { entries, has_next } = pageOf(vendors, page, Number(per_page));
  return {
    term: wireTerm(client, query.term_id),
    term_meta: wireTermMetas(term),
    term_child: (term.children ?? []).map((id) => wireTerm(client, id)),
    list_vendor: entries.map(({ id }) => wireVendor(id, call)),
    has_next,
    current_page: Number(page),
  };
}

/** A vendor, with the way to it when the request says where its user is. */
export function wireVendor(id: Id, { client, query, lang }: Call) {
  const vendor = client.vendors[id];
  if (!vendor) return undefined;
  // The id lists are taken out of the rest because the answer carries names under the same keys.
  const { phone, industries = [], product_categories = [], ...rest } = vendor;
  const names = (ids: Id[], table: Record<Id, Localized>) =>
    ids.map((id) => inLanguage(table[id], lang)).join(', ');
  // The spread comes first so that the values below replace the raw ones. Phone is sent as JSON
  // text inside a string, and missing contact details become a dash. The distance is added only
  // when both coordinates are sent, and 2.449 reads as 2.4 km.
  return {
    ...rest,
    id: Number(id),
    street_address_2: vendor.street_address_2 ?? '-',
    phone: phone ? JSON.stringify(phone) : '-',
    email: vendor.email ?? '-',
    description: inLanguage(vendor.description, lang),
    industries: names(industries, client.vendor_industries),
    product_categories: names(product_categories, client.vendor_categories),
    ...(query.userLat && query.userLng && { distance: `${kilometresTo(vendor, query).toFixed(1)} km` }),
  };
}

/**
 * The great-circle distance by the haversine formula, with 6371 km as the radius of the Earth.
 * Coordinates are in degrees.
 */
function kilometresTo({ map_lat, map_lng }: VendorRecord, { userLat, userLng }: Call['query']): number {
  const [lat, lng] = [Number(userLat), Number(userLng)];
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const half = (degrees: number) => Math.sin(radians(degrees) / 2) ** 2;
  const share =
    half(map_lat - lat) + Math.cos(radians(lat)) * Math.cos(radians(map_lat)) * half(map_lng - lng);
  // One degree of latitude along a meridian gives a share of about 0.000076 and so about 111.2 km;
  // the same point gives 0.
  return 2 * 6371 * Math.asin(Math.sqrt(share));
}
