/*
 * Shows a client's vision and mission, each as a title with rich text, and an empty state when
 * neither has anything to show. PostPage supplies the post; this class picks the metas of the
 * language version or the general ones and derives both statements from them.
 */
import { Component, computed } from '@angular/core';
import { getPostMeta } from '@core/data/meta';
import { localTitle } from '@core/data/terms';
import { PostPage } from '@core/pages/post-page';
import { EmptyState } from '@ui/empty-state';
import { PageFrame } from '@ui/page-frame';
import { RichText } from '@ui/rich-text';
import { Bar, Skeleton } from '@ui/skeleton';

/**
 * The placeholder for one statement: a wide title bar, then three lines of text with a shorter
 * last one.
 */
const statementBars: Bar[] = [
  ['60%', '28px'],
  'gap',
  ['100%', '15px'],
  ['100%', '15px'],
  ['75%', '15px'],
  'gap',
];

/** What the client wants to become, and what it does for that. */
@Component({
  selector: 'app-vission-mission',
  imports: [EmptyState, PageFrame, RichText, Skeleton],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton class="reading" [bars]="bars" /></ng-template>
      <ng-template #content>
        @if (hasStatements()) {
          <article class="reading ion-padding">
            @for (statement of statements(); track $index) {
              <h1 class="zq-title">{{ statement.title }}</h1>
              <app-rich-text [html]="statement.text" />
            }
          </article>
        } @else {
          <app-empty-state />
        }
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    app-rich-text {
      margin-bottom: 32px;
      font-size: 1.0625rem;
    }
  `,
})
export default class VisionMissionPage extends PostPage {
  /**
   * Repeated once because the page shows two statements.
   */
  protected readonly bars = [...statementBars, ...statementBars];

  /** A language version brings the title and the statements in its own metas. */
  override readonly title = computed(() => {
    const post = this.post();
    // Reading the language inside the computed makes the title follow a change of language as well
    // as of post.
    const language = this.languageProvider.default_language() ?? '';
    return localTitle(post?.post_language_meta, post?.title ?? '', language);
  });
  protected readonly statements = computed(() => {
    const post = this.post();
    // It is one list or the other, never a mix: as soon as the language metas hold a single entry,
    // both statements are read from them and post_meta is not consulted.
    const metas = post?.post_language_meta?.length ? post.post_language_meta : post?.post_meta;
    // The array sets the order on the page. For 'vision' the title comes from vision_title and the
    // text from vision.
    return ['vision', 'mission'].map((key) => ({
      title: getPostMeta(metas, `${key}_title`),
      text: getPostMeta(metas, key),
    }));
  });
  /**
   * The list above has two entries even when the post is missing, so its length says nothing; one
   * title or text with content is enough.
   */
  protected readonly hasStatements = computed(() =>
    this.statements().some(({ title, text }) => title || text),
  );

  /**
   * The id keeps the keys of different posts apart: id 12 gives vision-mission_12.
   */
  protected override copyKey(): string {
    return `vision-mission_${this.id}`;
  }
}
