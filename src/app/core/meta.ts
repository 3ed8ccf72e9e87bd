import { toList } from './json';
import { MetaEntry } from './records';

/** The entries with this key, in list order. */
export function getMetaArray(list: MetaEntry[] | null | undefined, key: string): MetaEntry[] {
  return toList(list).filter((entry) => entry.key === key);
}

/** The value of the last entry with this key. */
export function getPostMeta(list: MetaEntry[] | null | undefined, key: string): string | undefined {
  return getMetaArray(list, key).at(-1)?.value;
}
