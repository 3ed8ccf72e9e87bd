import { Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonMenuToggle } from '@ionic/angular/ion-menu-toggle';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { AppIcon } from '@ui/app-icon';

/** An entry of the side menu. A tap closes the menu, and opens the page of the link if there is one. */
@Component({
  selector: 'app-menu-row',
  imports: [AppIcon, IonItem, IonLabel, IonMenuToggle, IonRouterLink, RouterLink],
  template: `
    <ion-menu-toggle [autoHide]="false">
      <ion-item class="zq-menu-item" button lines="none" [detail]="false" [routerLink]="link()">
        @if (icon()) {
          <app-icon slot="start" class="zq-menuTxt zq-menuTxt-icon" [code]="icon()" />
        }
        <ion-label class="zq-menu-label">{{ label() }}</ion-label>
      </ion-item>
    </ion-menu-toggle>
  `,
  styles: `
    app-icon {
      font-size: 24px;
    }
  `,
})
export class MenuRow {
  readonly icon = input<string>();
  readonly label = input.required<string>();
  readonly link = input<string | unknown[]>();
}
