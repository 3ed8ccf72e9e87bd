import { inject, Injectable, InjectionToken, Type } from '@angular/core';
import { NavigationEnd, NavigationSkipped, Router } from '@angular/router';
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

  constructor() {
    // Windows make way for a page that opens, also for the one below them.
    inject(Router).events.subscribe((event) => {
      const hasOpened = event instanceof NavigationEnd || event instanceof NavigationSkipped;
      if (hasOpened) void this.overlays.close('ion-modal');
    });
  }

  /**
   * Opens a modal with its inputs; settles with what it is dismissed with, if anything. Does nothing while
   * another one is about to open: that is the second half of a double tap.
   */
  async open<T = void>(name: string, inputs: Record<string, unknown> = {}): Promise<T | undefined> {
    if (this.isOpening) return undefined;
    const { closed } = await this.present<T>(name, inputs);
    return (await closed).data;
  }

  private async present<T>(name: string, inputs: Record<string, unknown>) {
    this.isOpening = true;
    try {
      return await this.overlays.open<T>(async () => {
        const [page, controller] = await Promise.all([this.pages[name](), this.overlays.modals()]);
        const modal = await controller.create({
          component: page.default,
          componentProps: inputs,
          cssClass: name,
        });
        void this.spareWindowsBelow(modal);
        return modal;
      });
    } finally {
      this.isOpening = false;
    }
  }

  /** The second half of a double tap on a window's cross would hit the cross of the window below. */
  private async spareWindowsBelow(modal: HTMLIonModalElement): Promise<void> {
    const takeTaps = (pointerEvents: string) =>
      document
        .querySelectorAll<HTMLElement>('ion-modal ion-header')
        .forEach((header) => (header.style.pointerEvents = pointerEvents));
    await modal.onWillDismiss();
    takeTaps('none');
    await modal.onDidDismiss();
    setTimeout(() => takeTaps(''), 500);
  }

  /** Closes the modal on top. A second tap finds none, which is as well. */
  async close(data?: unknown): Promise<void> {
    const controller = await this.overlays.modals();
    if (await controller.getTop()) await controller.dismiss(data);
  }
}
