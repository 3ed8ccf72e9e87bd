import { inject, Injectable } from '@angular/core';
import { AppData } from '@core/client/app-data';
import { Overlays } from './overlays';

export interface ActionSheetText<T> {
  header: string;
  subHeader?: string;
  /** What a button says, and what it stands for. */
  choices: [text: string, choice: T][];
  /** On the way out; left out, the client's word for it. */
  cancel?: string;
}

/** A few choices at the lower edge of the screen, with a way out below them. */
@Injectable({ providedIn: 'root' })
export class ActionSheets {
  private readonly appData = inject(AppData);
  private readonly overlays = inject(Overlays);
  private isOpening = false;

  /**
   * What the user has chosen; nothing when the sheet was closed otherwise, or when another one is about to open:
   * that is the second half of a double tap.
   */
  async choose<T>(text: ActionSheetText<T>): Promise<T | undefined> {
    if (this.isOpening) return undefined;
    const { closed } = await this.present(text);
    return (await closed).data;
  }

  private async present<T>({ header, subHeader, choices, cancel }: ActionSheetText<T>) {
    this.isOpening = true;
    try {
      return await this.overlays.open<T>(async () => {
        const controller = await this.overlays.actionSheets();
        return controller.create({
          header,
          subHeader,
          buttons: [
            ...choices.map(([text, data]) => ({ text, data })),
            { text: cancel ?? this.appData.alert_button_cancel(), role: 'cancel' },
          ],
        });
      });
    } finally {
      this.isOpening = false;
    }
  }
}
