import { Component, computed, inject, input, model } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { DataOption } from '@core/client/data-option';
import { readPlace } from '@core/forms/field-values';
import { FormScreen } from '@core/forms/form-screen';
import { Modals } from '@core/overlays/modals';
import type { PickedPlace } from '../place-picker';

/** Chooses a place on the map, and names it. */
@Component({
  selector: 'app-place-field',
  imports: [IonButton],
  template: `
    <span>{{ place()?.name }}</span>
    <ion-button fill="clear" size="small" (click)="openInputLocation()">
      {{ screen().texts().text_get_location }}
    </ion-button>
  `,
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      gap: 8px;
      min-height: 48px;
    }

    span {
      padding-block: 8px;
    }

    ion-button {
      --color: var(--zq-primary-on-input_background);

      margin-inline: auto -8px;
    }
  `,
})
export class PlaceField {
  readonly screen = input.required<FormScreen>();
  /** The JSON text of the place. */
  readonly value = model('');

  private readonly dataOption = inject(DataOption);
  private readonly modals = inject(Modals);
  protected readonly place = computed(() => readPlace(this.value()));

  protected async openInputLocation(): Promise<void> {
    const { texts, presentAlert, placesBeginHere } = this.screen();
    if (!this.dataOption.getOption('key_google_maps')) {
      presentAlert?.(texts().alert_content_need_maps_api_key);
      return;
    }
    const last = placesBeginHere ? undefined : this.place();
    const picked = await this.modals.open<PickedPlace>('input-location', {
      init_lat: last?.lat,
      init_lng: last?.lng,
    });
    if (!picked) return;
    const { search_location, lat, lng } = picked;
    const isUnmoved = lat === last?.lat && lng === last.lng;
    const name = search_location || (isUnmoved ? last.name : '');
    this.value.set(JSON.stringify({ name, lat, lng }));
  }
}
