import { ElementRef, inject } from '@angular/core';
import { UserData } from '@core/user/user-data';
import { Alerts, AlertText } from './alerts';

/**
 * Whoever has sent something from a page or a window. People don't wait there for the answer: they go back, open
 * something else, sign out. So each request has an asker, made before it, who is told what came of it:
 *
 *     private readonly newAsker = askersHere();
 *
 *     const asker = this.newAsker();
 *     const answer = await this.send();
 *     if (await asker.tell({ header, message })) await this.pageNavProvider.popPage();
 */
export class Asker {
  constructor(
    private readonly alerts: Alerts,
    private readonly page: Element,
    private readonly isStillHere: () => boolean,
  ) {}

  /** False once they have signed out. Whoever has come after them hears and sees nothing of it. */
  get isAtPhone(): boolean {
    return this.isStillHere();
  }

  /** Whether they still look at the page that has asked, or again. A page that lies under another one is hidden. */
  get isOnPage(): boolean {
    return this.isAtPhone && this.page.isConnected && !this.page.closest('.ion-page-hidden');
  }

  /** Tells them, wherever they are. True when the button was pressed on that page, from which it leads on. */
  async tell(alert: AlertText): Promise<boolean> {
    return this.isAtPhone && (await this.alerts.show(alert)) && this.isOnPage;
  }
}

/** What was asked of the back-end has got no answer. */
export function noAnswerAlert(header: string): AlertText {
  return { header, message: 'Please check your internet connection and try again.' };
}

/** Makes the askers of the page or window that the component belongs to. */
export function askersHere(): () => Asker {
  const alerts = inject(Alerts);
  const userData = inject(UserData);
  const { nativeElement } = inject<ElementRef<HTMLElement>>(ElementRef);
  return () => new Asker(alerts, nativeElement, userData.presence());
}
