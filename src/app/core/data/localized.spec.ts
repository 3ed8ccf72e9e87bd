/*
 * Checks the order of choice: the translation, then the plain description, then an empty text.
 */
import { Described, localized } from './localized';

const french = { english: 'Broken', france: 'Cassé', indonesia: '' };

// An undefined language takes the parameter's default, 'english', which gives "Broken". The empty
// Indonesian translation is falsy, so it falls through to "Torn" just as a missing one does.
it.each<[string, Described | null | undefined, string | undefined, string]>([
  ['the current language', { description: 'Torn', lang_desc: french }, 'france', 'Cassé'],
  ['English before a language is known', { description: 'Torn', lang_desc: french }, undefined, 'Broken'],
  [
    'the plain text for an empty translation',
    { description: 'Torn', lang_desc: french },
    'indonesia',
    'Torn',
  ],
  ['the plain text for a missing one', { description: 'Torn', lang_desc: french }, 'german', 'Torn'],
  ['the plain text without any', { description: 'Torn', lang_desc: null }, 'france', 'Torn'],
  ['nothing where nothing is', null, 'france', ''],
])('shows %s', (_, record, language, text) => {
  expect(localized(record, language)).toBe(text);
});
