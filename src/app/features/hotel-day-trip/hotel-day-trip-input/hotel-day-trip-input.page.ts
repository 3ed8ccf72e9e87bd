import { Component } from '@angular/core';
import { dayTrips, stayKind } from '../../hotel/stay-kind';
import { StaySearch } from '../../hotel/stay-search';
import { StayWindow } from '../../hotel/stay-window';

@Component({
  selector: 'app-hotel-day-trip-input',
  imports: [StaySearch],
  template: `
    <app-stay-search [window]="this" />
  `,
  providers: [{ provide: stayKind, useValue: dayTrips }],
})
export default class HotelDayTripInputPage extends StayWindow {}
