/*
 * Feeds a full-screen swiper from one of two sources: the pictures passed as inputs, or a post
 * loaded by the id in the route. Both end in `items`, from which `pictures` is derived for display
 * and sharing. Entering the view starts the load, and `showSkeleton` stays up until it succeeds.
 * That flag also tells the connectivity subscription whether a retry is due.
 */
import { Component, computed, inject, input, linkedSignal, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import type { ViewWillEnter } from '@ionic/angular';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { filter, skip } from 'rxjs';
import type { SwiperOptions } from 'swiper/types';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { FuncPageLoader } from '@core/backend/func-page-loader';
import { uiTexts } from '@core/client/ui-texts';
import { PostResponse } from '@core/data/records';
import { FuncSocialShare } from '@core/files/func-social-share';
import { PictureItem, readPicture } from '@core/overlays/func-general';
import { Modals } from '@core/overlays/modals';
import { AppIcon } from '@ui/app-icon';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageHeader } from '@ui/page-header';
import { Slides } from '@ui/slides';

/**
 * Pictures full screen, to swipe through and to zoom. As a modal it shows the pictures it is given; as
 * a page, the picture of the post in its address.
 */
@Component({
  selector: 'app-image-only',
  imports: [
    AppIcon,
    FallbackPicture,
    IonButton,
    IonButtons,
    IonContent,
    IonHeader,
    IonToolbar,
    PageHeader,
    Slides,
  ],
  templateUrl: './image-only.page.html',
  styleUrl: './image-only.page.scss',
})
export default class ImageonlyPage implements ViewWillEnter {
  /** The picture shown first. */
  readonly selectedIdx = input(0);
  readonly itemArray = input<PictureItem[]>([]);

  private readonly funcPageLoader = inject(FuncPageLoader);
  private readonly funcSocialShare = inject(FuncSocialShare);
  private readonly modals = inject(Modals);

  protected readonly id = inject(ActivatedRoute).snapshot.paramMap.get('id');
  protected readonly texts = uiTexts({
    header_text_back: ['Back', 'ui_texts_general'],
    text_share: ['Share', 'ui_texts_general'],
  });
  protected readonly title = signal('');
  protected readonly showSkeleton = signal(false);
  /**
   * Depends on `selectedIdx` and not on `shown`, so that swiping does not produce new options.
   */
  protected readonly options = computed<SwiperOptions>(() => ({
    initialSlide: this.selectedIdx(),
    zoom: { maxRatio: 5 },
  }));

  /**
   * Follows the input but can be written, which lets a loaded post take the place of the given
   * pictures.
   */
  private readonly items = linkedSignal(this.itemArray);
  protected readonly pictures = computed(() => this.items().map(readPicture));
  /**
   * Starts at the selected picture and then follows the swiper through `turnedTo`.
   */
  private readonly shown = linkedSignal(this.selectedIdx);

  constructor() {
    // The first value is skipped, so only a later report of being online triggers a retry.
    inject(ConnectivityProvider)
      .appIsOnline.pipe(skip(1), filter(Boolean), takeUntilDestroyed())
      .subscribe(() => {
        if (this.showSkeleton()) void this.ionViewWillEnter();
      });
  }

  /**
   * Without an id the given pictures stay untouched. A failed load or an answer without a post
   * returns early with the skeleton still showing, and that is what lets the next reconnection try
   * again.
   */
  async ionViewWillEnter(): Promise<void> {
    if (!this.id) return;
    this.showSkeleton.set(true);
    this.items.set([]);
    const answer = await this.funcPageLoader.load<PostResponse>(this.id, 'post').catch(() => undefined);
    const post = answer?.post;
    if (!post) return;
    // A post without a picture still yields one item, with an empty value.
    this.items.set([{ value: post.featured_image_path ?? '' }]);
    this.title.set(post.title);
    this.showSkeleton.set(false);
  }

  protected turnedTo(index: number): void {
    this.shown.set(index);
  }

  protected close(): Promise<void> {
    return this.modals.close();
  }

  protected async share(): Promise<void> {
    // Read before closing, so the picture shared is the one on screen at the tap. An index beyond
    // the list gives undefined, which the check below lets pass quietly.
    const picture = this.pictures()[this.shown()];
    await this.close();
    if (picture?.address) await this.funcSocialShare.sharePicture(picture.address);
  }
}
