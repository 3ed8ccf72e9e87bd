import type { Id } from '../../src/app/core/data/records';
import type { Call } from '../http';
import { inLanguage } from '../wire';

/** A vendor, with the way to it when the request says where its user is. */
export function wireVendor(id: Id, { client, query, lang }: Call) {
  const vendor = client.vendors[id];
  if (!vendor) return undefined;
  const { phone, map_lat, map_lng, ...rest } = vendor;
  const { userLat, userLng } = query;
  const kilometres = kilometresBetween([Number(userLat), Number(userLng)], [map_lat, map_lng]);
  return {
    ...rest,
    id: Number(id),
    street_address_2: vendor.street_address_2 ?? '-',
    phone: JSON.stringify(phone),
    description: inLanguage(vendor.description, lang),
    industries: inLanguage(vendor.industries, lang),
    product_categories: inLanguage(vendor.product_categories, lang),
    ...(userLat && userLng && { distance: `${kilometres.toFixed(1)} km` }),
  };
}

type Position = [lat: number, lng: number];

function kilometresBetween([lat, lng]: Position, [otherLat, otherLng]: Position): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const half = (degrees: number) => Math.sin(radians(degrees) / 2) ** 2;
  const share =
    half(otherLat - lat) + Math.cos(radians(lat)) * Math.cos(radians(otherLat)) * half(otherLng - lng);
  return 2 * 6371 * Math.asin(Math.sqrt(share));
}
