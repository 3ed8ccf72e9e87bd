import { DOCUMENT, effect, inject, Injectable } from '@angular/core';
import { AppData } from '@core/client/app-data';
import { appLinks } from '@core/client/app-links';
import { buildSettings } from '@core/client/build-settings';
import { DataOption, Options } from '@core/client/data-option';
import { DataVendorMeta, VendorMetaEntry } from '@core/client/data-vendor-meta';
import { LanguageProvider, MenuTitles, UiTextEntity } from '@core/client/language-provider';
import { textEntities } from '@core/client/text-entities';
import { parseJson, toList, toText } from '@core/data/json';
import { ContentPost, ContentTerm } from '@core/data/records';
import { idToOpen, localTitle } from '@core/data/terms';
import { loadScript } from '@device/outside-script';
import { PaymentPopup } from '@device/payment-popup';
import { readShellOptions, ShellOptions } from './shell-options';
import { ShellState } from './shell-state';

/** What makes this build one client's application. */
export interface AppInitData {
  options?: Options;
  terms?: ContentTerm[];
  /** The posts behind the menu entries that stand for a single post. */
  posts?: Record<string, ContentPost>;
  vendor_meta?: VendorMetaEntry[];
  /** The client's web version. */
  pwa?: { have_domain?: string; domain_name?: string } | null;
  country_has_cities?: string[];
}

/** The languages that the application can take over from the device. */
const languages: Record<string, string> = { en: 'english', id: 'indonesia', fr: 'france' };

const announcements: ContentTerm = {
  id: '1641180',
  feature_type: 'article-list-3',
  term_template: { name: 'article-list-3' },
  icon_code: 'icon ion-ios-paper-outline',
  title: 'Pengumuman',
  content_type_id: '1',
  no: 10000,
};
const learning: ContentTerm = {
  id: '1612146',
  feature_type: 'home-3-2',
  term_template: { name: 'home-3-2' },
  icon_code: 'cart',
  title: 'Learning',
  content_type_id: '1',
  no: 10000,
};

/** Applies a client's definition: options, languages, menu, texts, vendors, links and outside scripts. */
@Injectable({ providedIn: 'root' })
export class AppDefinition {
  private readonly appData = inject(AppData);
  private readonly dataOption = inject(DataOption);
  private readonly dataVendorMeta = inject(DataVendorMeta);
  private readonly document = inject(DOCUMENT);
  private readonly languageProvider = inject(LanguageProvider);
  private readonly paymentPopup = inject(PaymentPopup);
  private readonly shell = inject(ShellState);

  constructor() {
    // Screen readers pronounce by it, and words are broken by it. Of other languages it says nothing.
    effect(() => {
      const language = this.languageProvider.default_language()?.toLowerCase();
      const code = Object.keys(languages).find((code) => languages[code] === language);
      this.document.documentElement.lang = code ?? '';
    });
  }

  /** Applies everything at once. The stores of the languages must have been read before. */
  loadInitData(answer: AppInitData): void {
    this.loadAppOptions(answer.options ?? {});
    this.reloadInitData(answer);
    this.dataVendorMeta.setAllMeta(toList(answer.vendor_meta));

    const domain = toText(answer.pwa?.domain_name);
    if (answer.pwa?.have_domain === 'YES' && domain) {
      this.dataOption.setOption('url_pwa', domain.includes('https://') ? domain : `https://${domain}`);
    }
    if (answer.country_has_cities) this.dataOption.setOption('country_has_cities', answer.country_has_cities);

    this.composeShareText();
  }

  /** Applies only what differs from user to user: the menu. The texts follow the options in force. */
  reloadInitData(answer: AppInitData): void {
    this.loadAppMenu(toList(answer.terms), answer.posts ?? {});
    this.loadTextEntities();
  }

  private loadAppOptions(options: Options): void {
    this.dataOption.setOptions(options);
    this.shell.options.update((earlier) => readShellOptions(options, earlier));
    this.appData.appAndroidUrl = this.dataOption.getOption('link_playstore') ?? '';
    this.appData.appIosUrl = this.dataOption.getOption('link_appstore') ?? '';

    const available = this.dataOption.getList('available_languages').map(String);
    this.languageProvider.setAvailableLanguages(available);
    this.languageProvider.setDefaultLanguage(this.chooseLanguage(available));

    const titles = parseJson<MenuTitles>(options['default_menu_titles']);
    if (titles) this.languageProvider.saveMenuTitles(titles);
  }

  /** The language chosen earlier, else the device's, else the client's. */
  private chooseLanguage(available: string[]): string {
    const chosen = this.languageProvider.default_language();
    if (chosen) return chosen;

    const ofDevice = languages[navigator.language.split('-')[0]];
    const isOffered = available.some((name) => name.toLowerCase() === ofDevice);
    return (
      (isOffered && ofDevice) || this.dataOption.getOption('default_language') || available[0] || 'english'
    );
  }

  private loadAppMenu(terms: ContentTerm[], posts: Record<string, ContentPost>): void {
    const language = this.appData.defaultLang;
    const menus = terms.map((term) => ({
      ...term,
      id: idToOpen(term, posts),
      title: localTitle(term.term_meta, term.title, language),
    }));

    if (menus.some((term) => term.term_template?.name === 'online-reservation-list-1')) {
      this.shell.options.update((options) => ({ ...options, is_online_reservation_enabled: 'YES' }));
    }
    if (this.shell.isOn('school_enabled')) {
      menus.splice(1, 0, announcements);
      menus.push(learning);
    }
    this.languageProvider.saveMenus(menus);
    this.shell.appMenus.set(menus);
  }

  private loadTextEntities(): void {
    for (const [entity, switchedBy] of textEntities) {
      if (switchedBy && !this.shell.isOn(switchedBy as keyof ShellOptions)) continue;
      const texts = parseJson<UiTextEntity>(this.dataOption.getOption(entity));
      if (texts) this.languageProvider.setUiTextLanguage(entity, texts);
    }
  }

  /** What the menu's share entry sends: the client's own words around the links, or the links alone. */
  private composeShareText(): void {
    const links = appLinks(this.dataOption);
    const words = (this.dataOption.getOption('app_share_global') ?? '').replace('[SHARE_LINK]', () => links);
    this.shell.appShareGlobal.set(words);
    this.shell.shareableAppLink.set(words || links);
  }

  /** The payment popup and the map service. */
  loadScripts(): void {
    const { paymentPopupUrls, mapsUrl, mapsKey } = buildSettings;
    const popup = { YES: paymentPopupUrls.production, STAGING: paymentPopupUrls.staging }[
      this.dataOption.getOption('vt_production') ?? ''
    ];
    const clientKey = this.dataOption.getOption('vt_client_key') ?? '';
    this.paymentPopup.load(popup ?? paymentPopupUrls.sandbox, clientKey);

    const key = encodeURIComponent(this.dataOption.getOption('key_google_maps') || mapsKey);
    void loadScript(this.document, 'mapsJs', { src: `${mapsUrl}?key=${key}&sensor=false&libraries=places` });
  }
}
