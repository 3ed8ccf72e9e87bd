import { Component } from '@angular/core';
import { rooms, stayKind } from '../stay-kind';
import { StaySearch } from '../stay-search';
import { StayWindow } from '../stay-window';

@Component({
  selector: 'app-hotel-input',
  imports: [StaySearch],
  template: `
    <app-stay-search [window]="this" />
  `,
  providers: [{ provide: stayKind, useValue: rooms }],
})
export default class HotelInputPage extends StayWindow {}
