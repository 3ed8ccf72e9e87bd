import { computed, Directive, inject } from '@angular/core';
import { PageType } from '@core/backend/func-page-loader';
import { AppEvents } from '@core/client/app-events';
import { ContentPost, Id, TermResponse } from '@core/data/records';
import { titleOfTerm } from '@core/data/terms';
import { PagedListPage } from './paged-list-page';

/** The parts of a post's address */
export type PostLink = [root: '/', page: string | undefined, id: Id];

/** The posts of a term, page by page. */
@Directive()
export abstract class TermListPage extends PagedListPage<TermResponse, ContentPost> {
  private readonly events = inject(AppEvents);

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
  linkTo(post: ContentPost): PostLink {
    return ['/', this.postTemplate() || post.feature_type, post.id];
  }

  /** Most readers of a list open one of its posts, and one page mostly serves them all. */
  protected override take(answer: TermResponse): void {
    super.take(answer);
    const [first] = this.details();
    const [, url, id] = first ? this.linkTo(first) : [];
    if (url) this.events.publish('page_expected', { url, id });
  }

  protected override menuPlace() {
    const term = this.answer()?.term;
    return term ? { id: term.id, featureType: term.feature_type } : this.addressed;
  }
}
