/*
 * Gives the application a map with one marker, a search for places by text and the lookup of a
 * chosen place, all on top of the script that puts itself at `window.google.maps`. Each use asks
 * mapLibrary() anew, so the script may arrive long after the application has started. A search
 * takes two steps: suggest() gives predictions without coordinates, and find() turns the
 * `place_id` of one into a point.
 */
import { Injectable } from '@angular/core';

export interface Point {
  lat: number;
  lng: number;
}

export interface PlacePrediction {
  description: string;
  place_id: string;
}

export interface FoundPlace extends Point {
  formatted_address: string;
}

/**
 * The service gives coordinates as methods, Point as plain numbers; whatever leaves this module
 * for a Point has to be called first.
 */
interface LatLng {
  lat(): number;
  lng(): number;
}
interface GeocoderResult {
  formatted_address: string;
  geometry: { location: LatLng };
  address_components: { long_name: string; types: string[] }[];
}
/**
 * suggest() drops an entry whose prediction is null.
 */
interface Suggestion {
  placePrediction: { placeId: string; text: { text: string } } | null;
}
type Callback<T> = (results: T[] | null, status: string) => void;

/** What the application uses of the map service. Its script is loaded with the client's own key. */
export interface MapLibrary {
  Map: new (element: HTMLElement, options: object) => { setCenter(center: Point): void };
  Marker: new (options: object) => {
    setMap(map: null): void;
    addListener(event: 'dragend', listener: (event: { latLng: LatLng }) => void): void;
  };
  Geocoder: new () => {
    /**
     * Answers both ways: find() passes a callback, ReverseGeocoder awaits the promise.
     */
    geocode(request: object, callback?: Callback<GeocoderResult>): Promise<{ results: GeocoderResult[] }>;
  };
  places: {
    AutocompleteSuggestion: {
      fetchAutocompleteSuggestions(request: { input: string }): Promise<{ suggestions: Suggestion[] }>;
    };
    AutocompleteService: new () => {
      getPlacePredictions(request: { input: string }, callback: Callback<PlacePrediction>): void;
    };
  };
}

/** Throws while the service can't be had: without a network, or with a key that it doesn't accept. */
export function mapLibrary(): MapLibrary {
  const { google } = window as { google?: { maps?: MapLibrary } };
  if (!google?.maps) throw new Error('The map service is not loaded');
  return google.maps;
}

/** A map with a marker, which the user may be able to drag. */
export class MarkedMap {
  /**
   * Runs before the constructor's body, so without the script nothing is drawn and the
   * construction throws.
   */
  private readonly library = mapLibrary();
  private readonly map;
  private marker;

  constructor(
    element: HTMLElement,
    point: Point,
    private readonly dragged?: (point: Point) => void,
  ) {
    this.map = new this.library.Map(element, { center: point, zoom: 15 });
    this.marker = this.mark(point);
  }

  show(point: Point): void {
    // The old marker must leave the map before its reference is overwritten, or it would stay
    // there beside the new one.
    this.marker.setMap(null);
    this.marker = this.mark(point);
    this.map.setCenter(point);
  }

  private mark(position: Point) {
    const marker = new this.library.Marker({ position, map: this.map, draggable: !!this.dragged });
    marker.addListener('dragend', ({ latLng }) => this.dragged?.({ lat: latLng.lat(), lng: latLng.lng() }));
    return marker;
  }
}

/** Finds places by their names. */
@Injectable({ providedIn: 'root' })
export class PlaceSearch {
  async suggest(input: string): Promise<PlacePrediction[]> {
    // Outside the `try`, so a script that isn't loaded rejects here instead of leading to the
    // older service.
    const { AutocompleteSuggestion, AutocompleteService } = mapLibrary().places;
    try {
      const { suggestions } = await AutocompleteSuggestion.fetchAutocompleteSuggestions({ input });
      return suggestions.flatMap(({ placePrediction: place }) =>
        place ? { description: place.text.text, place_id: place.placeId } : [],
      );
    } catch {
      // The project of an older key may have the older service alone.
      const service = new AutocompleteService();
      // Any failure above leads here. If this service reports one too, the user gets an empty
      // list, not an error.
      return answerOf((callback) => service.getPlacePredictions({ input }, callback));
    }
  }

  async find({ place_id }: PlacePrediction): Promise<FoundPlace | undefined> {
    const geocoder = new (mapLibrary().Geocoder)();
    const [place] = await answerOf<GeocoderResult>(
      (callback) => void geocoder.geocode({ placeId: place_id }, callback),
    );
    if (!place) return undefined;
    const { location } = place.geometry;
    return { formatted_address: place.formatted_address, lat: location.lat(), lng: location.lng() };
  }
}

/**
 * Turns a callback into a promise. Any status but 'OK', and null results, settle as an empty list,
 * so callers can't tell a failure from finding nothing.
 */
function answerOf<T>(ask: (callback: Callback<T>) => void): Promise<T[]> {
  return new Promise((resolve) => ask((results, status) => resolve((status === 'OK' && results) || [])));
}
