import { inject, Injectable } from '@angular/core';
import { FuncProvider } from '@core/actions/func-provider';
import { ApiService } from '@core/backend/api-service';
import { AppData } from '@core/client/app-data';
import { DataOption } from '@core/client/data-option';
import { Alerts } from '@core/overlays/alerts';
import { AppVersion } from '@device/app-version';
import { DeviceInfo } from '@device/device-info';
import { ShellState } from './shell-state';

interface VersionAnswer {
  /** Absent, empty or false when the installed version is too old. */
  version?: unknown;
  link_playstore?: string;
  link_appstore?: string;
}

/** Asks users of an outdated version to update. */
@Injectable({ providedIn: 'root' })
export class VersionCheck {
  private readonly alerts = inject(Alerts);
  private readonly appData = inject(AppData);
  private readonly appVersion = inject(AppVersion);
  private readonly dataOption = inject(DataOption);
  private readonly deviceInfo = inject(DeviceInfo);
  private readonly funcProvider = inject(FuncProvider);
  private readonly services = inject(ApiService);
  private readonly shell = inject(ShellState);
  private isAlertShowed = false;

  async checkAppVersion(): Promise<void> {
    const platform = this.deviceInfo.platform;
    if (!platform || !this.dataOption.isOn(`force_update_${platform}`)) return;
    try {
      const answer = await this.services.post<VersionAnswer>('post_check_app_version', {
        company_id: this.appData.appId,
        version: dotted(await this.appVersion.code()),
        platform,
      });
      const link = platform === 'android' ? answer.link_playstore : answer.link_appstore;
      if (!answer.version) await this.showForceUpdateModal(link);
    } catch {
      // The application goes on with the version it has.
    }
  }

  private async showForceUpdateModal(link: string | undefined): Promise<void> {
    if (this.isAlertShowed) return;
    this.isAlertShowed = true;
    const texts = this.shell.texts();
    const wantsUpdate = await this.alerts.ask({
      header: texts.alert_update_version_title,
      message: texts.alert_update_version_content,
    });
    this.isAlertShowed = false;
    if (wantsUpdate && link) this.funcProvider.execFunction({ action: 'open_url', data: { url: link } });
  }
}

/** The back-end knows versions as "1.2.3"; the phone as a number whose second and fourth digits stand for the dots. */
export function dotted(code: string): string {
  return [...code].map((digit, index) => (index === 1 || index === 3 ? '.' : digit)).join('');
}
