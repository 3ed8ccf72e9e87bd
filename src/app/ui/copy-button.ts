import { Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { toText } from '@core/data/json';
import { Toasts } from '@core/overlays/toasts';
import { Clipboard } from '@device/clipboard';
import { AppIcon } from './app-icon';

/** A code that a tap copies. */
@Component({
  selector: 'app-copy-button',
  imports: [AppIcon, IonButton],
  template: `
    <ion-button fill="clear" (click)="copy()">
      {{ code() }}
      <app-icon slot="end" code="copy" />
    </ion-button>
  `,
  styles: `
    ion-button {
      height: auto;
      min-height: 44px;
      margin: 0;
      font-size: inherit;
      font-weight: 700;
      letter-spacing: 0.04em;
      overflow-wrap: anywhere;
      text-transform: none;
    }
  `,
})
export class CopyButton {
  readonly code = input(undefined, { transform: toText });

  private readonly clipboard = inject(Clipboard);
  private readonly toasts = inject(Toasts);

  protected async copy(): Promise<void> {
    const code = this.code();
    if (!code) return;
    const outcome = await this.clipboard.write(code).then(
      () => `${code} copied`,
      (error: Error) => error.message,
    );
    await this.toasts.show(outcome, 3000);
  }
}
