import { Component } from '@angular/core';
import { FlightResults } from '../flight-results';

/** The flights back. The travel service finds none yet. */
@Component({
  selector: 'app-airline-booking-search-return',
  imports: [FlightResults],
  template: `
    <app-flight-results isReturn [schedules]="[]" [sliderConfig]="{ loop: false, pagination: false }" />
  `,
})
export default class AirlineBookingSearchReturnPage {}
