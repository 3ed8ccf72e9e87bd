/*
 * Shows one item of the catalogue, fetched by the page's id, with its texts in French or English.
 * All that is shown is computed from the answer and the current language, so either of them
 * changing is enough to renew it. Until there is an answer the same computations give empty texts
 * and lists, which is why each of them allows for missing fields.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { ApiService } from '@core/backend/api-service';
import { toList, toNumber } from '@core/data/json';
import { ContentPage } from '@core/pages/content-page';
import { priceOf, VeltoItem } from '@core/velto/catalogue';
import { isFrench } from '@core/velto/french';
import { PageFrame } from '@ui/page-frame';
import { RichText } from '@ui/rich-text';
import { headingBars, Skeleton, textBars } from '@ui/skeleton';
import { ViewerSlides } from '@ui/viewer-slides';

const english = {
  ui_text_informations_on_the_product: 'Informations on the product',
  ui_text_details: 'Details',
  ui_text_stocks: 'Stock',
  ui_text_on_order: 'On Order',
  ui_text_in_stock: 'In Stock',
};
/**
 * Typed after the English texts, so that a key missing here fails to compile.
 */
const french: typeof english = {
  ui_text_informations_on_the_product: 'Informations sur le produit',
  ui_text_details: 'Détails',
  ui_text_stocks: 'Stock',
  ui_text_on_order: 'Sur Commande',
  ui_text_in_stock: 'En Stock',
};

/** Something that the shops have: its pictures, what there is to say, and where it lies ready. */
@Component({
  selector: 'app-product-detail-velto',
  imports: [IonButton, IonCard, PageFrame, RichText, Skeleton, ViewerSlides],
  templateUrl: './product-detail-velto.page.html',
  styleUrl: './product-detail-velto.page.scss',
})
export default class ProductDetailVeltoPage extends ContentPage<VeltoItem> {
  private readonly services = inject(ApiService);

  protected override readonly keepsCopy = false;
  protected override readonly needsId = true;
  protected override readonly about = ['name_en', 'name_fr'] as const;
  override readonly showBackButton = signal(true).asReadonly();

  private readonly isFrench = computed(() => isFrench(this.languageProvider.default_language()));
  protected readonly texts = computed(() => (this.isFrench() ? french : english));
  readonly title = computed(() => this.inLanguage(this.answer()?.name_fr, this.answer()?.name_en));
  /** Without any, one place says so. */
  protected readonly images = computed(() => {
    const images = toList(this.answer()?.images);
    return images.length ? images : [''];
  });
  protected readonly origin = computed(() => {
    // Only the first category is named. Whatever is missing is filtered out before joining, so a
    // brand without a category stands alone, with no bar behind it.
    const category = toList(this.answer()?.categories)[0];
    const label = this.inLanguage(category?.label_fr, category?.label_en);
    return [this.answer()?.brand, label].filter(Boolean).join(' | ');
  });
  /**
   * A dash takes the place of a missing price, and the dollar sign stays: "- $".
   */
  protected readonly price = computed(() => `${priceOf(this.answer() ?? {}) ?? '-'} $`);
  protected readonly description = computed(() =>
    this.inLanguage(this.answer()?.desc_fr, this.answer()?.desc_en),
  );
  /**
   * A quantity that gives no number counts as 0, and so does one below it: -3 becomes 0, while 4
   * stays 4.
   */
  protected readonly stocks = computed(() =>
    toList(this.answer()?.stocks).map(({ name, qty }) => ({ name, qty: Math.max(toNumber(qty) ?? 0, 0) })),
  );

  /**
   * The names in this type are those in the first places of the pairs below; a new tab needs both.
   */
  protected readonly tab = signal<'details' | 'stocks'>('details');
  protected readonly tabs = computed(
    () =>
      [
        ['details', this.texts().ui_text_details],
        ['stocks', this.texts().ui_text_stocks],
      ] as const,
  );
  protected readonly headingBars = headingBars;
  protected readonly textBars = textBars;

  /** Only French gives way to the other language here. */
  private inLanguage(french: string | undefined, english: string | undefined): string {
    // An empty French text falls through to the English one as well as a missing one. In any other
    // language the French text isn't used, even if there is no English one, and the result is then
    // empty.
    return (this.isFrench() && french) || (english ?? '');
  }

  protected override request(): Promise<VeltoItem> {
    return this.services.get('get_item_velto', { item_id: this.id });
  }
}
