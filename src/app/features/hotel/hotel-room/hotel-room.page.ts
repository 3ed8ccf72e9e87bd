import { Component } from '@angular/core';
import { rooms, stayKind } from '../stay-kind';
import { StayList } from '../stay-list';
import { StayListPage } from '../stay-list-page';

@Component({
  selector: 'app-hotel-room',
  imports: [StayList],
  template: `
    <app-stay-list [page]="this" />
  `,
  providers: [{ provide: stayKind, useValue: rooms }],
})
export default class HotelRoomPage extends StayListPage {}
