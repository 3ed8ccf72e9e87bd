/*
 * Lets the user pick a place, starting from two optional coordinates, and closes the window with
 * the picker's event as it came, so the opener receives everything that the picker reports.
 */
import { Component, input } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { windowCloser } from '@core/overlays/window-closer';
import { PlacePicker } from '@ui/place-picker';

/** Chooses the place that a field of a form asks for. */
@Component({
  selector: 'app-input-location',
  imports: [PlacePicker],
  template: `
    <app-place-picker
      [init_lat]="init_lat()"
      [init_lng]="init_lng()"
      [button]="texts().text_confirm_location"
      (confirmed)="close($event)"
    />
  `,
})
export default class InputLocationPage {
  /**
   * Undefined when the opener passes no coordinates, and handed to the picker like that.
   */
  readonly init_lat = input<number>();
  readonly init_lng = input<number>();

  protected readonly close = windowCloser();
  protected readonly texts = uiTexts({ text_confirm_location: ['Confirm Location', 'ui_texts_general'] });
}
