/*
 * Loads the term and then the catalogue's categories, and shows these as tiles that push the
 * product list. The request joins both results into one answer; when the answer is taken, its
 * categories are first handed over for other pages, and the tiles are derived from the same
 * answer. Without categories the page shows the term's background instead.
 */
import { Component, computed, inject } from '@angular/core';
import { ContentParams } from '@core/backend/func-page-loader';
import { TermResponse } from '@core/data/records';
import { HandOver, VeltoCategory } from '@core/navigation/hand-over';
import { HomeTermPage } from '@core/pages/home-term-page';
import { VeltoCatalogue } from '@core/velto/catalogue';
import { inEither, isFrench } from '@core/velto/french';
import { CategoryTileEntry, CategoryTiles } from '@ui/category-tiles';
import { PageFrame } from '@ui/page-frame';
import { Waiting } from '@ui/waiting';
import { Wallpaper } from '../wallpaper';
import { veltoCategoryImage } from './category-pictures';

/**
 * Widens the term's answer, so that the categories travel with it from request to take.
 */
interface HomeAnswer extends TermResponse {
  categories?: VeltoCategory[];
}

/** What there is for pets: a wide picture for each kind of goods. The term gives the title alone. */
@Component({
  selector: 'app-home-velto',
  imports: [CategoryTiles, PageFrame, Waiting, Wallpaper],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ng-template #skeleton><app-waiting /></ng-template>
      <ng-template #content>
        @if (tiles().length) {
          <app-category-tiles [details]="tiles()" />
        } @else {
          <app-wallpaper [picture]="background()" />
        }
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    app-category-tiles {
      --tile-height: 50vw;
    }
  `,
})
export default class HomeVeltoPage extends HomeTermPage<HomeAnswer> {
  private readonly catalogue = inject(VeltoCatalogue);
  private readonly handOver = inject(HandOver);

  protected override readonly keepsCopy = false;
  protected override readonly about = ['categories'] as const;
  override readonly showBackButton = computed(() => !this.isHome);

  /**
   * No answer and an answer without categories both give an empty list, which the template meets
   * with the wallpaper. Category 4 gets fish.jpeg; category 12 has no picture, but keeps its title
   * and its way to the product list.
   */
  protected readonly tiles = computed(() => {
    const french = isFrench(this.languageProvider.default_language());
    return (this.answer()?.categories ?? []).map(
      ({ id_category: id, label_fr, label_en }): CategoryTileEntry => ({
        img: veltoCategoryImage(id),
        title: inEither(french, label_fr, label_en),
        execFunction: { action: 'push_page', data: { url: 'product-list-velto', id } },
      }),
    );
  });

  protected override async request(params: ContentParams): Promise<HomeAnswer> {
    const term = await super.request(params);
    // Asked only after the term has arrived, so a term that fails ends the request before the
    // catalogue is reached.
    const categories = await this.catalogue.getCategories();
    // Compares the ids as numbers, because as text "10" would come before "9". If the catalogue
    // gives undefined, categories stays undefined, and both tiles and take read that as an empty
    // list.
    return { ...term, categories: categories?.sort((a, b) => Number(a.id_category) - Number(b.id_category)) };
  }

  protected override take(answer: HomeAnswer): void {
    // Written before the inherited take runs, and with an empty list when there are none, so the
    // categories of an earlier answer don't linger.
    this.handOver.veltoCategories = answer.categories ?? [];
    super.take(answer);
  }
}
