import type { LocalizedText } from '../../src/app/core/data/records';

/** A text for every language, or one in each. */
export type Localized = string | LocalizedText;
export type Texts = Record<string, LocalizedText>;

/** The text in a language, or else in the client app's first one. */
export function inLanguage(text: Localized | undefined, lang: string): string {
  if (text === undefined || typeof text === 'string') return text ?? '';
  return text[lang] || (Object.values(text)[0] ?? '');
}

/** A text in the demo's three languages. */
export function words(english: string, indonesia: string, france: string): LocalizedText {
  return { english, indonesia, france };
}

/** "4 May 2026" */
export function dayOf(date: Date): string {
  return date.toLocaleDateString('en-GB', { day: 'numeric', month: 'long', year: 'numeric' });
}
