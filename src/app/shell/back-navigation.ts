import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import { FirstPage } from '@core/navigation/first-page';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { pathOf } from '@core/navigation/page-request';
import { Alerts } from '@core/overlays/alerts';
import { AppExit } from '@device/app-exit';
import { BackButton } from '@device/back-button';
import { PaymentPopup } from '@device/payment-popup';
import { ShellState } from './shell-state';

/**
 * The phone's back button, once nothing lies on top of the page: the kit itself closes modals, alerts
 * that may be closed, pickers and the side menu.
 */
@Injectable({ providedIn: 'root' })
export class BackNavigation {
  private readonly alerts = inject(Alerts);
  private readonly appExit = inject(AppExit);
  private readonly backButton = inject(BackButton);
  private readonly firstPage = inject(FirstPage);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly paymentPopup = inject(PaymentPopup);
  private readonly router = inject(Router);
  private readonly shell = inject(ShellState);

  registerBackButton(): void {
    this.backButton.listen(() => void this.leavePage());
  }

  private async leavePage(): Promise<void> {
    if (this.alerts.isOpen || this.paymentPopup.isOpen) return;

    const { page } = this.firstPage;
    if (page && this.router.url === pathOf(page)) return this.askToExit();
    if (this.shell.on_received_notification()) {
      this.shell.on_received_notification.set(false);
      await this.pageNavProvider.openFirstPage();
    } else {
      await this.pageNavProvider.popPage();
    }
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
