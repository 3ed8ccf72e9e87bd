import { Component, computed, input, output } from '@angular/core';
import { IonAvatar } from '@ionic/angular/ion-avatar';
import { IonCard } from '@ionic/angular/ion-card';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { Seller } from '@core/shop/product';
import { AppIcon } from '@ui/app-icon';
import { FallbackPicture } from '@ui/fallback-picture';

/** Who sells a product, and how to reach them. A tap leads to the seller's shop, where there is one. */
@Component({
  selector: 'app-seller-card',
  imports: [AppIcon, FallbackPicture, IonAvatar, IonCard, IonItem, IonLabel],
  template: `
    <ion-card class="zq-card">
      <ion-item class="zq-card-item" lines="none" [button]="hasShop()" [detail]="false" (click)="visit()">
        <ion-label class="ion-text-wrap">
          @if (seller().name || nameless()) {
            <h2 class="zq-card-title bold">{{ seller().name || nameless() }}</h2>
          }
          @for (line of lines(); track line.icon) {
            <p class="zq-card-subtitle">
              <app-icon [code]="line.icon" />
              {{ line.text }}
            </p>
          }
        </ion-label>
        <ion-avatar slot="end"><img [appPicture]="seller().image" alt="" /></ion-avatar>
      </ion-item>
    </ion-card>
  `,
  styles: `
    app-icon {
      margin-inline-end: 4px;
      vertical-align: -2px;
    }
  `,
})
export class SellerCard {
  readonly seller = input.required<Seller>();
  readonly hasShop = input(false);
  /** Stands for the name of a seller who has none. */
  readonly nameless = input('');
  readonly visited = output();

  protected readonly lines = computed(() => {
    const { phone, email, location } = this.seller();
    const lines = [
      { icon: 'call', text: phone },
      { icon: 'mail', text: email },
      { icon: 'location', text: location },
    ];
    return lines.filter(({ text }) => text);
  });

  protected visit(): void {
    if (this.hasShop()) this.visited.emit();
  }
}
