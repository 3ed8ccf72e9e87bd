import { inject, Injectable } from '@angular/core';
import { SystemBars, SystemBarsStyle, SystemBarType } from '@capacitor/core';
import { DevicePlatform } from './device-platform';
import { harmless } from './harmless';

@Injectable({ providedIn: 'root' })
export class StatusBar {
  private readonly platform = inject(DevicePlatform);

  /** White signs on a dark bar. */
  async useLightContent(backgroundColor: string): Promise<void> {
    if (this.platform.isPreview) return;
    await harmless('Colouring the status bar', async () => {
      // Android sets this one's style again whenever the phone is turned, folded or changes its look.
      await SystemBars.setStyle({ style: SystemBarsStyle.Dark, bar: SystemBarType.StatusBar });
      const { StatusBar } = await import('@capacitor/status-bar');
      await StatusBar.setBackgroundColor({ color: backgroundColor });
    });
  }
}
