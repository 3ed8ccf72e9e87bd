import { DOCUMENT, inject, Injectable } from '@angular/core';
import { Overlays } from './overlays';

/** Short notices that need no answer. */
@Injectable({ providedIn: 'root' })
export class Toasts {
  private readonly document = inject(DOCUMENT);
  private readonly overlays = inject(Overlays);

  /** `duration` in milliseconds; `close` labels a button that ends it earlier. */
  async show(message: string, duration: number, close?: string): Promise<void> {
    const controller = await this.overlays.toasts();
    // The page's foot, with its buttons, stays free. Of a page that lies below, the kit hides the outer one of two frames.
    const shown = '.ion-page:not(.ion-page-hidden, .ion-page-hidden *)';
    const foot = this.document.querySelector<HTMLElement>(`${shown} > ion-footer`);
    const toast = await controller.create({
      message,
      duration,
      buttons: close ? [{ text: close, role: 'cancel' }] : [],
      position: 'bottom',
      positionAnchor: foot ?? undefined,
    });
    await toast.present();
  }
}
