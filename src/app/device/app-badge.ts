import { inject, Injectable } from '@angular/core';
import { DevicePlatform } from './device-platform';
import { harmless } from './harmless';

/** The number on the application's icon. */
@Injectable({ providedIn: 'root' })
export class AppBadge {
  private readonly platform = inject(DevicePlatform);

  /** Does nothing where the user allows no badge; it never asks for it. */
  async clear(): Promise<void> {
    if (this.platform.isPreview) return;
    await harmless('Clearing the badge', async () => {
      const { Badge } = await import('@capawesome/capacitor-badge');
      const { display } = await Badge.checkPermissions();
      if (display === 'granted') await Badge.clear();
    });
  }
}
