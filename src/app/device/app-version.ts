import { inject, Injectable } from '@angular/core';
import { DevicePlatform } from './device-platform';

@Injectable({ providedIn: 'root' })
export class AppVersion {
  private readonly platform = inject(DevicePlatform);

  /** The installed version's code, a whole number as text; empty in a preview. */
  async code(): Promise<string> {
    if (this.platform.isPreview) return '';
    const { App } = await import('@capacitor/app');
    return (await App.getInfo()).build;
  }
}
