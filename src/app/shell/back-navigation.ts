import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import { FirstPage } from '@core/navigation/first-page';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { pathOf } from '@core/navigation/page-request';
import { Alerts } from '@core/overlays/alerts';
import { Overlays } from '@core/overlays/overlays';
import { AppExit } from '@device/app-exit';
import { BackButton } from '@device/back-button';
import { PaymentPopup } from '@device/payment-popup';
import { PageAddress } from './page-address';
import { ShellState } from './shell-state';

/**
 * The way back: a phone's button, or a browser's. It closes what lies on top, and leaves the page only where nothing
 * does. On a phone, the kit itself closes most of it.
 */
@Injectable({ providedIn: 'root' })
export class BackNavigation {
  private readonly alerts = inject(Alerts);
  private readonly appExit = inject(AppExit);
  private readonly backButton = inject(BackButton);
  private readonly firstPage = inject(FirstPage);
  private readonly overlays = inject(Overlays);
  private readonly pageAddress = inject(PageAddress);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly paymentPopup = inject(PaymentPopup);
  private readonly router = inject(Router);
  private readonly shell = inject(ShellState);

  registerBackButton(): void {
    this.backButton.listen(() => void this.leavePage());
    this.pageAddress.mayStepAway = () => !this.closeTop();
  }

  /** Closes what lies on top, if it may be closed. False when nothing does. */
  private closeTop(): boolean {
    if (this.overlays.closeTop() || this.alerts.isOpen || this.paymentPopup.isOpen) return true;
    const menu = document.querySelector<HTMLIonMenuElement>('ion-menu.show-menu');
    void menu?.close();
    return menu !== null;
  }

  private async leavePage(): Promise<void> {
    if (this.closeTop()) return;

    const { page } = this.firstPage;
    if (page && this.router.url === pathOf(page)) return this.askToExit();
    if (this.pageNavProvider.shownPage === this.shell.noticePage) await this.pageNavProvider.openFirstPage();
    else await this.pageNavProvider.popPage();
  }

  private async askToExit(): Promise<void> {
    const texts = this.shell.texts();
    const agreed = await this.alerts.ask({
      header: texts.alert_title_exit_app,
      message: texts.alert_content_exit_app,
    });
    if (agreed) await this.appExit.exit();
  }
}
