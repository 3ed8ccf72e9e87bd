import { inject, Injectable } from '@angular/core';
import { AppData } from '@core/client/app-data';
import { Overlays } from './overlays';

export interface AlertButton {
  text: string;
  /** A cancelling button is drawn quieter. */
  cancel?: boolean;
  /** What this button alone does, within the tap itself: only there does a browser let a window open. */
  onTap?: () => void;
}

export interface AlertText {
  header: string;
  subHeader?: string;
  message?: string;
  /** One confirming button when left out. */
  buttons?: AlertButton[];
  /** Whether a tap beside the alert, or the back button, closes it. */
  canDismiss?: boolean;
}

/**
 * Alerts and loading overlays in the application's look. Their words are shown as they are, never as markup: only
 * the line breaks that clients write into their messages count.
 */
@Injectable({ providedIn: 'root' })
export class Alerts {
  private readonly appData = inject(AppData);
  private readonly overlays = inject(Overlays);
  private openOnes = 0;

  /** Whether a question waits for its answer, or work for its end. */
  get isOpen(): boolean {
    return this.openOnes > 0;
  }

  /** Settles once the alert is closed; true when a button did it that doesn't cancel. */
  show({ header, subHeader, message, buttons, canDismiss = false }: AlertText): Promise<boolean> {
    return this.whileOpen(async () => {
      const { closed } = await this.overlays.open(async () => {
        const controller = await this.overlays.alerts();
        const alert = await controller.create({
          header,
          subHeader,
          message: withLineBreaks(message),
          backdropDismiss: canDismiss,
          cssClass: 'zq-alertBg',
          buttons: (buttons ?? [{ text: this.appData.alert_button_ok() }]).map(({ text, cancel, onTap }) => ({
            text,
            // Of a role called "cancel", the kit would run the handler for a tap beside the alert, too.
            role: cancel ? undefined : 'confirm',
            cssClass: cancel ? 'zq-alert-cancelBtn' : 'zq-alert-primaryBtn',
            handler: () => void onTap?.(),
          })),
        });
        alert.querySelector('.alert-message')?.classList.add('zq-alertBody');
        return alert;
      });
      return (await closed).role === 'confirm';
    });
  }

  /** Asks a question; true when the user agrees. */
  ask(question: AlertText & { ok?: string; cancel?: string; isOkFirst?: boolean }): Promise<boolean> {
    const ok = { text: question.ok ?? this.appData.alert_button_ok() };
    const cancel = { text: question.cancel ?? this.appData.alert_button_cancel(), cancel: true };
    return this.show({ ...question, buttons: question.isOkFirst ? [ok, cancel] : [cancel, ok] });
  }

  /** Shows the overlay while the work is under way, however it ends. */
  busy<T>(message: string, work: () => Promise<T>): Promise<T> {
    return this.whileOpen(async () => {
      const controller = await this.overlays.loadings();
      const overlay = await controller.create({ message });
      await overlay.present();
      try {
        return await work();
      } finally {
        await overlay.dismiss();
      }
    });
  }

  /** Counts from the request on: a second press of a button may come before the first one's question. */
  private async whileOpen<T>(run: () => Promise<T>): Promise<T> {
    this.openOnes++;
    try {
      return await run();
    } finally {
      this.openOnes--;
    }
  }
}

/** Some back-ends answer with a number or a list where a message belongs: the kit shows these, too. */
function withLineBreaks(message: string | undefined): string | undefined {
  return typeof message === 'string' ? message.replace(/<br ?\/?>(\r?\n)?/g, '\n') : message;
}
