import { computed, Directive, inject, Signal } from '@angular/core';
import { FuncUrl } from '@core/backend/func-url';
import { getPostMeta } from '@core/data/meta';
import { FileAction, FileTransfer, TransferTexts } from '@core/files/file-transfer';
import { PostPage } from './post-page';

/** A post with a file attached, which the user may open or download. */
@Directive()
export abstract class FilePage extends PostPage {
  private readonly fileTransfer = inject(FileTransfer);
  private readonly funcUrl = inject(FuncUrl);

  protected override readonly hasOwnReaders = true;

  /** The meta value that names the file. */
  protected abstract readonly fileKey: string;
  protected abstract readonly mimeType: Signal<string>;
  protected abstract readonly texts: Signal<TransferTexts>;

  readonly progress = this.fileTransfer.progress;
  protected readonly file = computed(() => this.meta(this.fileKey));
  protected readonly file_url = computed(() => this.funcUrl.getUrl('get_asset', this.file() ?? ''));

  protected meta(key: string): string | undefined {
    return getPostMeta(this.post()?.post_meta, key);
  }

  protected transfer(action: FileAction): void {
    const file = { fileMimeType: this.mimeType(), file_url: this.file_url() };
    void this.fileTransfer.run(action, file, this.texts());
  }
}
