import { Component } from '@angular/core';
import { dayTrips, stayKind } from '../../hotel/stay-kind';
import { StayPage } from '../../hotel/stay-page';
import { StayScreen } from '../../hotel/stay-screen';

@Component({
  selector: 'app-hotel-day-trip-detail-1',
  imports: [StayScreen],
  template: `
    <app-stay-screen [page]="this" />
  `,
  providers: [{ provide: stayKind, useValue: dayTrips }],
})
export default class HotelDayTripDetail1Page extends StayPage {}
