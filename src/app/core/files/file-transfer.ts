import { computed, inject, Injectable, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { OneAtATime } from '@core/data/one-at-a-time';
import { Alerts } from '@core/overlays/alerts';
import { FuncGeneral } from '@core/overlays/func-general';
import { DevicePlatform } from '@device/device-platform';
import { FileFunctions, FileRequest } from './file-functions';

export type FileAction = 'open_file' | 'download_file';

/** How a page tells the end of a transfer. */
export interface TransferTexts {
  text_loading_download_complete: string;
  ui_text_download_failed: string;
}

/** Opens and downloads files in front of the user, who sees how far it is and learns how it ended. */
@Injectable({ providedIn: 'root' })
export class FileTransfer {
  private readonly alerts = inject(Alerts);
  private readonly files = inject(FileFunctions);
  private readonly funcGeneral = inject(FuncGeneral);
  private readonly platform = inject(DevicePlatform);

  private readonly isDownloading = signal(false);
  private readonly downloadProgress = toSignal(this.files.downloadProgress, { requireSync: true });
  /** The part that has arrived, from 0 to 1, while a download is under way. */
  readonly progress = computed(() => (this.isDownloading() ? this.downloadProgress() : undefined));

  private readonly transfer = new OneAtATime();

  async run(action: FileAction, file: FileRequest, texts: TransferTexts): Promise<void> {
    if (this.platform.isPreview) return this.funcGeneral.showUnavailableFeature();
    await this.transfer.run(async () => {
      const isStored = action === 'open_file' && (await this.files.isStored(file));
      const result = isStored ? await this.files.openFile(file) : await this.download(file);
      if (result !== 'opened') await this.alerts.show({ header: texts.ui_text_download_failed });
      else if (!isStored) await this.alerts.show({ header: texts.text_loading_download_complete });
    });
  }

  private async download(file: FileRequest) {
    this.isDownloading.set(true);
    try {
      return await this.alerts.busy('Downloading...', () => this.files.downloadFile(file));
    } finally {
      this.isDownloading.set(false);
    }
  }
}
