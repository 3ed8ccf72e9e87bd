import { createEnvironmentInjector, EnvironmentInjector, inject, Injectable } from '@angular/core';
import type { ModalController } from '@ionic/angular/modal-controller';

/** The kit's overlays. They weigh a fifth of the start, so each kind is loaded when its first one opens. */
@Injectable({ providedIn: 'root' })
export class Overlays {
  private readonly injector = inject(EnvironmentInjector);
  private modalController?: ModalController;

  /** Turns away whatever lies over the page and waits for the user, as the user could. Work goes on. */
  async closeAll(): Promise<void> {
    const open = document.querySelectorAll<HTMLIonAlertElement>(
      'ion-alert, ion-action-sheet, ion-modal, ion-popover',
    );
    await Promise.all([...open].map((overlay) => overlay.dismiss(undefined, 'cancel')));
  }

  async actionSheets() {
    const { ActionSheetController } = await import('@ionic/angular/action-sheet-controller');
    return this.injector.get(ActionSheetController);
  }

  async alerts() {
    const { AlertController } = await import('@ionic/angular/alert-controller');
    return this.injector.get(AlertController);
  }

  async loadings() {
    const { LoadingController } = await import('@ionic/angular/loading-controller');
    return this.injector.get(LoadingController);
  }

  async modals() {
    const { ModalController } = await import('@ionic/angular/modal-controller');
    // Unlike the others, this one has to be provided.
    this.modalController ??= createEnvironmentInjector([ModalController], this.injector).get(ModalController);
    return this.modalController;
  }

  async toasts() {
    const { ToastController } = await import('@ionic/angular/toast-controller');
    return this.injector.get(ToastController);
  }
}
