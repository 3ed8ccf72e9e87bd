import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { Waiting } from '@ui/waiting';

/** On screen until the client app's first page is known. */
@Component({
  selector: 'app-home-default',
  imports: [IonContent, Waiting],
  template: `
    <ion-content><app-waiting /></ion-content>
  `,
})
export default class HomeDefaultPage {}
