import { Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { Modals } from '@core/overlays/modals';
import { AppIcon } from '@ui/app-icon';
import { FallbackPicture } from '@ui/fallback-picture';

/** One picture that fills the screen. */
@Component({
  selector: 'app-image',
  imports: [AppIcon, FallbackPicture, IonButton, IonButtons, IonContent, IonHeader, IonToolbar],
  template: `
    <ion-header>
      <ion-toolbar color="primary">
        <ion-buttons slot="start">
          <ion-button fill="solid" color="tertiary" shape="round" size="small" (click)="closeModal()">
            <app-icon slot="start" code="close" />
            Close
          </ion-button>
        </ion-buttons>
      </ion-toolbar>
    </ion-header>
    <ion-content [scrollY]="false"><img [appPicture]="value()" alt="" /></ion-content>
  `,
  styles: `
    ion-button {
      --border-radius: 999px;
    }

    ion-content {
      --background: linear-gradient(135deg, var(--ion-color-medium), var(--ion-color-light));
    }

    img {
      width: 100%;
      height: 100%;
      object-fit: cover;
    }
  `,
})
export default class ImagePage {
  /** The picture's address. */
  readonly value = input<string>();

  private readonly modals = inject(Modals);

  protected closeModal(): Promise<void> {
    return this.modals.close();
  }
}
