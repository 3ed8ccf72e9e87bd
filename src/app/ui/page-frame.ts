import { NgTemplateOutlet } from '@angular/common';
import {
  afterNextRender,
  booleanAttribute,
  Component,
  computed,
  contentChild,
  DestroyRef,
  effect,
  ElementRef,
  inject,
  input,
  signal,
  Signal,
  TemplateRef,
  viewChild,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import type { InfiniteScrollCustomEvent, RefresherCustomEvent } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInfiniteScroll } from '@ionic/angular/ion-infinite-scroll';
import { IonInfiniteScrollContent } from '@ionic/angular/ion-infinite-scroll-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { AppData } from '@core/client/app-data';
import { cameLater } from '@core/data/came-later';
import type { Wish } from '@core/pages/filtered-list-page';
import type { Gradually } from './gradually';
import { PageHeader } from './page-header';

/** What the frame reads and calls of its page. The page classes in core/ offer all of it. */
export interface FramedPage {
  readonly title: Signal<string>;
  readonly showSkeleton: Signal<boolean>;
  readonly showBackButton: Signal<boolean>;
  readonly showMenuButton: Signal<boolean>;
  doRefresh(event: RefresherCustomEvent): void;
  /** The part of a download that has arrived, from 0 to 1, while one is under way. */
  readonly progress?: Signal<number | undefined>;
  /** Whether something is under way that tells nothing of its progress */
  readonly isWorking?: Signal<boolean>;
  /** Lists that arrive page by page */
  readonly details?: Signal<unknown[]>;
  readonly has_next?: Signal<boolean>;
  readonly fillsScreen?: boolean;
  loadList?(event?: InfiniteScrollCustomEvent): Promise<void>;
  /** Set by the frame while the reader scrolls */
  isAtStart?: boolean;
  /** Lists that the header can search, and narrow to a category */
  readonly wish?: Signal<Wish>;
  readonly showSearch?: Signal<string | undefined>;
  readonly categories?: Signal<string[] | undefined>;
  /** Whether the categories lie side by side; there is no cart then */
  readonly hasSegments?: Signal<boolean>;
  searchFor?(text?: string): Promise<void>;
  showCategory?(category?: string): void;
}

/** How long a list may take to draw its entries before it is measured. */
const DRAWING_TIME = 300;

const hasEnd = cameLater(() =>
  Promise.all([
    import('@ionic/angular/ion-infinite-scroll'),
    import('@ionic/angular/ion-infinite-scroll-content'),
  ]),
);

/**
 * A whole page: the header, and the content with pull-to-refresh and more entries at its end. The page
 * gives two templates, `#skeleton` for the time of loading and `#content`; neither exists before it is
 * shown. Without a `#skeleton`, the content is there from the start. A page's own `ion-header` takes the
 * place of the shared one, an `ion-footer` stands below.
 */
@Component({
  selector: 'app-page-frame',
  imports: [
    IonContent,
    IonInfiniteScroll,
    IonInfiniteScrollContent,
    IonRefresher,
    IonRefresherContent,
    NgTemplateOutlet,
    PageHeader,
  ],
  template: `
    <ng-content select="ion-header, app-page-header">
      <app-page-header
        [title]="page().title()"
        [showSkeleton]="page().showSkeleton()"
        [showBackButton]="page().showBackButton()"
        [showMenuButton]="page().showMenuButton()"
        [showProgressBar]="progress() !== undefined || page().isWorking?.() === true"
        [progressType]="progress() === undefined ? 'indeterminate' : 'determinate'"
        [progress]="progress() ?? 0"
        [showSearch]="page().showSearch?.()"
        [showSortFilter]="true"
        [hasSegments]="page().hasSegments?.() ?? false"
        [hasCart]="!page().hasSegments?.()"
        [categories]="page().categories?.()"
        [by_category]="page().wish?.()?.category"
        [search_term]="page().wish?.()?.search"
        (categoryEvent)="showCategory($event.data)"
        (searchEvent)="searchFor($event.data)"
      />
    </ng-content>
    <ion-content #area [class]="areaClass()" [class.ion-padding]="padded()">
      <!-- Nobody pulls or reads to the end before the first page is there. -->
      @if (refresh()) {
        @defer (on idle; on timer(1s)) {
          <ion-refresher slot="fixed" (ionRefresh)="page().doRefresh($event)">
            <ion-refresher-content
              pullingIcon="svg/chevron-down-circle-outline.svg"
              refreshingSpinner="circles"
              [pullingText]="pullingText() ?? appData.ui_text_pulling_text()"
              [refreshingText]="refreshingText() ?? appData.ui_text_refreshing_text()"
            />
          </ion-refresher>
        }
      }
      <ng-container [ngTemplateOutlet]="(page().showSkeleton() && skeleton()) || content()" />
      @if (rows()) {
        <div #ahead class="ahead"></div>
      }
      @if (page().has_next?.()) {
        @defer (on idle; on timer(1s)) {
          <ion-infinite-scroll #end threshold="100px" (ionInfinite)="loadMore($event)">
            <ion-infinite-scroll-content
              loadingSpinner="bubbles"
              [loadingText]="appData.ui_text_loading_more_text()"
            />
          </ion-infinite-scroll>
        } @error {
          @defer (when hasEnd()) {
            <ion-infinite-scroll #end threshold="100px" (ionInfinite)="loadMore($event)">
              <ion-infinite-scroll-content
                loadingSpinner="bubbles"
                [loadingText]="appData.ui_text_loading_more_text()"
              />
            </ion-infinite-scroll>
          }
        }
      }
    </ion-content>
    <ng-content select="ion-footer" />
  `,
  // The last two screens of what is drawn
  styles: `
    .ahead {
      height: 200vh;
      margin-top: -200vh;
      visibility: hidden;
      pointer-events: none;
    }
  `,
  host: { class: 'ion-page' },
})
export class PageFrame {
  readonly page = input.required<FramedPage>();
  readonly refresh = input(true, { transform: booleanAttribute });
  readonly padded = input(false, { transform: booleanAttribute });
  readonly areaClass = input('zq-page');
  /** In place of the client's own words */
  readonly pullingText = input<string>();
  readonly refreshingText = input<string>();

