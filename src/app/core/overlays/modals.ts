import { inject, Injectable, InjectionToken, Type } from '@angular/core';
import { Overlays } from './overlays';

/** The pages that open as modals, by name; each is loaded when it is first opened. */
export const modalPages = new InjectionToken<Record<string, () => Promise<{ default: Type<unknown> }>>>(
  'modal pages',
);

@Injectable({ providedIn: 'root' })
export class Modals {
  private readonly overlays = inject(Overlays);
  private readonly pages = inject(modalPages);
  private isOpening = false;

  /**
   * Opens a modal with its inputs; settles with what it is dismissed with, if anything. Does nothing while
   * another one is about to open: that is the second half of a double tap.
   */
  async open<T = void>(name: string, inputs: Record<string, unknown> = {}): Promise<T | undefined> {
    if (this.isOpening) return undefined;
    const modal = await this.present(name, inputs);
    return (await modal.onDidDismiss<T>()).data;
  }

  private async present(name: string, inputs: Record<string, unknown>) {
    this.isOpening = true;
    try {
      const [page, controller] = await Promise.all([this.pages[name](), this.overlays.modals()]);
      const modal = await controller.create({
        component: page.default,
        componentProps: inputs,
        cssClass: name,
      });
      await modal.present();
      return modal;
    } finally {
      this.isOpening = false;
    }
  }

  /** Closes the modal on top. A second tap finds none, which is as well. */
  async close(data?: unknown): Promise<void> {
    const controller = await this.overlays.modals();
    if (await controller.getTop()) await controller.dismiss(data);
  }
}
