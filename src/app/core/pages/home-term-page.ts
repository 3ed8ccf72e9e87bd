import { computed, Directive, inject, OnInit } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ContentParams } from '@core/backend/func-page-loader';
import { AppEvents } from '@core/client/app-events';
import { modifyIcon } from '@core/data/icons';
import { toList } from '@core/data/json';
import { TermResponse } from '@core/data/records';
import { idToOpen, localTitle, titleOfTerm } from '@core/data/terms';
import { ContentPage } from './content-page';

/** A term with its children as tiles, rows or shortcuts: the home pages of a client app. */
@Directive()
export abstract class HomeTermPage extends ContentPage<TermResponse> implements OnInit {
  private readonly events = inject(AppEvents);

  readonly title = computed(() => titleOfTerm(this.answer(), this.languageProvider.default_language()));
  readonly image = computed(() => this.answer()?.term?.featured_image_path);
  /** The same as a style, for pages that write on it. Nothing shows when it does not load. */
  readonly background = computed(() => this.image() && `url(${JSON.stringify(this.image())})`);
  /** The term's children, each with its title in the current language. */
  readonly children = computed(() => {
    const language = this.languageProvider.default_language() ?? '';
    return toList(this.answer()?.term_child).map((child) => ({
      ...child,
      title: localTitle(child.term_meta, child.title, language),
      icon_code: modifyIcon(child.icon_code),
    }));
  });
  /** The same, each with the id of the page it opens. */
  readonly details = computed(() => {
    const posts = this.answer()?.term_child_posts;
    return this.children().map((child) => ({ ...child, id: idToOpen(child, posts) }));
  });

  override ngOnInit(): void {
    super.ngOnInit();
    this.events
      .on('home:logout', 'language:changed', 'user_logged_in')
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe(() => this.reloadData());
  }

  /** Another user or another language: what is shown is no longer right. */
  private reloadData(): void {
    this.answer.set(undefined);
    void this.load();
  }

  protected override async params(): Promise<ContentParams> {
    return { user_id: (await this.userData.getUser())?.id };
  }
}
