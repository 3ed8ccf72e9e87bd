import { Component, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { uiTexts } from '@core/client/ui-texts';
import { FilePage } from '@core/pages/file-page';
import { AppIcon } from '@ui/app-icon';
import { Article } from '@ui/articles/article';
import { PageFrame } from '@ui/page-frame';
import { articleBars, Skeleton } from '@ui/skeleton';
import { ViewerPicture } from '@ui/viewer-picture';
import { SoundPlayer } from '../sound-player';

@Component({
  selector: 'app-audio-detail-1',
  imports: [AppIcon, Article, IonButton, IonCard, PageFrame, Skeleton, SoundPlayer, ViewerPicture],
  templateUrl: './audio-detail-1.page.html',
  styles: `
    .file-buttons {
      display: flex;
      flex-wrap: wrap;
    }

    ion-button {
      flex: 1;
    }
  `,
})
export default class AudioDetail1Page extends FilePage {
  protected override readonly fileKey = 'mp3_name';
  protected override readonly mimeType = signal('audio/mpeg');
  protected override readonly texts = uiTexts({
    button_text_download: ['Download', 'ui_texts_audios'],
    button_text_play: ['Play', 'ui_texts_audios'],
    text_loading_download_complete: ['Download Complete', 'ui_texts_audios'],
    ui_text_download_failed: [
      'Download Audio Failed. Please Check Your Internet Connection and Try Again',
      'ui_texts_audios',
    ],
  });
  protected readonly bars = articleBars;
}
