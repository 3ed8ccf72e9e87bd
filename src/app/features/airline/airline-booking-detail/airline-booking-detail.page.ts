/*
 * Shows one flight with its stops, cards of fares and charges, the total, and a button that leads
 * to the booking summary. All it shows comes from the constant `flight` or from texts written
 * here: the page asks no service and reads no route parameter. The total and the price per
 * passenger are therefore the same `flight.fare`, not a sum of the rows above them. The button
 * only navigates and hands nothing over.
 */
import { Component } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { AppIcon } from '@ui/app-icon';
import { FactRows } from '@ui/orders/fact-rows';
import { FlatCard } from '@ui/orders/flat-card';
import { FlightFrame } from '../flight-frame';
import { FlightStops } from '../flight-stops';
import { flight } from '../samples';

/** A flight before it is booked. */
@Component({
  selector: 'app-airline-booking-detail',
  imports: [
    AppIcon,
    FactRows,
    FlatCard,
    FlightFrame,
    FlightStops,
    IonButton,
    IonFooter,
    IonRouterLink,
    IonToolbar,
    RouterLink,
  ],
  template: `
    <app-flight-frame title="Flight Detail" refresh>
      <app-flat-card>
        <p class="between">
          <strong class="zq-title">{{ flight.route }}</strong>
          <span class="zq-content icon">
            <app-icon class="zq-icon" code="time" />
            {{ flight.duration }}
          </span>
        </p>
        <app-flight-stops [stops]="flight.stops">
          <span class="icon">
            <app-icon class="zq-icon" code="airplane" />
            {{ flight.number }}
          </span>
        </app-flight-stops>
      </app-flat-card>
      @for (card of cards; track card.title) {
        <app-flat-card [title]="card.title"><app-fact-rows [rows]="card.rows" /></app-flat-card>
      }
      <app-flat-card>
        <p class="between">
          <strong class="zq-title">Total</strong>
          <span class="zq-price">{{ flight.fare }}</span>
        </p>
      </app-flat-card>
      <ion-footer>
        <ion-toolbar class="zq-footerBg">
          <p class="between zq-footerTxt">
            <small>{{ flight.points }}</small>
            <small class="bold">{{ flight.fare }} / pax</small>
          </p>
          <ion-button color="primary" expand="block" fill="solid" routerLink="/airline-booking-summary">
            PESAN SEKARANG
          </ion-button>
        </ion-toolbar>
      </ion-footer>
    </app-flight-frame>
  `,
  styleUrl: '../flight-rows.scss',
})
export default class AirlineBookingDetailPage {
  /**
   * A template reaches only members of its class, so the imported constant has to be repeated as a
   * field.
   */
  protected readonly flight = flight;
  /**
   * Built once, when the page is created. The template tracks the cards by title, so a new card
   * needs a title of its own. Each row is a label with its value as ready text; nothing is
   * calculated from them.
   */
  protected readonly cards = [
    { title: 'Tarif', rows: [{ label: flight.passengers, value: flight.fare }] },
    {
      title: 'Pajak dan biaya lainnya',
      rows: [
        { label: 'Pajak', value: 'Termasuk' },
        { label: 'Biaya Layanan', value: 'GRATIS' },
      ],
    },
  ];
}
