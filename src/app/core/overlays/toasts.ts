import { inject, Injectable } from '@angular/core';
import { Overlays } from './overlays';

/** Short notices that need no answer. */
@Injectable({ providedIn: 'root' })
export class Toasts {
  private readonly overlays = inject(Overlays);

  /** `duration` in milliseconds */
  async show(message: string, duration: number): Promise<void> {
    const controller = await this.overlays.toasts();
    const toast = await controller.create({ message, duration, position: 'bottom' });
    await toast.present();
  }
}
