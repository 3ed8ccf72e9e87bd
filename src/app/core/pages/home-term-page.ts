import { computed, Directive, signal } from '@angular/core';
import { ContentParams } from '@core/backend/func-page-loader';
import { modifyIcon } from '@core/data/icons';
import { toList } from '@core/data/json';
import { TermResponse } from '@core/data/records';
import { idToOpen, localTitle, titleOfTerm } from '@core/data/terms';
import { ContentPage } from './content-page';

/** A term with its children as tiles, rows or shortcuts: the home pages of a client app. */
@Directive()
export abstract class HomeTermPage<Answer extends TermResponse = TermResponse> extends ContentPage<Answer> {
  protected override readonly about: readonly (keyof Answer)[] = ['term', 'term_child'];
  protected override readonly isForAll = true;

  readonly title = computed(() => titleOfTerm(this.answer(), this.languageProvider.default_language()));
  readonly image = computed(() => this.answer()?.term?.featured_image_path);
  /**
   * The term's picture as a style, for pages that write on it. Nothing shows when it does not load. A browser asks
   * again only for another style, so each return of the network leaves a mark behind the address.
   */
  readonly background = computed(() => {
    const mark = this.returns() ? `#${this.returns()}` : '';
    return this.image() && `url(${JSON.stringify(this.image() + mark)})`;
  });
  private readonly returns = signal(0);
  /** The term's children, each with its title in the current language. */
  readonly children = computed(() => {
    const language = this.languageProvider.default_language() ?? '';
    return toList(this.answer()?.term_child).map((child) => ({
      ...child,
      title: localTitle(child.term_meta, child.title, language),
      icon_code: modifyIcon(child.icon_code),
    }));
  });
  /** The term's children, each with the id of the page it opens. */
  readonly details = computed(() => {
    const posts = this.answer()?.term_child_posts;
    return this.children().map((child) => ({ ...child, id: idToOpen(child, posts) }));
  });

  protected override async followNetwork(isOnline: boolean): Promise<void> {
    if (isOnline) this.returns.update((count) => count + 1);
    await super.followNetwork(isOnline);
  }

  protected override async params(): Promise<ContentParams> {
    return { user_id: (await this.userData.getUser())?.id };
  }
}
