import { createEnvironmentInjector, EnvironmentInjector, inject, Injectable } from '@angular/core';
import type { ModalController } from '@ionic/angular/modal-controller';
import { later } from '@core/data/later';

/** The kit's overlays. They weigh a fifth of the start, so each kind is loaded when its first one opens. */
@Injectable({ providedIn: 'root' })
export class Overlays {
  private readonly injector = inject(EnvironmentInjector);
  private modalController?: ModalController;

  readonly actionSheets = later(() =>
    import('@ionic/angular/action-sheet-controller').then((kit) => kit.ActionSheetController),
  );
  readonly alerts = later(() => import('@ionic/angular/alert-controller').then((kit) => kit.AlertController));
  readonly loadings = later(() =>
    import('@ionic/angular/loading-controller').then((kit) => kit.LoadingController),
  );
  readonly toasts = later(() => import('@ionic/angular/toast-controller').then((kit) => kit.ToastController));

  /** Turns away whatever lies over the page and waits for the user, as the user could. Work goes on. */
  async closeAll(): Promise<void> {
    const open = document.querySelectorAll<HTMLIonAlertElement>(
      'ion-alert, ion-action-sheet, ion-modal, ion-popover',
    );
    await Promise.all([...open].map((overlay) => overlay.dismiss(undefined, 'cancel')));
  }

  async modals() {
    const { ModalController } = await import('@ionic/angular/modal-controller');
    // Unlike the others, this one has to be provided.
    this.modalController ??= createEnvironmentInjector([ModalController], this.injector).get(ModalController);
    return this.modalController;
  }
}
