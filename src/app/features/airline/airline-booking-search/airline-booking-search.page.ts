/*
 * Requests the flights once, when the page is created, and passes them to the results component
 * through a signal, so they appear as soon as the answer is in.
 */
import { Component, inject, signal } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { toList } from '@core/data/json';
import { FlightEntry, FlightResults } from '../flight-results';
import { strip } from '../strip';

@Component({
  selector: 'app-airline-booking-search',
  imports: [FlightResults],
  template: `
    <app-flight-results [schedules]="schedules()" [sliderConfig]="sliderConfig" />
  `,
})
export default class AirlineBookingSearchPage {
  protected readonly sliderConfig = strip;
  protected readonly schedules = signal<FlightEntry[]>([]);

  /**
   * An answer of null, or one without `term_posts`, gives toList() undefined. A failed request
   * leaves the list empty.
   */
  constructor() {
    inject(ApiService)
      .post<{ term_posts?: FlightEntry[] } | null>('post_request_flight', {})
      .then((answer) => this.schedules.set(toList(answer?.term_posts)))
      .catch(() => undefined); // The request has logged its failure.
  }
}
