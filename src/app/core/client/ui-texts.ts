import { computed, inject, Signal } from '@angular/core';
import { LanguageProvider } from './language-provider';
import type { TextEntity } from './text-entities';

/**
 * A screen's texts: for each field the English default, the entity that may hold the client's own
 * text, and the text's key when it isn't the field's name. The entity `menu` stands for the titles
 * of the fixed menu entries. Some texts the client may empty, so that nothing shows in their place.
 */
export type UiTextTable = Record<
  string,
  [fallback: string, entity: TextEntity | 'menu', key?: string, mayBeEmpty?: 'may be empty']
>;

type Texts<T> = Signal<Record<keyof T, string>>;

/** The texts in the current language. They are never waited for, and follow a change of language. */
export function uiTexts<T extends UiTextTable>(table: T): Texts<T> {
  const language = inject(LanguageProvider);
  // The rows of a list that share a table share its texts.
  const texts = (language.tables.get(table) as Texts<T> | undefined) ?? readTexts(table, language);
  language.tables.set(table, texts);
  return texts;
}

function readTexts<T extends UiTextTable>(table: T, language: LanguageProvider): Texts<T> {
  const rows = Object.entries(table);

  for (const entity of new Set(rows.map(([, [, entity]]) => entity))) {
    // On a phone, the texts of an earlier run stay in force until newer ones arrive.
    if (entity === 'menu') void language.getMenuTitles();
    else void language.getUiTextLanguage(entity);
  }

  const textFor = (field: string, [fallback, entity, key = field, mayBeEmpty]: UiTextTable[string]) => {
    const text = entity === 'menu' ? language.getTitleForMenuLive(key) : language.findUiText(entity, key);
    return mayBeEmpty ? (text ?? fallback) : text || fallback;
  };

  return computed(
    () =>
      Object.fromEntries(rows.map(([field, row]) => [field, textFor(field, row)])) as Record<keyof T, string>,
  );
}
