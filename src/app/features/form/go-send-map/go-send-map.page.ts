/*
 * Lets the user pick a destination on a map picker that starts from two optional coordinates, and
 * closes the window with the chosen point.
 */
import { Component, input } from '@angular/core';
import { windowCloser } from '@core/overlays/window-closer';
import { PlacePicker } from '@ui/place-picker';

/** Chooses where a courier on a motorbike is to go. */
@Component({
  selector: 'app-go-send-map',
  imports: [PlacePicker],
  template: `
    <app-place-picker
      button="Confirm Destination "
      draggable
      [init_lat]="init_lat()"
      [init_lng]="init_lng()"
      (confirmed)="close({ lat: $event.lat, lng: $event.lng })"
    />
  `,
})
export default class GoSendMapPage {
  readonly init_lat = input<number>();
  readonly init_lng = input<number>();

  /**
   * The template hands over lat and lng alone; whatever else the picker reports stays behind.
   */
  protected readonly close = windowCloser();
}
