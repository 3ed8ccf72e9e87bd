/**
 * Reads a JSON text that came from outside (an option, a meta value). A broken or absent one counts
 * as absent, so that one bad entry never takes a page away.
 */
export function parseJson<T>(text: unknown): T | undefined {
  if (typeof text !== 'string') return undefined;
  try {
    return (JSON.parse(text) as T) ?? undefined;
  } catch {
    return undefined;
  }
}

/** The same for a list; anything else counts as an empty one. */
export function parseList<T>(text: unknown): T[] {
  return toList(parseJson<T[]>(text));
}

/** What should be a list of records, without the holes that a broken answer may have. */
export function toList<T>(value: readonly (T | null | undefined)[] | null | undefined): T[] {
  return Array.isArray(value) ? value.filter((entry) => entry !== null && entry !== undefined) : [];
}
