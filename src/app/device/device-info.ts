import { inject, Injectable } from '@angular/core';
import { DevicePlatform } from './device-platform';

/** Phones whose screen has a notch that the page has to leave free. */
export const phoneModelList = [
  'iPhone10,3',
  'iPhone10,6',
  'iPhone11,2',
  'iPhone11,6',
  'iPhone11,8',
  'iPhone12,1',
  'iPhone12,3',
  'iPhone12,5',
  'iPhone13,1',
  'iPhone13,2',
  'iPhone13,3',
  'iPhone13,4',
];

@Injectable({ providedIn: 'root' })
export class DeviceInfo {
  private readonly devicePlatform = inject(DevicePlatform);

  /** "android" or "ios"; empty in a preview. */
  get platform(): 'android' | 'ios' | '' {
    if (this.devicePlatform.isAndroid) return 'android';
    return this.devicePlatform.isIos ? 'ios' : '';
  }

  /** What the back-end tells phones apart by; empty in a preview. */
  async uuid(): Promise<string> {
    if (this.devicePlatform.isPreview) return '';
    const { Device } = await import('@capacitor/device');
    return (await Device.getId()).identifier;
  }

  /** The maker's name for the model, such as "iPhone12,1"; empty in a preview. */
  async model(): Promise<string> {
    if (this.devicePlatform.isPreview) return '';
    const { Device } = await import('@capacitor/device');
    return (await Device.getInfo()).model;
  }

  async hasNotch(): Promise<boolean> {
    return phoneModelList.includes(await this.model());
  }
}
