/*
 * Lists the items of one category of the catalogue, page by page, with a search and a choice of
 * subcategories. The tree of categories comes from the page before by way of the hand-over, and is
 * fetched when it lacks this page's category. Entering the page or refreshing it goes on with the
 * list if there are entries, and starts it otherwise. Opening a subcategory leaves the tree for
 * the next page of this same kind.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { ApiService } from '@core/backend/api-service';
import { ContentParams } from '@core/backend/func-page-loader';
import { toList, toNumber } from '@core/data/json';
import { HandOver } from '@core/navigation/hand-over';
import { PagedAnswer, PagedListPage } from '@core/pages/paged-list-page';
import { findCategory, priceOf, VeltoCatalogue, VeltoItem } from '@core/velto/catalogue';
import { inEither, isFrench } from '@core/velto/french';
import { CategorySelect } from '@ui/category-select';
import { EmptyState } from '@ui/empty-state';
import { PageFrame } from '@ui/page-frame';
import { PageHeader } from '@ui/page-header';
import { PictureCard } from '@ui/picture-card';
import { SearchField } from '@ui/search-field';
import { Skeleton } from '@ui/skeleton';

interface ItemsAnswer extends PagedAnswer {
  items?: VeltoItem[];
}

const english = { ui_text_all: 'All', ui_text_category: 'Category', ui_text_search: 'Search' };
const french = { ui_text_all: 'Tout', ui_text_category: 'Catégorie', ui_text_search: 'Chercher' };

/** What the shops have in one category, two a line. Each visit to the page brings more of it. */
@Component({
  selector: 'app-product-list-velto',
  imports: [
    CategorySelect,
    EmptyState,
    IonSkeletonText,
    IonToolbar,
    PageFrame,
    PageHeader,
    PictureCard,
    SearchField,
    Skeleton,
  ],
  templateUrl: './product-list-velto.page.html',
  styleUrl: '../product-list-screen.scss',
})
export default class ProductListVeltoPage extends PagedListPage<ItemsAnswer, VeltoItem> {
  private readonly catalogue = inject(VeltoCatalogue);
  private readonly handOver = inject(HandOver);
  private readonly services = inject(ApiService);

  protected override readonly keepsCopy = false;
  protected override readonly asksOnEntry = true;
  protected override readonly about = ['next_page'] as const;
  override readonly showBackButton = signal(true).asReadonly();

  private readonly isFrench = computed(() => isFrench(this.languageProvider.default_language()));
  protected readonly texts = computed(() => (this.isFrench() ? french : english));

  /**
   * Taken over once, when the page is created. The page that opens this one must therefore have
   * filled the hand-over by then.
   */
  private readonly tree = signal(this.handOver.veltoCategories);
  private readonly category = computed(() => findCategory(this.tree(), this.id));
  readonly title = computed(() => this.labelOf(this.category()));
  protected readonly subcategories = computed(() =>
    toList(this.category()?.childs).map((child) => ({
      value: String(child.id_category),
      label: this.labelOf(child),
    })),
  );
  /** Still the last one that was opened from here, when the user comes back from it. */
  protected readonly subcategory = signal('all');

  protected readonly search_term = signal<string | undefined>('');
  /** What the list on screen was searched for, whatever has been typed since. */
  private searched = '';

  protected readonly items = computed(() =>
    this.details().map((item) => ({
      id: item.id_item,
      picture: toList(item.images)[0],
      brand: item.brand,
      name: inEither(this.isFrench(), item.name_fr, item.name_en),
      price: priceOf(item)?.concat(' $') ?? '-',
    })),
  );

  /**
   * Doesn't turn to the other language: a label missing in the current one is empty.
   */
  private labelOf(category = this.category()): string {
    return (this.isFrench() ? category?.label_fr : category?.label_en) ?? '';
  }

  /** Whoever comes back finds the next page added. */
  override ionViewWillEnter(): void {
    void this.goOn();
  }

  protected override async refresh(): Promise<void> {
    // The list is gone on with even if the categories can't be fetched.
    await this.growTree().catch(() => undefined);
    await this.goOn();
  }

  private goOn(): Promise<void> {
    // Entries already there mean that the next page is wanted; without any, the list is loaded
    // from its start.
    return this.details().length ? this.loadList() : this.load();
  }

  protected search(): void {
    // Must be set before loading, since params reads it for the request. The old answer is
    // dropped, so that the new search doesn't go on from it.
    this.searched = this.search_term() ?? '';
    this.answer.set(undefined);
    void this.load();
  }

  protected openCategory(id: string): void {
    this.subcategory.set(id);
    // The entry for all stands for this page itself, so there is nothing to open.
    if (id === 'all') return;
    this.answer.set(undefined);
    // Before the push, because the new page reads the hand-over as it is created. It gets the
    // whole tree, with whatever has been fetched since.
    this.handOver.veltoCategories = this.tree();
    this.execFunction({ action: 'push_page', data: { url: 'product-list-velto', id } });
  }

  /** What the server has now stands behind what the page began with. */
  private async growTree(): Promise<void> {
    const fresh = await this.catalogue.getCategories();
    // A missing answer adds nothing. A new array is made, so that the category, the title and the
    // subcategories are computed anew.
    this.tree.update((tree) => [...tree, ...(fresh ?? [])]);
  }

  protected override params(): ContentParams {
    return { search: this.searched };
  }

  protected override async request({ search, page = 1 }: ContentParams): Promise<ItemsAnswer> {
    // A link or a notice brings no categories.
    if (!this.category()) await this.growTree();
    // Asked again after fetching: an id that is unknown even now ends in an error, and no items
    // are requested for it.
    if (!this.category()) throw new Error('The catalogue has no such category');

    // Waits for the language from the provider itself, as the request needs one definite language
    // to send.
    const lang = isFrench(await this.languageProvider.getDefaultLanguage()) ? 'fr' : 'en';
    const asked = { category_id: this.id, search, page_num: page, lang };
    const answer = await this.services.get<ItemsAnswer | null>('get_items_velto', asked);
    const next_page = toNumber(answer?.next_page);
    // Behind the last page there is nothing, whatever the answer says.
    if (next_page === 0) return { next_page, items: [], has_next: false };
    // Each item gets its id_item as id too, and keeps its other fields.
    const items = toList(answer?.items).map((item) => ({ ...item, id: item.id_item }));
    return { next_page, items, has_next: Boolean(answer?.has_next) };
  }

  protected override entriesOf({ items }: ItemsAnswer): VeltoItem[] {
    return toList(items);
  }

  protected override withEntries(answer: ItemsAnswer, items: VeltoItem[]): ItemsAnswer {
    // Swaps the items in a copy, and leaves next_page and has_next as the given answer has them.
    return { ...answer, items };
  }
}
