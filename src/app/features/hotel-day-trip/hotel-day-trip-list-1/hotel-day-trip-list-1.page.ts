import { Component } from '@angular/core';
import { dayTrips, stayKind } from '../../hotel/stay-kind';
import { StayList } from '../../hotel/stay-list';
import { StayListPage } from '../../hotel/stay-list-page';

@Component({
  selector: 'app-hotel-day-trip-list-1',
  imports: [StayList],
  template: `
    <app-stay-list [page]="this" />
  `,
  providers: [{ provide: stayKind, useValue: dayTrips }],
})
export default class HotelDayTripList1Page extends StayListPage {}
