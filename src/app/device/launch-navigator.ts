import { inject, Injectable } from '@angular/core';
import { DevicePlatform } from './device-platform';
import { OutsideApps } from './outside-apps';

/** Latitude and longitude, or an address. */
export type Place = readonly [number | string, number | string] | string;

@Injectable({ providedIn: 'root' })
export class LaunchNavigator {
  private readonly platform = inject(DevicePlatform);
  private readonly outsideApps = inject(OutsideApps);

  /** Shows the way in the phone's map application; without a start, from where the user is. */
  async navigate(destination: Place, start?: Place): Promise<void> {
    const directions = this.platform.isIos ? appleDirections : googleDirections;
    await this.outsideApps.open(directions(destination, start));
  }
}

function appleDirections(destination: Place, start?: Place): string {
  const query = new URLSearchParams({ daddr: String(destination), dirflg: 'd' });
  if (start) query.set('saddr', String(start));
  return `maps://?${query}`;
}

/** An Android phone's map application takes over this address; anywhere else it is a web page. */
function googleDirections(destination: Place, start?: Place): string {
  const query = new URLSearchParams({ api: '1', destination: String(destination), travelmode: 'driving' });
  if (start) query.set('origin', String(start));
  return `https://www.google.com/maps/dir/?${query}`;
}
