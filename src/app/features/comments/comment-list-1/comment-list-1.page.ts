/*
 * Shows the comments on a post as cards, with three blank cards while they load. The comments come
 * from `CommentsPage`, and the page frame switches between the two templates. Cards are tracked by
 * their place in the list, so they need no id.
 */
import { Component, computed, signal } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { CommentsPage } from '@core/pages/comments-page';
import { CommentCard } from '@ui/comments/comment-card';
import { PageFrame } from '@ui/page-frame';

/** Everything that readers have said about a post. */
@Component({
  selector: 'app-comment-list-1',
  imports: [CommentCard, IonCard, IonSkeletonText, PageFrame],
  template: `
    <app-page-frame [page]="this" areaClass="zq-comment">
      <ng-template #skeleton>
        @for (card of [1, 2, 3]; track card) {
          <ion-card class="zq-card card-noShadow">
            <ion-skeleton-text class="zq-skeleton" animated />
          </ion-card>
        }
      </ng-template>
      <ng-template #content>
        @for (comment of details(); track $index) {
          <app-comment-card [comment]="comment" />
        }
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    ion-skeleton-text {
      height: 30vmin;
      margin: 0;
    }
  `,
})
export default class CommentList1Page extends CommentsPage {
  /**
   * Tries the default language, then English, then a fixed text. With `||`, an empty title counts
   * as missing, so the page isn't left without a heading.
   */
  readonly title = computed(
    () => this.titleIn(this.languageProvider.default_language()) || this.titleIn('English') || 'Comment List',
  );
  /** The way back to the post. */
  override readonly showBackButton = signal(true);
}
