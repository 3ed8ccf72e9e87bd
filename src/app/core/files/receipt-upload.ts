import { computed, inject, Injectable, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Id } from '@core/data/records';
import { FuncGeneral } from '@core/overlays/func-general';
import { DevicePlatform } from '@device/device-platform';
import { FileFunctions, UploadRequest, UploadResult } from './file-functions';

/** Sends the pictures of transfer receipts, one at a time. */
@Injectable({ providedIn: 'root' })
export class ReceiptUpload {
  private readonly files = inject(FileFunctions);
  private readonly funcGeneral = inject(FuncGeneral);
  private readonly platform = inject(DevicePlatform);

  private readonly uploadId = signal<Id | undefined>(undefined);
  /** Another one has to wait, whatever order it is for. */
  readonly isBusy = computed(() => this.uploadId() !== undefined);
  private readonly isSending = toSignal(this.files.imageSelected, { requireSync: true });
  private readonly uploadProgress = toSignal(this.files.uploadProgress, { requireSync: true });
  /** Whose receipt is on its way, and the part that has arrived, from 0 to 1. */
  readonly progress = computed(() =>
    this.isSending() ? { uploadId: this.uploadId(), part: this.uploadProgress() } : undefined,
  );

  async send(
    uploadId: Id,
    uploadType: NonNullable<UploadRequest['uploadType']>,
    uploadSource: NonNullable<UploadRequest['uploadSource']>,
  ): Promise<UploadResult> {
    if (this.isBusy()) return 'cancelled';
    if (this.platform.isPreview) {
      await this.funcGeneral.showUnavailableFeature();
      return 'cancelled';
    }
    this.uploadId.set(uploadId);
    try {
      return await this.files.uploadFile({
        uploadId,
        uploadField: 'transfer_receipt',
        uploadType,
        uploadSource,
      });
    } finally {
      this.uploadId.set(undefined);
    }
  }
}