  protected readonly appData = inject(AppData);
  protected readonly progress = computed(() => this.page().progress?.());
  private readonly isOnline = toSignal(inject(ConnectivityProvider).appIsOnline);
  protected readonly skeleton = contentChild<TemplateRef<unknown>>('skeleton');
  protected readonly content = contentChild.required<TemplateRef<unknown>>('content');
  private readonly area = viewChild.required<unknown, ElementRef<HTMLIonContentElement>>('area', {
    read: ElementRef,
  });

  protected readonly hasEnd = hasEnd;
  private readonly end = viewChild('end', { read: ElementRef });
  /** Where a long list is drawn gradually, `#rows` tells how far. */
  protected readonly rows = contentChild<Gradually<object>>('rows');
  private readonly ahead = viewChild<ElementRef<HTMLElement>>('ahead');

  /** 0 while the page is hidden. */
  private readonly height = signal(0);
  private catchingUp?: ReturnType<typeof setTimeout>;

  constructor() {
    // What the kit slides in and out, and under a finger, is the routed page's own child of this class.
    const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    afterNextRender(() => host.closest('ion-router-outlet > * > *')?.classList.add('ion-page'));

    const observer = new ResizeObserver(([{ contentRect }]) => this.height.set(contentRect.height));
    afterNextRender(() => {
      observer.observe(this.area().nativeElement);
      void this.followReader();
    });
    inject(DestroyRef).onDestroy(() => observer.disconnect());

    effect((onCleanup) => {
      // Each page of entries that arrives may still leave the screen half empty.
      this.page().details?.();
      if (!this.height() || !this.isOnline() || this.rows()?.hasMore()) return;
      const timer = setTimeout(() => void this.fillScreen(), DRAWING_TIME);
      onCleanup(() => clearTimeout(timer));
    });
    effect((onCleanup) => {
      if (!this.end() || this.rows()?.hasMore()) return;
      this.catchingUp = setTimeout(() => void this.catchUp(), DRAWING_TIME);
      onCleanup(() => clearTimeout(this.catchingUp));
    });
    effect((onCleanup) => {
      const [rows, ahead] = [this.rows(), this.ahead()];
      // An emptied list goes before its mark does.
      if (rows && ahead) onCleanup(rows.follow(ahead.nativeElement));
    });
  }

  protected searchFor(text?: string): void {
    void this.page().searchFor?.(text);
  }

  protected showCategory(category?: string): void {
    this.page().showCategory?.(category);
  }

  protected loadMore(event: InfiniteScrollCustomEvent): void {
    // The end has noticed the reader by itself.
    clearTimeout(this.catchingUp);
    // Further entries follow those that are there.
    if (this.rows()?.hasMore()) void event.target.complete();
    else void this.page().loadList?.(event);
  }

  /** What scrolls, unless the page has gone before it was complete. */
  private async scroller(): Promise<HTMLElement | undefined> {
    return this.area().nativeElement.getScrollElement();
  }

  private async followReader(): Promise<void> {
    const area = this.area().nativeElement;
    const scroller = await this.scroller();
    scroller?.addEventListener('scroll', () => (this.page().isAtStart = scroller.scrollTop <= 0));
    // A list that has stayed short can't be scrolled, nor can any other at its end. Whoever tries wants more of it.
    const goOn = () => {
      void this.fillScreen();
      void this.catchUp();
    };
    for (const gesture of ['touchend', 'wheel']) area.addEventListener(gesture, goOn, { passive: true });
  }

  /** A fast reader may have come to the end before that was there to notice. */
  private async catchUp(): Promise<void> {
    const scroller = await this.scroller();
    if (scroller && scroller.scrollTop > 0) scroller.dispatchEvent(new Event('scroll'));
  }

  private async fillScreen(): Promise<void> {
    const page = this.page();
    if (!page.fillsScreen || !page.has_next?.() || this.rows()?.hasMore()) return;
    if (await this.isShort()) await page.loadList?.();
  }

  /** Whether all that there is fits on the screen. A busy phone needs some frames to draw entries that are there. */
  private async isShort(): Promise<boolean> {
    const scroller = await this.scroller();
    if (!scroller) return false;
    let height = 0;
    do {
      height = scroller.scrollHeight;
      for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
    } while (height !== scroller.scrollHeight);
    // In the iPhone's look, the kit keeps the content a pixel taller than the screen, so that it can bounce.
    return scroller.clientHeight > 0 && height <= scroller.clientHeight + 1;
  }
}
