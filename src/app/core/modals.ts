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

  /** Opens a modal with its inputs; settles with what it is dismissed with, if anything. */
  async open<T = void>(name: string, inputs: Record<string, unknown> = {}): Promise<T | undefined> {
    const [page, controller] = await Promise.all([this.pages[name](), this.overlays.modals()]);
    const modal = await controller.create({ component: page.default, componentProps: inputs });
    await modal.present();
    return (await modal.onDidDismiss<T>()).data;
  }

  /** Closes the modal on top. */
  async close(data?: unknown): Promise<void> {
    await (await this.overlays.modals()).dismiss(data);
  }
}
