import { Component, input } from '@angular/core';
import { ContentPost, Id } from '@core/data/records';
import { Opinions } from '@core/pages/post-page';
import { CommentSection } from '../comments/comment-section';
import { RichText } from '../rich-text';

/**
 * A post to read: its pictures, its heading, its text, and what its readers say. The page puts the
 * pictures inside. The heading is the title and the date, or the `header` that the page puts there too; its
 * `app-form` or `footer` stands below the text.
 */
@Component({
  selector: 'app-article',
  imports: [CommentSection, RichText],
  template: `
    <ng-content />
    <article class="ion-padding">
      <ng-content select="header">
        <header>
          @if (post()?.title) {
            <h1 class="zq-title">{{ post()?.title }}</h1>
          }
          @if (post()?.published_date) {
            <p class="zq-subtitle">{{ post()?.published_date }}</p>
          }
        </header>
      </ng-content>
      <app-rich-text [html]="post()?.content" />
      <ng-content select="app-form, footer" />
    </article>
    @if (opinions(); as opinions) {
      <app-comment [post_id]="id()" [opinions]="opinions" [summary]="post()?.summary" [image]="image()" />
    }
  `,
  styleUrl: './article.scss',
  host: { class: 'reading' },
})
export class Article {
  readonly id = input.required<Id>();
  readonly post = input.required<ContentPost | undefined>();
  /** Left out, the post is not for discussion. */
  readonly opinions = input<Opinions>();
  /** The pictures that are shared with the post. */
  readonly image = input<string[]>([]);
}
