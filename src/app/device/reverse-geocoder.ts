/*
 * Turns a position into a street and house number, read from the first result of the map service's
 * geocoder.
 */
import { Injectable } from '@angular/core';
import { Position } from './geolocation';
import { mapLibrary } from './map-service';

export interface Street {
  houseNumber: string;
  street: string;
}

@Injectable({ providedIn: 'root' })
export class ReverseGeocoder {
  /** The street address of a place, in the phone's language. Rejects when it can't be found. */
  async street({ latitude: lat, longitude: lng }: Position): Promise<Street> {
    // The geocoder wants the short names `lat` and `lng`, hence the renaming above.
    const request = { location: { lat, lng }, language: navigator.language };
    const { results } = await new (mapLibrary().Geocoder)().geocode(request);
    if (!results.length) throw new Error('No address is known for this place');
    // A part that the result lacks becomes an empty text: without a 'street_number', houseNumber
    // is ''.
    const part = (type: string) =>
      results[0].address_components.find(({ types }) => types.includes(type))?.long_name ?? '';
    return { houseNumber: part('street_number'), street: part('route') };
  }
}
