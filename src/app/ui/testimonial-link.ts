import { Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { AppIcon } from './app-icon';

/** The way from a page to the testimonial that a reader adds to it. */
@Component({
  selector: 'app-testimonial-link',
  imports: [AppIcon, IonButton, IonRouterLink, RouterLink],
  template: `
    <ion-button class="zq-headerTxt" [routerLink]="['/add-testimonial', id()]" aria-label="Add">
      <app-icon slot="icon-only" code="add" />
    </ion-button>
  `,
})
export class TestimonialLink {
  readonly id = input.required<string>();
}
