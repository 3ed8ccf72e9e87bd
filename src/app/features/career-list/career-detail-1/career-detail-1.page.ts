/*
 * Shows a job with its pictures, title and article, and a footer with a sign-up button while
 * `isOffered` holds. Loading the post and the signing up itself come from `SignUpPage`; this class
 * supplies what is particular to jobs: the skeleton, the wordings and the content that is sent.
 * The page hands itself to the frame and to the button, so members they read, such as `words`,
 * have to stay public.
 */
import { Component, computed } from '@angular/core';
import { IonFooter } from '@ionic/angular/ion-footer';
import { uiTexts } from '@core/client/ui-texts';
import { SignUpPage, SignUpWords } from '@core/pages/sign-up-page';
import { Article } from '@ui/articles/article';
import { PageFrame } from '@ui/page-frame';
import { SignUpButton } from '@ui/sign-up-button';
import { articleBars, Bar, Skeleton } from '@ui/skeleton';
import { ViewerSlides } from '@ui/viewer-slides';

/** An open job, which users apply for. */
@Component({
  selector: 'app-career-detail-1',
  imports: [Article, IonFooter, PageFrame, SignUpButton, Skeleton, ViewerSlides],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton class="reading" [bars]="bars" /></ng-template>
      <ng-template #content>
        <app-article [id]="postId()" [post]="post()" [opinions]="opinions()" [image]="image_list()">
          <app-viewer-slides [pictures]="image_list()" />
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
    app-viewer-slides {
      --picture-height: min(75vw, 60vh);
      --picture-fit: contain;
    }

    /* The dots stand below the pictures, and not on them. */
    app-viewer-slides ::ng-deep .swiper-slide:not(:only-child) {
      padding-bottom: 28px;
    }

    app-viewer-slides ::ng-deep .swiper-pagination-bullet {
      --swiper-pagination-color: var(--zq-primary);
      --swiper-pagination-bullet-inactive-color: var(--zq-subtitle);

      box-shadow: none;
    }
  `,
})
export default class Careerdetail1Page extends SignUpPage {
  /**
   * The first of the usual article bars gives way to one as wide as the page and 75vw high, in
   * keeping with the picture height in the styles, `min(75vw, 60vh)`. The slice starts at 1 so
   * that the replaced bar isn't shown as well.
   */
  protected readonly bars: Bar[] = [['100%', '75vw'], ...articleBars.slice(1)];
  private readonly texts = uiTexts({
    ui_text_apply_career: ['Apply', 'ui_texts_careers'],
    ui_text_applied_career: ['Thank you for applying', 'ui_texts_careers'],
    title_text_login: ['Login', 'ui_texts_careers'],
    ui_text_please_login: ['Please Login to Apply', 'ui_texts_careers'],
    button_text_login_now: ['Login Now', 'ui_texts_careers'],
    title_text_applying_career: ['Applying Job', 'ui_texts_careers'],
    ui_text_apply_career_success: ['Applying Job Success', 'ui_texts_careers'],
    ui_text_apply_career_failed: [
      'Applying Job Failed. Please Check Your Internet Connection and Try Again',
      'ui_texts_careers',
    ],
    alert_button_ok: ['Ok', 'ui_texts_general'],
  });
  /**
   * Maps the job texts onto the names that the shared sign-up code knows. Being computed, it
   * follows the texts when they change. The "Ok" text serves twice: it closes the result message
   * and also cancels the request to sign in, where "Login Now" is the button that goes on.
   */
  readonly words = computed((): SignUpWords => {
    const texts = this.texts();
    return {
      offer: texts.ui_text_apply_career,
      done: texts.ui_text_applied_career,
      header: texts.title_text_applying_career,
      success: texts.ui_text_apply_career_success,
      failed: texts.ui_text_apply_career_failed,
      ok: texts.alert_button_ok,
      signIn: {
        header: texts.title_text_login,
        message: texts.ui_text_please_login,
        cancel: texts.alert_button_ok,
        ok: texts.button_text_login_now,
      },
    };
  });
  /**
   * The same for every job, so it takes nothing from the post.
   */
  protected readonly sentContent = () => 'Applying Career';
}
