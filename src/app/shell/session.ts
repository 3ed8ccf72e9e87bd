import { inject, Injectable } from '@angular/core';
import { MenuController } from '@ionic/angular/menu-controller';
import { AppEvents } from '@core/client/app-events';
import { later } from '@core/data/later';
import { Alerts } from '@core/overlays/alerts';
import { FuncGeneral } from '@core/overlays/func-general';
import { ProductProvider } from '@core/shop/product-provider';
import { DevicePlatform } from '@device/device-platform';
import { ShellState } from './shell-state';
import { StartUp } from './start-up';

/** Keeps the shell in step with who is signed in. */
@Injectable({ providedIn: 'root' })
export class Session {
  private readonly actions = later(() =>
    import('@core/actions/func-provider').then((actions) => actions.FuncProvider),
  );
  private readonly alerts = inject(Alerts);
  private readonly anceryData = later(() =>
    import('@core/account/ancery-data').then((service) => service.AnceryData),
  );
  private readonly boundDevice = later(() => import('./bound-device').then(({ BoundDevice }) => BoundDevice));
  private readonly events = inject(AppEvents);
  private readonly funcGeneral = inject(FuncGeneral);
  private readonly menuController = inject(MenuController);
  private readonly platform = inject(DevicePlatform);
  private readonly productProvider = inject(ProductProvider);
  private readonly shell = inject(ShellState);
  private readonly startUp = inject(StartUp);

  listenToEvents(): void {
    this.events.on('user_logged_in').subscribe(() => void this.startUp.reloadMenu());
    this.events.on('user_logout').subscribe(() => {
      this.emptyCart();
      void this.menuController.close();
      void this.startUp.reloadMenu();
    });
    this.events.on('loyalty_balance_reward_updated').subscribe(({ reward }) => this.shell.points.set(reward));
    this.events.on('language:changed').subscribe(() => void this.startUp.refreshMenu({ openRoot: true }));
    this.events.on('on_received_notification').subscribe((page) => void this.startUp.openNotice(page));
    void this.startUp.firstLoad.then(() => {
      if (this.shell.user() && this.shell.isOn('ancery_enabled')) {
        void this.anceryData().then((service) => service.authRefresh());
      }
      return this.checkBoundDevice();
    });
  }

  /** A guest's cart stays at the sign-in, so it isn't stored as anybody's own. */
  private emptyCart(): void {
    const emptied = [this.productProvider.emptyProducts(), this.productProvider.clearVoucher()];
    Promise.all(emptied).catch(() => console.warn('The cart could not be emptied'));
  }

  private async checkBoundDevice(): Promise<void> {
    const user = this.shell.user();
    if (!user || this.platform.isPreview || !this.shell.isOn('is_device_login')) return;
    await (await this.boundDevice()).check(user.id);
  }

  /** The menu's share entry: the application's own links, in the client's words when it has any. */
  async shareApp(): Promise<void> {
    const url = this.shell.shareableAppLink();
    if (this.platform.isPreview) return this.funcGeneral.showUnavailableFeature();
    if (!url) {
      const texts = this.shell.texts();
      await this.alerts.show({
        header: texts.share,
        message: texts.alert_app_not_published,
        canDismiss: true,
      });
      return;
    }
    const data = this.shell.appShareGlobal() ? { url, message: '' } : { url };
    (await this.actions()).execFunction({ action: 'share_social', data });
  }
}
