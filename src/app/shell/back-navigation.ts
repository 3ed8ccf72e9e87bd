import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { AppData } from '@core/client/app-data';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Alerts } from '@core/overlays/alerts';
import { AppExit } from '@device/app-exit';
import { BackButton } from '@device/back-button';
import { ShellState } from './shell-state';

/**
 * The phone's back button, once nothing lies on top of the page: the kit itself closes modals, alerts
 * that may be closed, pickers and the side menu.
 */
@Injectable({ providedIn: 'root' })
export class BackNavigation {
  private readonly alerts = inject(Alerts);
  private readonly appData = inject(AppData);
  private readonly appExit = inject(AppExit);
  private readonly backButton = inject(BackButton);
  private readonly navController = inject(NavController);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly router = inject(Router);
  private readonly shell = inject(ShellState);

  registerBackButton(): void {
    this.backButton.listen(() => void this.leavePage());
  }

  private async leavePage(): Promise<void> {
    if (this.alerts.isOpen) return;

    const { homeTemplate, homeId } = this.appData;
    const address = this.router.url.split('?')[0];
    const isFirstPage =
      address === `/${homeTemplate}/${homeId}` ||
      (address === '/login-1' && this.shell.options().is_login_required === 'YES');

    if (isFirstPage) return this.askToExit();
    if (this.shell.on_received_notification()) {
      this.shell.on_received_notification.set(false);
      await this.pageNavProvider.openPage({ url: homeTemplate, id: homeId });
    } else {
      await this.navController.pop();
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
