import { Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { Modals } from '@core/overlays/modals';
import { AppIcon } from '@ui/app-icon';
import { RichText } from '@ui/rich-text';

/** A modal with a text of the client's to read: its title closes it. */
@Component({
  selector: 'app-text-window',
  imports: [AppIcon, IonButton, IonContent, IonHeader, IonToolbar, RichText],
  template: `
    <ion-header class="ion-no-border">
      <ion-toolbar class="zq-page">
        <ion-button fill="clear" color="primary" (click)="close()">
          <app-icon slot="start" code="close" />
          {{ title() }}
        </ion-button>
      </ion-toolbar>
    </ion-header>
    <ion-content class="zq-page ion-padding"><app-rich-text [html]="html()" /></ion-content>
  `,
  styles: `
    ion-toolbar {
      text-align: center;
    }

    app-rich-text {
      hyphens: auto;
      text-align: justify;
    }
  `,
  host: { class: 'ion-page' },
})
export class TextWindow {
  readonly title = input('');
  readonly html = input<string>();

  private readonly modals = inject(Modals);

  protected close(): Promise<void> {
    return this.modals.close();
  }
}
