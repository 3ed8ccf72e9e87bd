/*
 * Takes the splash screen away once a caller asks for it, except in a preview.
 */
import { inject, Injectable } from '@angular/core';
import { DevicePlatform } from './device-platform';
import { harmless } from './harmless';

@Injectable({ providedIn: 'root' })
export class SplashScreen {
  private readonly platform = inject(DevicePlatform);

  async hide(): Promise<void> {
    if (this.platform.isPreview) return;
    await harmless('Hiding the splash screen', async () => {
      // Inside this block the name means the plugin, not this class.
      const { SplashScreen } = await import('@capacitor/splash-screen');
      await SplashScreen.hide();
    });
  }
}
