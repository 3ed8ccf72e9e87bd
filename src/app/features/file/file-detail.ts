import { computed, Directive, Signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { uiTexts } from '@core/client/ui-texts';
import { FileAction } from '@core/files/file-transfer';
import { FilePage } from '@core/pages/file-page';
import { Article } from '@ui/articles/article';
import { PageFrame } from '@ui/page-frame';
import { articleBars, Bar, Skeleton } from '@ui/skeleton';
import { ViewerPicture } from '@ui/viewer-picture';

/** What file-detail.html draws with. */
export const fileDetailParts = [Article, IonButton, IonCard, PageFrame, Skeleton, ViewerPicture];

/** A file with its picture and its description. The layouts differ in their buttons. */
@Directive()
export abstract class FileDetail extends FilePage {
  protected override readonly fileKey = 'file';
  protected override readonly mimeType = computed(() =>
    this.file()?.endsWith('.pdf') ? 'application/pdf' : (this.answer()?.mime_type ?? 'no-file'),
  );
  protected readonly hasFile = computed(() => Boolean(this.file()) || this.mimeType() !== 'no-file');

  private readonly wording = uiTexts({
    button_text_open: ['Open', 'ui_texts_files'],
    button_text_open_pdf: ['Open PDF', 'ui_texts_files'],
    button_text_download: ['Download', 'ui_texts_files'],
    text_loading_download_complete: ['Download Complete', 'ui_texts_files'],
  });
  protected override readonly texts = computed(() => ({
    ...this.wording(),
    ui_text_download_failed: 'Download File Failed. Please Check Your Internet Connection and Try Again',
  }));

  protected readonly bars: Bar[] = articleBars;
  protected abstract readonly buttons: Signal<readonly { action: FileAction; text: string }[]>;
}
