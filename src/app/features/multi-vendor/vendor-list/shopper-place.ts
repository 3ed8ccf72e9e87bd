import { inject, Injectable, signal } from '@angular/core';
import { DevicePlatform } from '@device/device-platform';
import { Geolocation, Position } from '@device/geolocation';
import { ReverseGeocoder } from '@device/reverse-geocoder';

/** Where the shopper is, as far as that is known. */
@Injectable()
export class ShopperPlace {
  private readonly geolocation = inject(Geolocation);
  private readonly platform = inject(DevicePlatform);
  private readonly reverseGeocoder = inject(ReverseGeocoder);

  position: Position = { latitude: -6.229557, longitude: 106.825374 };
  /** The street address, once it has been found */
  readonly street = signal('');
  private named?: Position;

  /** Whether the position has been found. Else the one before holds. */
  async find(): Promise<boolean> {
    try {
      this.position = await this.geolocation.currentPosition();
      return true;
    } catch (error) {
      console.warn('Location Rejected', error);
      return false;
    }
  }

  /** Only a phone has a street, and nobody waits for it. */
  async nameStreet(): Promise<void> {
    const { position } = this;
    if (this.platform.isPreview || position === this.named) return;
    const address = await this.reverseGeocoder.street(position).catch(() => undefined);
    if (!address || position !== this.position) return;
    this.named = position;
    this.street.set([address.houseNumber, address.street].filter(Boolean).join(', '));
  }
}
