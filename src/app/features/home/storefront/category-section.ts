/*
 * Turns the answer for one term into a titled block of its categories. The children become entries
 * for the grid, which are then cut into pages, and the number of pages decides the drawing: one
 * gives a bare grid, several give slides. The cutting also tells whether the link to the term is
 * needed, and whether it stands beside the title or below the pictures.
 */
import { Component, computed, inject, input } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { LanguageProvider } from '@core/client/language-provider';
import { toList } from '@core/data/json';
import { ContentTerm, TermResponse } from '@core/data/records';
import { localTitle, titleOfTerm } from '@core/data/terms';
import { Slides } from '@ui/slides';
import { Category, CategoryGrid } from './category-grid';
import { CategoryLook, categoryPages } from './category-pages';
import { EmptyNote } from './empty-note';
import { categoryLink, isLabel, termLink } from './links';
import { MoreLink } from './more-link';
import { SectionTitle } from './section-title';

/** The categories of a term. */
@Component({
  selector: 'app-category-section',
  imports: [CategoryGrid, EmptyNote, MoreLink, SectionTitle, Slides],
  template: `
    @let pages = shown().pages;
    <app-section-title [title]="title()" [more]="shown().more === 'beside-title' ? link() : undefined" />
    @if (!categories().length) {
      <app-empty-note />
    } @else if (pages.length === 1) {
      <app-category-grid [categories]="pages[0]" [look]="look()" />
    } @else if (pages.length) {
      <app-slides>
        @for (page of pages; track $index) {
          <app-category-grid class="swiper-slide" [categories]="page" [look]="look()" />
        }
      </app-slides>
    }
    @if (shown().more === 'below') {
      <app-more-link [link]="link()" />
    }
  `,
  styles: `
    app-more-link {
      display: block;
      padding: 0 16px;
      text-align: end;
    }

    /* The dots stand below the pictures, and not on them. */
    .swiper-slide {
      padding-bottom: 28px;
    }

    app-slides ::ng-deep .swiper-pagination-bullet {
      --swiper-pagination-color: var(--zq-primary);
      --swiper-pagination-bullet-inactive-color: var(--zq-subtitle);

      box-shadow: none;
    }
  `,
})
export class CategorySection {
  readonly section = input.required<ContentTerm>();
  readonly answer = input.required<TermResponse>();
  readonly look = input.required<CategoryLook>();

  private readonly languageProvider = inject(LanguageProvider);
  private readonly options = inject(DataOption);
  /**
   * Falls back to an empty string, so the title helpers get a string even while there is no
   * default language.
   */
  private readonly language = computed(() => this.languageProvider.default_language() ?? '');

  protected readonly title = computed(() => titleOfTerm(this.answer(), this.language()));
  protected readonly link = computed(() => termLink(this.section()));
  /**
   * Maps all children and not just those on show, because the cutting needs the full count to know
   * whether some were left out. The link is worked out from the child together with its section
   * and the answer's child posts.
   */
  protected readonly categories = computed<Category[]>(() =>
    toList(this.answer().term_child).map((child) => ({
      title: localTitle(child.term_meta, child.title, this.language()),
      picture: child.featured_image_path,
      isLabel: isLabel(child),
      link: categoryLink(child, this.section(), this.answer().term_child_posts),
    })),
  );
  /**
   * For 'pages', 25 categories are cut to 23, in pages of 8, 8 and 7, with the link beside the
   * title. For 'tiles' without the option, 7 categories give one page of 6 and the link below. An
   * option other than YES or NO gives no pages, so the title stands alone. No categories at all
   * still give one empty page of tiles, which is why the template tests the categories before it
   * counts pages.
   */
  protected readonly shown = computed(() =>
    categoryPages(this.categories(), this.look(), this.options.getOption('home_dynamic_category_no_limit')),
  );
}
