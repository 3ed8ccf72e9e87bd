import { inject, Injectable } from '@angular/core';
import { Alerts } from './alerts';

/** Opens a page that the browser has blocked from an alert's button, where it lets it open. */
@Injectable({ providedIn: 'root' })
export class AnotherTap {
  private readonly alerts = inject(Alerts);

  ask(onTap: () => void): Promise<boolean> {
    return this.alerts.show({
      header: 'Open Page',
      message: 'Your browser waits for you to open the next page.',
      buttons: [{ text: 'Open', onTap }],
      canDismiss: true,
    });
  }
}
