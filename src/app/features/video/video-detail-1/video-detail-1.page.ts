/*
 * Shows one film: a card with its picture and play button, then the title and the publishing date,
 * inside the shared article layout. PostPage supplies the post and its derived values, and this
 * class adds only the link, the button text and the placeholder bars. The page hands itself to the
 * frame.
 */
import { Component, computed } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { getPostMeta } from '@core/data/meta';
import { PostPage } from '@core/pages/post-page';
import { Article } from '@ui/articles/article';
import { PageFrame } from '@ui/page-frame';
import { Skeleton } from '@ui/skeleton';
import { videoBars } from '../video-bars';
import { YoutubeVideoCardComponent } from './youtube-video-card';

@Component({
  selector: 'app-videodetail1',
  imports: [Article, PageFrame, Skeleton, YoutubeVideoCardComponent],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton class="reading" [bars]="bars" /></ng-template>
      <ng-template #content>
        <app-article [id]="id" [post]="post()" [opinions]="opinions()" [image]="[img()]">
          <app-youtube-video-card
            [img]="img()"
            [video_url]="video_url()"
            [play_btn_text]="texts().play_btn_text"
          />
          <header class="ion-text-center">
            <h1 class="zq-title">{{ title() }}</h1>
            <p class="zq-subtitle">{{ post()?.published_date }}</p>
          </header>
        </app-article>
      </ng-template>
    </app-page-frame>
  `,
})
export default class Videodetail1Page extends PostPage {
  protected override readonly hasOwnReaders = true;
  protected readonly bars = videoBars;
  protected readonly texts = uiTexts({ play_btn_text: ['Play', 'ui_texts_video'] });
  /**
   * The link lives in the post's metas under video_link. When it is missing, the card shows a
   * notice instead of the play button.
   */
  protected readonly video_url = computed(() => getPostMeta(this.post()?.post_meta, 'video_link'));
}
