import { computed, Directive } from '@angular/core';
import { PageType } from '@core/backend/func-page-loader';
import { ContentPost, TermResponse } from '@core/data/records';
import { titleOfTerm } from '@core/data/terms';
import { PagedListPage } from './paged-list-page';

/** The posts of a term, page by page. */
@Directive()
export abstract class TermListPage extends PagedListPage<TermResponse, ContentPost> {
  protected override readonly pageType: PageType = 'list';
  protected override readonly needsId = true;
  protected override readonly about = ['term', 'term_posts'] as const;
  protected override readonly isForAll = true;

  readonly title = computed(() => titleOfTerm(this.answer(), this.languageProvider.default_language()));
  /** Whether the term may name one page for all its posts. */
  protected readonly hasTemplate: boolean = true;
  /** The page that the term names for all its posts, if any. */
  protected readonly postTemplate = computed(
    () => (this.hasTemplate && this.answer()?.term?.post_template_name) || '',
  );

  /** The address of a post: the term's page for its posts, or else the post's own. */
  linkTo(post: ContentPost): unknown[] {
    return ['/', this.postTemplate() || post.feature_type, post.id];
  }

  protected override menuPlace() {
    const term = this.answer()?.term;
    return term ? { id: term.id, featureType: term.feature_type } : this.addressed;
  }
}
