import type { LocalizedText } from '../src/app/core/data/records';

/** A text in the demo's three languages. */
export function words(english: string, indonesia: string, france: string): LocalizedText {
  return { english, indonesia, france };
}
