import { Component, computed } from '@angular/core';
import { IonFooter } from '@ionic/angular/ion-footer';
import { uiTexts } from '@core/client/ui-texts';
import { SignUpPage, SignUpWords } from '@core/pages/sign-up-page';
import { Article } from '@ui/articles/article';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageFrame } from '@ui/page-frame';
import { SignUpButton } from '@ui/sign-up-button';
import { articleBars, Bar, Skeleton } from '@ui/skeleton';

/** An event, which users say that they will come to. */
@Component({
  selector: 'app-event-detail-1',
  imports: [Article, FallbackPicture, IonFooter, PageFrame, SignUpButton, Skeleton],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton class="reading" [bars]="bars" /></ng-template>
      <ng-template #content>
        <app-article [id]="postId()" [post]="post()" [opinions]="opinions()" [image]="[img()]">
          <img class="zq-card" [appPicture]="img()" alt="" />
          <header class="ion-text-center">
            <h1 class="zq-title">{{ title() }}</h1>
          </header>
        </app-article>
      </ng-template>
      @if (isOffered) {
        <ion-footer class="zq-footerBg"><app-sign-up-button [page]="this" /></ion-footer>
      }
    </app-page-frame>
  `,
  styles: `
    img {
      display: block;
      width: 100%;
      height: min(75vw, 60vh);
      object-fit: contain;
      background: none;
    }
  `,
})
export default class Eventdetail1Page extends SignUpPage {
  protected readonly bars: Bar[] = [['100%', '75vw'], ...articleBars.slice(1)];
  private readonly texts = uiTexts({
    title_text_attending_event: ['I Will Attend this Event', 'ui_texts_events'],
    ui_text_attending_event: ['You are attending this event', 'ui_texts_events'],
    attendedText: ['Attend Event', 'ui_texts_events'],
    ui_text_attending_event_success: ['Attending Event Success', 'ui_texts_events'],
    ui_text_attending_event_failed: [
      'Attending Event Failed. Please Check Your Internet Connection and Try Again',
      'ui_texts_events',
    ],
    title_text_login: ['Login', 'ui_texts_events'],
    ui_text_please_login: ['Please Login to Attend Event', 'ui_texts_events'],
    button_text_login_now: ['Login Now', 'ui_texts_events'],
  });
  readonly words = computed((): SignUpWords => {
    const texts = this.texts();
    return {
      offer: texts.title_text_attending_event,
      done: texts.ui_text_attending_event,
      header: texts.attendedText,
      success: texts.ui_text_attending_event_success,
      failed: texts.ui_text_attending_event_failed,
      ok: 'Ok',
      signIn: {
        header: texts.title_text_login,
        message: texts.ui_text_please_login,
        cancel: 'Ok',
        ok: texts.button_text_login_now,
      },
    };
  });
  protected readonly sentContent = () => this.words().offer;
}
