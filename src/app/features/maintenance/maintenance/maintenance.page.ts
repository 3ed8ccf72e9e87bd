import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';

/** What users see while the owner of the client app works on it. */
@Component({
  selector: 'app-maintenance',
  imports: [IonContent, IonHeader, IonLabel, IonTitle, IonToolbar],
  template: `
    <ion-header>
      <ion-toolbar class="zq-headerBg">
        <ion-title class="zq-headerTxt">Ooops</ion-title>
      </ion-toolbar>
    </ion-header>
    <ion-content class="zq-page">
      <div class="middle notice">
        <img src="assets/zamrin/maintenance.svg" alt="" />
        <br />
        <ion-label class="zq-title title">
          Sorry for the inconvenience. Scheduled maintenance is in progress. We'll be right back soon.
        </ion-label>
      </div>
    </ion-content>
  `,
  styles: `
    .notice {
      width: 80vw;
      max-width: 480px;
      text-align: center;
    }
  `,
})
export default class MaintenancePage {}
