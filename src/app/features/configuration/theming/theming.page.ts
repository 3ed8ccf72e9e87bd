/*
 * Shows the themed look of the app and lets a user switch it. The class holds plain data: colour
 * names, and groups of presets that pair a key with a label. Picking a preset sends its key to
 * changeTheme, which looks the theme up in the presets table and hands it to the Theme service.
 * The page keeps no record of the chosen preset, so what is on screen follows from the service
 * alone.
 */
import { Component, inject } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonCard } from '@ionic/angular/ion-card';
import { IonCardContent } from '@ionic/angular/ion-card-content';
import { IonCardHeader } from '@ionic/angular/ion-card-header';
import { IonCardSubtitle } from '@ionic/angular/ion-card-subtitle';
import { IonCardTitle } from '@ionic/angular/ion-card-title';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFab } from '@ionic/angular/ion-fab';
import { IonFabButton } from '@ionic/angular/ion-fab-button';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonInput } from '@ionic/angular/ion-input';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonMenuButton } from '@ionic/angular/ion-menu-button';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { Theme } from '@core/client/theme';
import { AppIcon } from '@ui/app-icon';
import { type ThemePreset, themePresets } from './theme-presets';

/** A sample of everything that takes its colours from the theme, and preset themes to try on it. */
@Component({
  selector: 'app-theming',
  imports: [
    AppIcon,
    IonBadge,
    IonButton,
    IonButtons,
    IonCard,
    IonCardContent,
    IonCardHeader,
    IonCardSubtitle,
    IonCardTitle,
    IonContent,
    IonFab,
    IonFabButton,
    IonHeader,
    IonInput,
    IonItem,
    IonLabel,
    IonMenuButton,
    IonTitle,
    IonToggle,
    IonToolbar,
  ],
  templateUrl: './theming.page.html',
  styles: `
    .controls {
      display: flex;
      align-items: center;
      gap: 16px;
    }

    /* The last preset ends above the floating button. */
    .buttons {
      padding-bottom: 88px;
    }
  `,
})
export default class ThemingPage {
  /**
   * Private, as the template has no need of it: a change of theme goes through changeTheme.
   */
  private readonly theme = inject(Theme);

  /**
   * Colour names as Ionic components take them in their color input. They are plain strings here,
   * so a misspelt one still compiles.
   */
  protected readonly kitColors = ['primary', 'secondary', 'tertiary', 'warning', 'success', 'danger'];
  /**
   * The outer array makes the groups, the inner ones the order within each. A key outside
   * ThemePreset fails to compile, but a preset left out of these lists does not: it just can't be
   * picked here. Labels are free text and need not follow the key, as "Deep Dark" for darkDeep
   * shows.
   */
  protected readonly presetGroups: { key: ThemePreset; label: string }[][] = [
    [
      { key: 'default', label: 'Default' },
      { key: 'positive', label: 'Positive' },
      { key: 'balanced', label: 'Balanced' },
      { key: 'calm', label: 'Calm' },
      { key: 'energized', label: 'Energized' },
      { key: 'assertive', label: 'Assertive' },
      { key: 'royal', label: 'Royal' },
      { key: 'dark', label: 'Dark' },
    ],
    [
      { key: 'darkPositive', label: 'Dark Positive' },
      { key: 'darkCalm', label: 'Dark Calm' },
      { key: 'darkEnergized', label: 'Dark Energized' },
      { key: 'darkDeep', label: 'Deep Dark' },
    ],
    [
      { key: 'lightDefault', label: 'Light Default' },
      { key: 'lightPositive', label: 'Light Positive' },
      { key: 'lightBalanced', label: 'Light Balanced' },
      { key: 'lightCalm', label: 'Light Calm' },
      { key: 'lightEnergized', label: 'Light Energized' },
      { key: 'lightAssertive', label: 'Light Assertive' },
      { key: 'lightRoyal', label: 'Light Royal' },
      { key: 'lightDark', label: 'Light Dark' },
    ],
  ];

  /**
   * Takes the key and not the theme itself, so the template only passes on what stands in
   * presetGroups. With 'calm', the entry themePresets.calm goes to the service.
   */
  protected changeTheme(key: ThemePreset): void {
    this.theme.setTheme(themePresets[key]);
  }
}
