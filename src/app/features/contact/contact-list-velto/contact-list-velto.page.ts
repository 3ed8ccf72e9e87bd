/*
 * Lists stores under the title of a term. The first load asks for the term and for the stores, and
 * joins the two into one answer; a later refresh asks for the stores alone and keeps the rest of
 * the answer.
 */
import { Component, inject, signal } from '@angular/core';
import { ContentParams } from '@core/backend/func-page-loader';
import { ContentPost, TermResponse } from '@core/data/records';
import { TermListPage } from '@core/pages/term-list-page';
import { VeltoStores } from '@core/velto/velto-stores';
import { TitleList } from '@ui/title-list';

/** The stores of the pet owners' edition, in the place of the term's own posts: that one gives the title alone. */
@Component({
  selector: 'app-contact-list-velto',
  imports: [TitleList],
  template: `
    <app-title-list [page]="this" />
  `,
})
export default class ContactListVeltoPage extends TermListPage {
  private readonly veltoStores = inject(VeltoStores);

  protected override readonly keepsCopy = false;
  protected override readonly asksOnEntry = true;
  protected override readonly hasTemplate = false;
  override readonly showBackButton = signal(true).asReadonly();

  protected override async request(params: ContentParams): Promise<TermResponse> {
    // The term comes first and the stores after it, so when the term fails, the stores aren't
    // asked for. Its own posts are dropped.
    const { term, term_meta } = await super.request(params);
    return { term, term_meta, term_posts: await this.getPosts() };
  }

  /** The title stays. */
  protected override async refresh(): Promise<void> {
    const shown = this.answer();
    // With no answer yet there is no title to keep, so a full load has to run.
    if (!shown) return this.load();
    // A failure becomes undefined, and the list on screen stays as it was. An empty list is still
    // taken, since an array is truthy.
    const term_posts = await this.getPosts().catch(() => undefined);
    if (term_posts) this.take({ ...shown, term_posts });
  }

  /**
   * Shapes the stores as posts for the title list. The id is the one by which the page of a single
   * store finds it again.
   */
  private async getPosts(): Promise<ContentPost[]> {
    const stores = await this.veltoStores.getStores();
    return stores.map(({ id_store: id, name: title }) => ({
      id,
      title,
      feature_type: 'contact-detail-velto',
    }));
  }
}
