/*
 * Draws a toolbar with one button that holds both the cross and the title; what is put inside
 * follows below it, still in the header. Whether the device has a notch is known only after a
 * promise settles, so the header first appears without the extra margin.
 */
import { Component, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { windowCloser } from '@core/overlays/window-closer';
import { DeviceInfo } from '@device/device-info';
import { AppIcon } from './app-icon';

/** The top of a window: its title closes it. */
@Component({
  selector: 'app-window-header',
  imports: [AppIcon, IonButton, IonHeader, IonToolbar],
  template: `
    <ion-header class="ion-no-border" [class.margin-top-notch]="handle_notch()">
      <ion-toolbar class="zq-page">
        <ion-button fill="clear" color="primary" (click)="close()">
          <app-icon slot="start" code="close" />
          {{ title() }}
        </ion-button>
      </ion-toolbar>
      <ng-content />
    </ion-header>
  `,
  styles: `
    ion-toolbar {
      text-align: center;
    }

    /* The margin keeps clear of the notch already. */
    .margin-top-notch ion-toolbar {
      --ion-safe-area-top: 0px;
    }
  `,
})
export class WindowHeader {
  /**
   * The default holds only while the input is unbound: a bound empty string replaces it and leaves
   * the cross alone.
   */
  readonly title = input('Close');

  protected readonly close = windowCloser();
  protected readonly handle_notch = signal(false);

  constructor() {
    // `inject` has to run here, during construction; only the callback comes later, and setting
    // the signal redraws the header.
    void inject(DeviceInfo)
      .hasNotch()
      .then((hasNotch) => this.handle_notch.set(hasNotch));
  }
}
