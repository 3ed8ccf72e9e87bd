/*
 * Lays out one booking in flat cards, from constants shared with the other flight pages. It reads
 * no route parameter and asks no server, so it looks the same however it is reached. The class
 * only hands the constants to the template, which can see members of the class but not the imports
 * of the module.
 */
import { Component } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonButton } from '@ionic/angular/ion-button';
import { AppIcon } from '@ui/app-icon';
import { FlatCard } from '@ui/orders/flat-card';
import { FlightFrame } from '../flight-frame';
import { booking, expired, invitation } from '../samples';

/** One flight that was booked. */
@Component({
  selector: 'app-airline-transaction-detail',
  imports: [AppIcon, FlatCard, FlightFrame, IonBadge, IonButton],
  template: `
    <app-flight-frame title="Booking Transaction Detail">
      <app-flat-card>
        <p class="medium">Kode Booking Anda</p>
        <strong class="warning">{{ expired }}</strong>
      </app-flat-card>
      <app-flat-card title="Rencana Penerbangan">
        <div class="lines day">
          <span>Penerbangan Pergi</span>
          <small class="zq-subtitle">{{ booking.day }}</small>
        </div>
        <p class="icon">
          <app-icon class="zq-icon" code="car-sport" />
          <strong class="zq-title">{{ booking.airline }}</strong>
        </p>
        <div class="lines zq-content">
          <span>{{ booking.route }}</span>
          <span>{{ booking.departure }}</span>
          <span>{{ booking.airport }}</span>
        </div>
      </app-flat-card>
      <app-flat-card>
        <h2 class="between zq-title">
          Hal Penting Terkait Keberangkatan
          <app-icon class="zq-icon" code="ellipsis-vertical" />
        </h2>
        @for (note of [1, 2, 3]; track note) {
          <p class="hint medium">{{ invitation }}</p>
        }
      </app-flat-card>
      <app-flat-card title="Penumpang">
        <p class="between">
          {{ booking.passenger }}
          <ion-badge class="zq-badge badge-status">{{ booking.code }}</ion-badge>
        </p>
      </app-flat-card>
      <app-flat-card title="Atur Pesanan">
        <p>Ketuk tombol dibawah ini untuk melakukan hal-hal berikut:</p>
        @for (note of [1, 2]; track note) {
          <p class="hint medium">{{ invitation }}</p>
        }
        <ion-button class="zq-button" expand="block">Atur Pesanan</ion-button>
      </app-flat-card>
    </app-flight-frame>
  `,
  styleUrls: ['../flight-rows.scss', './airline-transaction-detail.page.scss'],
})
export default class AirlineTransactionDetailPage {
  /**
   * Its route is put together in samples.ts and reads "Kelombari - Pelabuhan -> Amaru" here. An
   * edit to the airports there changes this page too.
   */
  protected readonly booking = booking;
  /**
   * A constant of its own beside the booking: the state shown at the top isn't worked out from the
   * date of the flight.
   */
  protected readonly expired = expired;
  /**
   * Stands in for the notes as well. The loops over [1, 2, 3] and [1, 2] use their numbers only to
   * repeat it, three times in one card and twice in another.
   */
  protected readonly invitation = invitation;
}
