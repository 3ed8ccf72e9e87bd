/*
 * Shows one sample booking as a card whose airline and route both lead to its details, with a menu
 * of actions and a footer that leads to the payment instructions. The footer is a direct child of
 * the frame, which picks it out by its tag and places it apart from the content. Pulling down is
 * switched on without a load function, so the frame has nothing to wait for and ends the pull at
 * once.
 */
import { Component, inject } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { Alerts } from '@core/overlays/alerts';
import { AppIcon } from '@ui/app-icon';
import { FlightFrame } from '../flight-frame';
import { booking, expired } from '../samples';

/** The flights that were booked. */
@Component({
  selector: 'app-airline-transaction-list',
  imports: [AppIcon, FlightFrame, IonButton, IonFooter, IonRouterLink, IonToolbar, RouterLink],
  template: `
    <app-flight-frame title="Booking Transaction List" refresh>
      <section class="zq-card">
        <div class="between">
          <button class="icon" routerLink="/airline-transaction-detail">
            <app-icon class="zq-icon" code="car-sport" />
            <strong class="zq-title">{{ booking.airline }}</strong>
          </button>
          <button class="more" aria-label="More" (click)="showModal()">
            <app-icon class="zq-icon" code="ellipsis-vertical" />
          </button>
        </div>
        <button class="between" routerLink="/airline-transaction-detail">
          <span class="lines zq-content">
            <span>{{ booking.route }}</span>
            <span>{{ booking.departure }}</span>
            <span>{{ booking.airport }}</span>
          </span>
          <app-icon class="zq-icon" code="chevron-forward" />
        </button>
        <p class="box">{{ expired }}</p>
      </section>
      <ion-footer>
        <ion-toolbar class="zq-footerBg">
          <ion-button class="zq-button" expand="block" fill="solid" routerLink="/airline-how-to-payment">
            Cara Membayar
          </ion-button>
        </ion-toolbar>
      </ion-footer>
    </app-flight-frame>
  `,
  styleUrls: ['../flight-rows.scss', './airline-transaction-list.page.scss'],
})
export default class AirlineTransactionListPage {
  private readonly alerts = inject(Alerts);

  /**
   * The same object the detail page shows, which is why the links to that page need no id.
   */
  protected readonly booking = booking;
  protected readonly expired = expired;

  /**
   * Returns nothing to the template: the dialog's promise is dropped with void, and no step here
   * depends on the answer.
   */
  protected showModal(): void {
    const buttons = ['Lanjutkan Pembayaran', 'Hapus Pesanan', 'Menghubungi Customer Service'];
    // The labels are wrapped into the objects that show takes, so "Hapus Pesanan" becomes { text:
    // 'Hapus Pesanan' }.
    void this.alerts.show({ header: '', buttons: buttons.map((text) => ({ text })), canDismiss: true });
  }
}
