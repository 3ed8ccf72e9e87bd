import { Directive } from '@angular/core';
import { PageType } from '@core/backend/func-page-loader';
import { CommentEntry, LocalizedText } from '@core/data/records';
import { PagedAnswer, PagedListPage } from './paged-list-page';

interface CommentsAnswer extends PagedAnswer {
  title?: LocalizedText;
  comments?: CommentEntry[];
}

/** What readers have said about a post. */
@Directive()
export abstract class CommentsPage extends PagedListPage<CommentsAnswer, CommentEntry> {
  protected override readonly pageType: PageType = 'get-post-comments';
  protected override readonly about = ['comments'] as const;
  protected override readonly isForAll = true;

  /** The back-end's title in this language. */
  protected titleIn(language = ''): string | undefined {
    return this.answer()?.title?.[language];
  }
}
