/*
 * Turns metas and options into the texts that are sent, with asText deciding the form of each
 * value.
 */
import type { MetaEntry } from '../../src/app/core/data/records';
import type { ClientApp } from '../client/client-app';
import type { Metas } from '../client/content';
import type { Texts } from '../client/texts';

/** Options, metas and the like travel as texts: switches as "YES" and "NO", records as JSON. */
export function asText(value: unknown): string {
  // Null is an object to typeof, so it travels as the text "null".
  if (typeof value === 'boolean') return value ? 'YES' : 'NO';
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}

export function wireMetas(metas: Metas = {}): MetaEntry[] {
  // A list of plain values gives one entry for each, all under the same key, and an empty list
  // gives none. Other lists stay together as one JSON text.
  return Object.entries(metas).flatMap(([key, value]) =>
    (isListOfTexts(value) ? value : [value]).map((one) => ({ key, value: asText(one) })),
  );
}

function isListOfTexts(value: unknown): value is unknown[] {
  return Array.isArray(value) && value.every((one) => typeof one !== 'object');
}

export function wireOptions(client: ClientApp): Record<string, string> {
  const texts: Record<string, Texts> = { ...client.texts, default_menu_titles: client.menu_titles };
  // Options are spread last, so they win over texts of the same key.
  return Object.fromEntries(
    Object.entries({ ...texts, ...client.options }).map(([key, value]) => [key, asText(value)]),
  );
}
