import { Injectable } from '@angular/core';

export interface Position {
  latitude: number;
  longitude: number;
}

@Injectable({ providedIn: 'root' })
export class Geolocation {
  /**
   * Asks for permission when needed; who allows the approximate position only is found there. Rejects when the user
   * refuses, or when no position is found.
   */
  async currentPosition(): Promise<Position> {
    const { Geolocation } = await import('@capacitor/geolocation');
    // Else Android asks for the approximate position alone, and an iPhone gives up after five seconds.
    const options = { enableHighAccuracy: true, timeout: 20_000 };
    const { latitude, longitude } = (await Geolocation.getCurrentPosition(options)).coords;
    return { latitude, longitude };
  }
}
