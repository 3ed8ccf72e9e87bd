import { Component, computed, effect, untracked } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { uiTexts } from '@core/client/ui-texts';
import { getPostMeta } from '@core/data/meta';
import { localTitle } from '@core/data/terms';
import { PostPage } from '@core/pages/post-page';
import { PageFrame } from '@ui/page-frame';
import { Bar, Skeleton } from '@ui/skeleton';

/** A web page elsewhere: it opens by itself on top of the application, and again at a tap. */
@Component({
  selector: 'app-webview-detail-1',
  imports: [IonButton, PageFrame, Skeleton],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ng-template #skeleton><app-skeleton [bars]="bars" /></ng-template>
      <ng-template #content>
        <div class="ion-padding ion-text-center">
          <h1 class="zq-title title-big">{{ post()?.title }}</h1>
          <ion-button
            class="zq-button"
            (click)="execFunction({ action: 'open_url', data: { url: detail() } })"
          >
            {{ texts().button_text_open }}
          </ion-button>
        </div>
      </ng-template>
    </app-page-frame>
  `,
})
export default class WebviewDetail1Page extends PostPage {
  protected readonly texts = uiTexts({ button_text_open: ['Open', 'ui_texts_webviews'] });
  protected readonly bars: Bar[] = [
    ['100%', '14px'],
    ['100%', '14px'],
    ['75%', '14px'],
  ];
  protected readonly detail = computed(() => getPostMeta(this.post()?.post_meta, 'url') ?? '');
  override readonly title = computed(() => {
    const term = this.post()?.term;
    return localTitle(term?.term_meta, term?.title ?? '', this.languageProvider.default_language() ?? '');
  });

  private readonly isOnline = toSignal(this.connectivityProvider.appIsOnline);
  private seen = '';

  constructor() {
    super();
    // Nothing runs here while another page is on top: it is never opened over that one.
    effect(() => {
      const url = this.detail();
      // Whoever is reading there keeps the place.
      if (!url || url === this.seen) return;
      // Without a network there was nothing to see: it opens anew when the network returns.
      this.seen = this.isOnline() === false ? '' : url;
      untracked(() => this.execFunction({ action: 'open_url', data: { url, hide_url: 'YES' } }));
    });
  }
}
