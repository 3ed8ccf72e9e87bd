/*
 * Shows a term's posts through the shared article list, which takes the whole page as its input,
 * and works out the page title from the term's meta. The title is computed, so it follows both the
 * answer and the default language.
 */
import { Component, computed } from '@angular/core';
import { parseJson, toText } from '@core/data/json';
import { getPostMeta } from '@core/data/meta';
import { LocalizedText } from '@core/data/records';
import { TermListPage } from '@core/pages/term-list-page';
import { ArticleList } from '@ui/articles/article-list';

/** What there is to book. */
@Component({
  selector: 'app-booking-list-1',
  imports: [ArticleList],
  template: `
    <app-article-list [page]="this" pictureLast />
  `,
  styles: `
    app-article-list {
      --picture-height: 40vh;
    }
  `,
})
export default class BookingList1Page extends TermListPage {
  protected override readonly hasTemplate = false;

  /** Here, a title that the client has emptied stays empty. */
  override readonly title = computed(() => {
    const { term, term_meta } = this.answer() ?? {};
    const titles = parseJson<LocalizedText>(getPostMeta(term_meta, 'lang_title'));
    // The `??` steps past null and undefined alone, so an empty text counts as found.
    return toText(titles?.[this.languageProvider.default_language() ?? '']) ?? term?.title ?? '';
  });
}
