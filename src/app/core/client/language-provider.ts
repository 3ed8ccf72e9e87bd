import { inject, Injectable, signal } from '@angular/core';
import { ContentTerm, Id, LocalizedText } from '@core/data/records';
import { StoredRecord } from '@core/data/stored-record';
import { KeyValueStorage } from '@device/key-value-storage';

/** The client's texts for one group of screens: text key to text in each language. */
export type UiTextEntity = Record<string, LocalizedText>;
/** The titles of the fixed menu entries. */
export type MenuTitles = Record<string, LocalizedText>;

/** "bahasa indonesia" becomes "Bahasa Indonesia". */
export function capitalize(text: string): string {
  return text.replace(/(^|\s)\S/g, (start) => start.toUpperCase());
}

/**
 * Everything about languages: the menu, the languages on offer, the current one, and the client's
 * texts. The `...Live` lookups answer at once, and a template that uses them follows every change.
 */
@Injectable({ providedIn: 'root' })
export class LanguageProvider {
  private readonly storage = inject(KeyValueStorage);
  private readonly menus = new StoredRecord<ContentTerm[]>(this.storage, 'menus');
  private readonly languages = new StoredRecord<string[]>(this.storage, 'available_languages');
  private readonly language = new StoredRecord<string>(this.storage, 'default_language');
  private readonly titles = new StoredRecord<MenuTitles>(this.storage, 'menu_titles');
  /** The texts that are read by table: see `uiTexts()`. */
  readonly tables = new WeakMap<object, unknown>();
  private readonly uiTextLang = signal<Record<string, UiTextEntity>>({});

  /** The current language's name, such as "english". */
  readonly default_language = this.language.live;

  saveMenus(menus: ContentTerm[]): void {
    this.report('menus', this.menus.set(menus));
  }

  async getMenus(): Promise<ContentTerm[]> {
    return (await this.menus.get()) ?? [];
  }

  /** The menu entry with this id (and page, when one is given); the last one wins. */
  async getMenu(id: Id, featureType = ''): Promise<ContentTerm | null> {
    return (await this.getMenus()).findLast(isEntry(id, featureType)) ?? null;
  }

  /** Whether the menu has such an entry; nothing while no menu is known. */
  isInMenu(id: Id, featureType = ''): boolean | undefined {
    return this.menus.live()?.some(isEntry(id, featureType));
  }

  async getMenuByDefaultLanguage(id: Id): Promise<string | undefined> {
    return (await this.getMenus()).find((term) => Number(term.id) === Number(id))?.title;
  }

  setAvailableLanguages(languages: string[]): void {
    this.report('available_languages', this.languages.set(languages));
  }

  async getAvailableLanguages(): Promise<string[]> {
    return (await this.languages.get()) ?? [];
  }

  setDefaultLanguage(language: string): void {
    this.report('default_language', this.language.set(language));
  }

  /** Absent until the first client app has been applied. */
  getDefaultLanguage(): Promise<string | undefined> {
    return this.language.get();
  }

  saveMenuTitles(titles: MenuTitles): void {
    this.report('menu_titles', this.titles.set(titles));
  }

  getMenuTitles(): Promise<MenuTitles | undefined> {
    return this.titles.get();
  }

  /** The title of a fixed menu entry in the current language, or nothing. */
  async getTitleForMenu(key: string): Promise<string | undefined> {
    await Promise.all([this.titles.get(), this.language.get()]);
    return this.getTitleForMenuLive(key) || undefined;
  }

  /** Titles are found under the language's exact name only. */
  getTitleForMenuLive(key: string): string {
    return textOf(this.titles.live()?.[key]?.[this.language.live() ?? '']);
  }

  setUiTextLanguage(entity: string, texts: UiTextEntity): void {
    this.uiTextLang.update((all) => ({ ...all, [entity]: texts }));
    this.report(entity, this.storage.set(entity, texts));
  }

  /** The client's texts of an entity; on a phone also those that an earlier run has stored. */
  async getUiTextLanguage(entity: string): Promise<UiTextEntity | undefined> {
    if (!this.uiTextLang()[entity]) {
      const stored = await this.storage.get<UiTextEntity>(entity);
      if (stored) this.uiTextLang.update((all) => ({ [entity]: stored, ...all }));
    }
    return this.uiTextLang()[entity];
  }

  /** The client's text in the current language, or nothing: then the page keeps its own. */
  async getUiTextForEntity(entity: string, key: string): Promise<string | undefined> {
    await Promise.all([this.getUiTextLanguage(entity), this.language.get()]);
    return this.getUiTextForEntityLive(entity, key) || undefined;
  }

  getUiTextForEntityLive(entity: string, key: string): string {
    return this.findUiText(entity, key) ?? '';
  }

  /** The client's text in the current language. An empty one is the client's wish, an absent one is none. */
  findUiText(entity: string, key: string): string | undefined {
    const texts = this.uiTextLang()[entity]?.[key];
    const language = this.language.live();
    // A plain text stands in no language.
    if (typeof texts !== 'object' || !texts || !language) return undefined;
    const names = [language, language.toLowerCase(), capitalize(language)];
    const name = names.find((one) => texts[one]) ?? names.find((one) => one in texts);
    return name === undefined ? undefined : textOf(texts[name]);
  }

  /** Nobody waits for these writes: what they hold is already in force. */
  private report(key: string, write: Promise<void>): void {
    write.catch(() => console.warn(`${key} could not be stored`));
  }
}

function isEntry(id: Id, featureType: string): (term: ContentTerm) => boolean {
  return (term) => Number(term.id) === Number(id) && (!featureType || term.feature_type === featureType);
}

function textOf(value: unknown): string {
  return value === undefined || value === null ? '' : String(value);
}
