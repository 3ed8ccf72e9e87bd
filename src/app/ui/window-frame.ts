/*
 * Sets a header above the content area and sorts what is put inside between the two. An
 * `ion-toolbar` that is a direct child goes into the header, below the title bar; the rest,
 * including a toolbar wrapped in another element, goes into the content.
 */
import { Component, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { windowCloser } from '@core/overlays/window-closer';
import { AppIcon } from './app-icon';

/** A whole window with a bar like that of a page: its title, a cross that closes it, and what is put inside. */
@Component({
  selector: 'app-window-frame',
  imports: [AppIcon, IonButton, IonButtons, IonContent, IonHeader, IonTitle, IonToolbar],
  template: `
    <ion-header>
      <ion-toolbar class="zq-headerBg">
        <ion-title class="zq-headerTxt bold">
          <span>{{ title() }}</span>
        </ion-title>
        <ion-buttons slot="end">
          <ion-button class="zq-headerTxt" aria-label="Close" (click)="close()">
            <app-icon slot="icon-only" code="close" />
          </ion-button>
        </ion-buttons>
      </ion-toolbar>
      <ng-content select="ion-toolbar" />
    </ion-header>
    <ion-content class="zq-page"><ng-content /></ion-content>
  `,
  host: { class: 'ion-page' },
})
export class WindowFrame {
  readonly title = input('');

  /**
   * Called while the component is being created, within its injection context. What it returns is
   * the function that the cross runs on each click.
   */
  protected readonly close = windowCloser();
}
