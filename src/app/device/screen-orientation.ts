/*
 * Locks the screen upright, except in a preview.
 */
import { inject, Injectable } from '@angular/core';
import { DevicePlatform } from './device-platform';
import { harmless } from './harmless';

@Injectable({ providedIn: 'root' })
export class ScreenOrientation {
  private readonly platform = inject(DevicePlatform);

  async lockPortrait(): Promise<void> {
    if (this.platform.isPreview) return;
    await harmless('Locking the orientation', async () => {
      // Loaded only when needed; inside this block the plugin's name hides the class of the same
      // name.
      const { ScreenOrientation } = await import('@capacitor/screen-orientation');
      await ScreenOrientation.lock({ orientation: 'portrait-primary' });
    });
  }
}
