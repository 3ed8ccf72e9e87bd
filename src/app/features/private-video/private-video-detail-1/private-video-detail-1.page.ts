import { Component, computed, signal } from '@angular/core';
import type { RefresherCustomEvent } from '@ionic/angular';
import { PostPage } from '@core/pages/post-page';
import { Article } from '@ui/articles/article';
import { PageFrame } from '@ui/page-frame';
import { Skeleton } from '@ui/skeleton';
import { videoBars } from '../../video/video-bars';
import { PrivateFilm } from './private-film';

@Component({
  selector: 'app-private-video-detail-1',
  imports: [Article, PageFrame, PrivateFilm, Skeleton],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton class="reading" [bars]="bars" /></ng-template>
      <ng-template #content>
        @if (post(); as video) {
          <app-article [id]="id" [post]="video">
            <app-private-film [post]="video" />
            <header class="ion-text-center">
              <h1 class="zq-title">{{ video.title }}</h1>
              <p class="zq-subtitle">{{ video.published_date }}</p>
            </header>
          </app-article>
        }
      </ng-template>
    </app-page-frame>
  `,
})
export default class PrivateVideoDetail1Page extends PostPage {
  protected readonly bars = videoBars;
  private readonly isRefreshing = signal(false);

  /** A page that is pulled down begins anew, and its film with it. */
  override readonly showSkeleton = computed(() => this.isRefreshing() || !this.answer());

  override async doRefresh(event: RefresherCustomEvent): Promise<void> {
    this.isRefreshing.set(true);
    await super.doRefresh(event);
    this.isRefreshing.set(false);
  }
}
