import { Injectable } from '@angular/core';
import { Position } from './geolocation';

export interface Street {
  houseNumber: string;
  street: string;
}

/** The part of the map service that finds addresses; its script is loaded with the client's own key. */
interface MapService {
  Geocoder: new () => {
    geocode(request: { location: { lat: number; lng: number }; language: string }): Promise<{
      results: { address_components: { long_name: string; types: string[] }[] }[];
    }>;
  };
}

@Injectable({ providedIn: 'root' })
export class ReverseGeocoder {
  /** The street address of a place, in the phone's language. Rejects when it can't be found. */
  async street({ latitude: lat, longitude: lng }: Position): Promise<Street> {
    const { google } = window as { google?: { maps?: MapService } };
    if (!google?.maps) throw new Error('The map service is not loaded');
    const request = { location: { lat, lng }, language: navigator.language };
    const { results } = await new google.maps.Geocoder().geocode(request);
    if (!results.length) throw new Error('No address is known for this place');
    const part = (type: string) =>
      results[0].address_components.find(({ types }) => types.includes(type))?.long_name ?? '';
    return { houseNumber: part('street_number'), street: part('route') };
  }
}
