import { toList, toText } from './json';
import { ContentPost, MetaEntry } from './records';

/** The entries with this key, in list order. */
export function getMetaArray(list: MetaEntry[] | null | undefined, key: string): MetaEntry[] {
  return toList(list).filter((entry) => entry.key === key);
}

/** The value of the last entry with this key. */
export function getPostMeta(list: MetaEntry[] | null | undefined, key: string): string | undefined {
  // A list of products asks this some thousand times.
  const entries: (MetaEntry | null | undefined)[] = Array.isArray(list) ? list : [];
  return toText(entries.findLast((entry) => entry?.key === key)?.value);
}

/** The list with other values where `getPostMeta` reads them. */
export function withMetas(
  list: MetaEntry[] | null | undefined,
  values: Record<string, string | undefined>,
): MetaEntry[] {
  const metas = [...toList(list)];
  for (const [key, value = ''] of Object.entries(values)) {
    const last = metas.findLastIndex((entry) => entry.key === key);
    metas.splice(last < 0 ? metas.length : last, 1, { key, value });
  }
  return metas;
}

/** The metas in the current language, where the post has such, else its own; never both. */
export function languageMetas(post: ContentPost): MetaEntry[] | undefined {
  return post.post_language_meta ?? post.post_meta;
}

/** Latitude and longitude in degrees, as the back-end writes them. */
export type Position = readonly [string, string];

/** Where on the map a post stands; nothing unless both numbers are there. */
export function getPosition(list: MetaEntry[] | null | undefined): Position | undefined {
  return toPosition(getPostMeta(list, 'map_lat'), getPostMeta(list, 'map_lng'));
}

export function toPosition(...degrees: [lat: unknown, lng: unknown]): Position | undefined {
  const [lat, lng] = degrees.map((one) => toText(one) ?? '');
  const isNumber = (text: string) => text.trim() !== '' && Number.isFinite(Number(text));
  return isNumber(lat) && isNumber(lng) ? [lat, lng] : undefined;
}
