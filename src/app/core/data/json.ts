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

/** Reads the list in a JSON text from outside; anything else counts as an empty one. */
export function parseList<T>(text: unknown): T[] {
  return toList(parseJson<T[]>(text));
}

/** What should be a list of records, without the holes that a broken answer may have. */
export function toList<T>(value: readonly (T | null | undefined)[] | null | undefined): T[] {
  return Array.isArray(value) ? value.filter((entry) => entry !== null && entry !== undefined) : [];
}

/** What should be a text. A number stands for its digits, and whatever else came counts as absent. */
export function toText(value: unknown): string | undefined {
  return typeof value === 'number' ? String(value) : typeof value === 'string' ? value : undefined;
}

/** What should be a number, which may come as a text. An empty text is 0; one that is no number counts as absent. */
export function toNumber(value: unknown): number | undefined {
  const number = typeof value === 'string' ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
}
