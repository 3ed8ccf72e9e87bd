/*
 * Lets the user pick an airport and brings the choice back to the page before. The list is
 * requested once, when the page is created, and is empty until the answer comes. A tap leaves the
 * chosen entry in the shared HandOver and closes this page, so whoever opened it has to read the
 * choice from there.
 */
import { Component, inject, signal } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonContent } from '@ionic/angular/ion-content';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { ApiService } from '@core/backend/api-service';
import { toList } from '@core/data/json';
import { HandOver } from '@core/navigation/hand-over';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { AppIcon } from '@ui/app-icon';
import { PageHeader } from '@ui/page-header';

/**
 * The names are the keys of the back-end's answer, so they can't be changed here alone.
 */
interface AirportEntry {
  Code: string;
  AirportName: string;
  CityName: string;
  CountryCode: string;
}

/** Where a flight can begin, or end. */
@Component({
  selector: 'app-airline-booking-origin-destination',
  imports: [AppIcon, IonBadge, IonContent, IonItem, IonLabel, IonList, PageHeader],
  template: `
    <app-page-header [showSkeleton]="false" />
    <ion-content class="zq-page">
      <h2 class="zq-title">Tujuan Terpopuler</h2>
      <ion-list class="zq-page-list">
        @for (airport of airlines(); track $index) {
          <ion-item class="zq-page-item" button [detail]="false" (click)="ambilData(airport)">
            <app-icon slot="start" class="building" code="business" />
            <ion-label>
              <h3 class="zq-page-title">{{ airport.CityName }}, {{ airport.CountryCode }}</h3>
              <p class="zq-page-content">{{ airport.AirportName }}</p>
            </ion-label>
            <ion-badge slot="end" class="zq-badge badge-status" mode="ios">{{ airport.Code }}</ion-badge>
          </ion-item>
        }
      </ion-list>
    </ion-content>
  `,
  styles: `
    h2 {
      margin: 16px;
      color: var(--zq-medium);
      font-size: 1.0625rem;
    }

    .building {
      color: var(--zq-secondary);
    }
  `,
  host: { class: 'ion-page' },
})
export default class AirlineBookingOriginDestinationPage {
  private readonly handOver = inject(HandOver);
  private readonly pageNavProvider = inject(PageNavProvider);

  protected readonly airlines = signal<AirportEntry[]>([]);

  constructor() {
    // After a failure the list just stays empty; without the catch, the rejection would go
    // unhandled.
    inject(ApiService)
      .get<AirportEntry[]>('get_airports', { id: 'ID' })
      .then((airports) => this.airlines.set(toList(airports)))
      .catch(() => undefined); // The request has logged its failure.
  }

  protected ambilData(code: AirportEntry): void {
    // Set before the page closes, so that the choice is already there when the page below shows
    // again. Despite its name, `code` carries the whole entry: for the field `Code` alone, a
    // reader needs `code.Code`.
    this.handOver.selectedAirport.set({ action: 'push_page', code });
    void this.pageNavProvider.popPage();
  }
}
