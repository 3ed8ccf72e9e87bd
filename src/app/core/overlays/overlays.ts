import { createEnvironmentInjector, EnvironmentInjector, inject, Injectable } from '@angular/core';
import type { ModalController } from '@ionic/angular/modal-controller';
import { later } from '@core/data/later';

/** What the kit's overlays have in common. */
interface Overlay extends HTMLElement {
  backdropDismiss: boolean;
  presented: boolean;
  present(): Promise<void>;
  dismiss(data?: unknown, role?: string): Promise<boolean>;
  onDidDismiss<T>(): Promise<{ data?: T; role?: string }>;
}

/** What waits for the user. Work under way has an overlay, too. */
const questions = 'ion-alert, ion-action-sheet, ion-modal, ion-popover';

/** What lies over the page, the lowest first. A toast leaves the page to its user. */
export function openOverlays(): Overlay[] {
  const overlays = document.querySelectorAll<Overlay>(`${questions}, ion-loading`);
  return [...overlays].filter(({ presented }) => presented);
}

/** The kit's overlays. They weigh a fifth of the start, so each kind is loaded when its first one opens. */
@Injectable({ providedIn: 'root' })
export class Overlays {
  private readonly injector = inject(EnvironmentInjector);
  private modalController?: ModalController;
  private timesTurnedAway = 0;

  readonly actionSheets = later(() =>
    import('@ionic/angular/action-sheet-controller').then((kit) => kit.ActionSheetController),
  );
  readonly alerts = later(() => import('@ionic/angular/alert-controller').then((kit) => kit.AlertController));
  readonly loadings = later(() =>
    import('@ionic/angular/loading-controller').then((kit) => kit.LoadingController),
  );
  readonly toasts = later(() => import('@ionic/angular/toast-controller').then((kit) => kit.ToastController));

  /** Shows what it creates; `closed` tells what has closed it. Whatever is turned away before never opens. */
  async open<T>(
    create: () => Promise<Pick<Overlay, 'onDidDismiss' | 'present' | 'remove'>>,
  ): Promise<{ closed: Promise<{ data?: T; role?: string }> }> {
    const before = this.timesTurnedAway;
    const overlay = await create();
    if (before !== this.timesTurnedAway) {
      overlay.remove();
      return { closed: Promise.resolve({ role: 'cancel' }) };
    }
    const closed = overlay.onDidDismiss<T>();
    await overlay.present();
    return { closed };
  }

  /**
   * Turns away whatever lies over the page and waits for the user, or is about to, as the user could. Work goes on.
   */
  async closeAll(): Promise<void> {
    this.timesTurnedAway++;
    await this.close(questions);
  }

  /** Closes those of a kind, the top one first. Of two at once, the kit takes neither for the last one. */
  async close(kinds: string): Promise<void> {
    // One that is still opening can be closed as well.
    const open = [...document.querySelectorAll<Overlay>(kinds)].reverse();
    for (const overlay of open) await overlay.dismiss(undefined, 'cancel');
  }

  /** Closes what lies on top, if the user may. False when nothing lies there. */
  closeTop(): boolean {
    const top = openOverlays().at(-1);
    if (top?.backdropDismiss) void top.dismiss(undefined, 'backdrop');
    return top !== undefined;
  }

  async modals() {
    const { ModalController } = await import('@ionic/angular/modal-controller');
    // Unlike the others, this one has to be provided.
    this.modalController ??= createEnvironmentInjector([ModalController], this.injector).get(ModalController);
    return this.modalController;
  }
}
