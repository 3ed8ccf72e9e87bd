/*
 * Renders two groups of rows in one titled card: pages, which navigate through the router, and
 * actions, which call a function when clicked. The pages are shown just as the parent gives them,
 * while the parent's actions are first merged with the logout entry. The merged list is computed,
 * so it follows the input and the texts.
 */
import { Component, computed, inject, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { SignOut } from '@core/account/sign-out';
import { uiTexts } from '@core/client/ui-texts';
import { AppIcon } from '@ui/app-icon';
import { ProfileCard } from './profile-card';

interface Setting {
  icon: string;
  title: string;
}
export interface SettingsPage extends Setting {
  /**
   * Also the key by which the rows are tracked, so each page in a list needs a route of its own.
   */
  route: string;
}
/**
 * Action rows are tracked by icon, so each needs a different one, and not log-out, which the
 * logout row already uses.
 */
export interface SettingsAction extends Setting {
  /**
   * The template ignores what this returns: a promise is not awaited, and its failure must be
   * handled inside.
   */
  run: () => unknown;
}

/** What users can do about their account. Signing out stands after the pages. */
@Component({
  selector: 'app-settings-list',
  imports: [AppIcon, IonItem, IonLabel, IonList, IonRouterLink, ProfileCard, RouterLink],
  template: `
    <app-profile-card [title]="texts().card_header_user_settings">
      <ion-list lines="none">
        @for (page of pages(); track page.route) {
          <ion-item class="zq-card-item" button [routerLink]="page.route">
            <app-icon slot="start" [code]="page.icon" />
            <ion-label class="ion-text-wrap">{{ page.title }}</ion-label>
          </ion-item>
        }
        @for (action of allActions(); track action.icon) {
          <ion-item class="zq-card-item" button [detail]="false" (click)="action.run()">
            <app-icon slot="start" [code]="action.icon" />
            <ion-label class="ion-text-wrap">{{ action.title }}</ion-label>
          </ion-item>
        }
      </ion-list>
    </app-profile-card>
  `,
  styles: `
    ion-item {
      --padding-start: 0;
      --inner-padding-end: 0;
    }

    app-icon {
      margin-inline-end: 16px;
      color: var(--zq-primary);
    }
  `,
})
export class SettingsList {
  readonly pages = input.required<SettingsPage[]>();
  readonly actions = input<SettingsAction[]>([]);

  private readonly signOut = inject(SignOut);
  protected readonly texts = uiTexts({
    card_header_user_settings: ['Profile Settings', 'ui_texts_profile'],
    button_text_logout: ['Logout', 'menu', 'logout'],
  });
  /**
   * Logout comes first, so the list has one row without any actions from the parent and three rows
   * with two of them.
   */
  protected readonly allActions = computed(() => [
    { icon: 'log-out', title: this.texts().button_text_logout, run: () => this.signOut.alertLogout() },
    ...this.actions(),
  ]);
}
