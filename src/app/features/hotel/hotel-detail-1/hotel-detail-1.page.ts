import { Component } from '@angular/core';
import { rooms, stayKind } from '../stay-kind';
import { StayPage } from '../stay-page';
import { StayScreen } from '../stay-screen';

@Component({
  selector: 'app-hotel-detail-1',
  imports: [StayScreen],
  template: `
    <app-stay-screen [page]="this" />
  `,
  providers: [{ provide: stayKind, useValue: rooms }],
})
export default class HotelDetail1Page extends StayPage {}
