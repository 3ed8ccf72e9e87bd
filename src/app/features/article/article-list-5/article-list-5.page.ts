/*
 * Shows a term's articles both as a slider and as rows, from data that the base class loads. The
 * class only settles how the base behaves and what the slider and the skeleton look like.
 */
import { Component, signal } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { IonRouterLink, IonRouterLinkWithHref } from '@ionic/angular/ion-router-link';
import type { SwiperOptions } from 'swiper/types';
import { TermListPage } from '@core/pages/term-list-page';
import { EmptyState } from '@ui/empty-state';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageFrame } from '@ui/page-frame';
import { Bar, headingBars, Skeleton } from '@ui/skeleton';
import { Slides } from '@ui/slides';

/** The first articles of a term, twice: as slides that change by themselves, and as rows below. */
@Component({
  selector: 'app-article-list-5',
  imports: [
    EmptyState,
    FallbackPicture,
    IonItem,
    IonList,
    IonRouterLink,
    IonRouterLinkWithHref,
    PageFrame,
    RouterLink,
    Skeleton,
    Slides,
  ],
  templateUrl: './article-list-5.page.html',
  styleUrl: './article-list-5.page.scss',
})
export default class ArticleList5Page extends TermListPage {
  protected override readonly keepsCopy = false;
  /**
   * Replaces the base class's signal with one that starts at false, so the list ends with the
   * first load.
   */
  override readonly has_next = signal(false);

  /**
   * Slides change after 4000 milliseconds, and go on doing so after the user has swiped.
   */
  protected readonly swiperOption: SwiperOptions = {
    autoplay: { delay: 4000, disableOnInteraction: false },
  };
  protected readonly bars: Bar[] = [['100%', '50vmin'], 'gap', ['40%', '30vmin'], ...headingBars];
}
