import { Component, computed, signal } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { PageType } from '@core/backend/func-page-loader';
import { toList } from '@core/data/json';
import { CommentEntry, LocalizedText } from '@core/data/records';
import { PagedAnswer, PagedListPage } from '@core/pages/paged-list-page';
import { PageFrame } from '@ui/page-frame';
import { CommentCard } from '../comment-card';

interface CommentsAnswer extends PagedAnswer {
  title?: LocalizedText;
  comments?: CommentEntry[];
}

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
export default class CommentList1Page extends PagedListPage<CommentsAnswer, CommentEntry> {
  protected override readonly pageType: PageType = 'get-post-comments';
  protected override readonly about = ['comments'] as const;

  readonly title = computed(() => {
    const titles = this.answer()?.title;
    return titles?.[this.languageProvider.default_language() ?? ''] || titles?.['English'] || 'Comment List';
  });
  /** The way back to the post. */
  override readonly showBackButton = signal(true);

  protected entriesOf(answer: CommentsAnswer): CommentEntry[] {
    return toList(answer.comments);
  }

  protected withEntries(answer: CommentsAnswer, comments: CommentEntry[]): CommentsAnswer {
    return { ...answer, comments };
  }
}
