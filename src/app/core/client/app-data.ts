import { computed, inject, Injectable, Signal } from '@angular/core';
import { buildSettings } from './build-settings';
import { LanguageProvider } from './language-provider';

/** Who the client app is, its current language, and the few texts that every page uses. */
@Injectable({ providedIn: 'root' })
export class AppData {
  private readonly languageProvider = inject(LanguageProvider);

  /** A back-end at the application's own address needs no setting. */
  readonly apiBaseUrl = buildSettings.apiBaseUrl || location.origin;
  readonly password = buildSettings.password;
  readonly defaultShareLength = buildSettings.defaultShareLength;

  /** The address of the application may name another client app and environment. */
  uuid = buildSettings.uuid;
  user_env = buildSettings.user_env;

  // Known once the back-end has told which client app this is.
  appId = '';
  username = '';
  appName = '';
  homeTemplate = '';
  homeId = '';
  appAndroidUrl = '';
  appIosUrl = '';

  /** The current language's name; empty until one is known. */
  get defaultLang(): string {
    return this.languageProvider.default_language() ?? '';
  }

  readonly alert_button_ok = this.text('alert_button_ok', 'OK');
  readonly alert_button_cancel = this.text('alert_button_cancel', 'Cancel');
  readonly ui_text_pulling_text = this.text('text_pull_to_refresh', 'Pull to refresh');
  readonly ui_text_refreshing_text = this.text('text_loading', 'Refreshing...');
  readonly ui_text_loading_more_text = this.text('ui_text_loading_more_text', 'Loading more...');
  readonly ui_text_empty_text = this.text('ui_text_empty_text', 'Nothing here yet');

  private text(key: string, fallback: string): Signal<string> {
    return computed(() => this.languageProvider.getUiTextForEntityLive('ui_texts_general', key) || fallback);
  }
}
