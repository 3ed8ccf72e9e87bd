import { inject, Injectable } from '@angular/core';
import { DevicePlatform } from './device-platform';
import { harmless } from './harmless';

@Injectable({ providedIn: 'root' })
export class StatusBar {
  private readonly platform = inject(DevicePlatform);

  /** White signs on a dark bar. */
  async useLightContent(backgroundColor: string): Promise<void> {
    if (this.platform.isPreview) return;
    await harmless('Colouring the status bar', async () => {
      const { StatusBar, Style } = await import('@capacitor/status-bar');
      await StatusBar.setStyle({ style: Style.Dark });
      await StatusBar.setBackgroundColor({ color: backgroundColor });
    });
  }
}
