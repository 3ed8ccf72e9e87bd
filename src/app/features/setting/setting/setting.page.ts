import { Component, inject, signal } from '@angular/core';
import type { ViewWillEnter } from '@ionic/angular';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonListHeader } from '@ionic/angular/ion-list-header';
import { IonMenuButton } from '@ionic/angular/ion-menu-button';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { AppEvents } from '@core/client/app-events';
import { capitalize, LanguageProvider } from '@core/client/language-provider';
import { uiTexts } from '@core/client/ui-texts';
import { Alerts } from '@core/overlays/alerts';
import { RadioGroup } from '@ui/forms/radio-group';

/** Where the user chooses the application's language. */
@Component({
  selector: 'app-setting',
  imports: [
    IonButtons,
    IonContent,
    IonHeader,
    IonItem,
    IonLabel,
    IonListHeader,
    IonMenuButton,
    IonRadio,
    IonTitle,
    IonToolbar,
    RadioGroup,
  ],
  templateUrl: './setting.page.html',
})
export default class SettingPage implements ViewWillEnter {
  private readonly alerts = inject(Alerts);
  private readonly events = inject(AppEvents);
  private readonly languageProvider = inject(LanguageProvider);

  protected readonly texts = uiTexts({
    title: ['Setting', 'menu', 'settings'],
    title_select_language: ['Settings', 'ui_texts_language'],
    subtitle_select_language: ['Configure your app here', 'ui_texts_language'],
    title_set_language: ['Set Language', 'ui_texts_language'],
    confirm_language_title: ['Change Language', 'ui_texts_language'],
    confirm_language_content: ['Do you want to change to this language?', 'ui_texts_language'],
    alert_confirm_language_success: ['Successfully set language as', 'ui_texts_language'],
    alert_button_ok: ['Ok', 'ui_texts_general'],
  });
  protected readonly languages = signal<string[]>([]);
  protected readonly selectedLanguage = signal('');
  protected readonly capitalize = capitalize;

  async ionViewWillEnter(): Promise<void> {
    const language = await this.languageProvider.getDefaultLanguage();
    if (!language) return;
    this.selectedLanguage.set(language);
    this.languages.set(await this.languageProvider.getAvailableLanguages());
  }

  protected async changeLanguage(language: string): Promise<void> {
    this.selectedLanguage.set(language);
    const agreed = await this.alerts.ask({
      header: this.texts().confirm_language_title,
      message: this.texts().confirm_language_content,
      ok: this.texts().alert_button_ok,
      canDismiss: true,
    });
    if (!agreed) return;

    // From here on every text on screen is in the new language, those of the next alert too.
    this.languageProvider.setDefaultLanguage(language);
    await this.alerts.show({
      header: this.texts().title_select_language,
      message: `${this.texts().alert_confirm_language_success} ${language}`,
      buttons: [{ text: this.texts().alert_button_ok }],
    });
    this.events.publish('language:changed');
  }
}
