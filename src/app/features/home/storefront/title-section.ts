import { Component, computed, input } from '@angular/core';
import { toList } from '@core/data/json';
import { Bar, Skeleton } from '@ui/skeleton';
import { EmptyNote } from './empty-note';
import { postLink, termLink } from './links';
import { SectionTitle } from './section-title';
import { Section, StorefrontPage } from './storefront-page';
import { TitleRows } from './title-rows';

/** Posts whose titles say enough. Of web pages, it's the first few. */
@Component({
  selector: 'app-title-section',
  imports: [EmptyNote, SectionTitle, Skeleton, TitleRows],
  template: `
    @if (answer()) {
      <app-section-title [title]="section().title" [more]="more()" />
      <app-title-rows [rows]="rows()" />
      @if (block() === 'web-pages' && !rows().length) {
        <app-empty-note />
      }
    } @else {
      <app-skeleton [class.unseen]="block() === 'web-pages'" [bars]="bars" />
    }
  `,
  styles: `
    app-empty-note {
      min-height: 0;
      padding-block: 10vw;
    }

    .unseen {
      visibility: hidden;
    }
  `,
})
export class TitleSection {
  readonly page = input.required<StorefrontPage>();
  readonly section = input.required<Section>();
  readonly block = input.required<'titles' | 'web-pages'>();

  protected readonly bars: Bar[] = [
    ['60%', '28px'],
    'gap',
    ['100%', '32px'],
    'gap',
    ['100%', '32px'],
    'gap',
    ['100%', '32px'],
    'gap',
  ];
  protected readonly answer = computed(() => this.page().answerFor(this.section().id));
  private readonly posts = computed(() => toList(this.answer()?.term_posts));
  /** How many posts make a full section. */
  private readonly full = computed(() => (this.block() === 'web-pages' ? 4 : this.page().fullSection()));
  protected readonly more = computed(() =>
    this.posts().length >= this.full() ? termLink(this.section()) : undefined,
  );
  protected readonly rows = computed(() =>
    this.posts()
      .slice(0, this.block() === 'web-pages' ? this.full() : undefined)
      .map((post) => ({ title: post.title, link: postLink(post) })),
  );
}
