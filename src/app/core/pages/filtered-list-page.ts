import { computed, Directive, linkedSignal, signal } from '@angular/core';
import type { InfiniteScrollCustomEvent } from '@ionic/angular';
import { ContentParams } from '@core/backend/func-page-loader';
import { toList, toText } from '@core/data/json';
import { Latest } from '@core/data/latest';
import { getPostMeta } from '@core/data/meta';
import { TermResponse } from '@core/data/records';
import { TermListPage } from './term-list-page';

/** What the user wants to see of a list. */
export type Wish = Pick<ContentParams, 'order_by' | 'category' | 'search'>;

export interface FilterRules {
  /** Whether the list can be searched, and narrowed to a category. */
  hasFilters: boolean;
  /** The category that is asked for at first; "all" stands for each. */
  category?: string;
  isHiddenWhileSearching: boolean;
}

/** The posts of a term, of which the header offers a choice. */
@Directive()
export abstract class FilteredListPage extends TermListPage {
  protected filterRules(): FilterRules {
    return { hasFilters: true, isHiddenWhileSearching: true };
  }

  private readonly categoryList = linkedSignal<string[] | undefined, string[] | undefined>({
    source: () => this.answer()?.category_list,
    // Not every answer names them.
    computation: (list, before) => (list ? toList(toList(list).map(toText)) : before?.value),
  });
  readonly categories = computed(() => (this.filterRules().hasFilters ? this.categoryList() : undefined));
  readonly showSearch = computed(() =>
    this.filterRules().hasFilters ? this.termMeta('show_product_search') : undefined,
  );
  /** What the controls show: the user's newest wish, or again the one before if no answer came to that. */
  readonly wish = linkedSignal<Wish>(() => this.firstWish());
  private answered?: Wish;
  /** What is on its way, whoever has asked for it: the return of the network may overtake a wish, and fulfil it. */
  private newest?: Promise<void>;
  private readonly decisions = new Latest();
  private readonly isSearching = signal(false);
  override readonly showSkeleton = computed(() => this.isWaiting() || this.isSearching());

  termMeta(key: string): string | undefined {
    return getPostMeta(this.answer()?.term_meta, key);
  }

  private firstWish(): Wish {
    return { order_by: 'featured', category: this.filterRules().category };
  }

  /** Each language has its own names for the categories. */
  protected override beginAnew(): void {
    this.answered = undefined;
    this.wish.set(this.firstWish());
    super.beginAnew();
  }

  /** The copy is that of the list as it opens. */
  protected override copyKey(): string | undefined {
    const first = this.firstWish();
    const { order_by, category, search } = this.wish();
    const isOpening = order_by === first.order_by && category === first.category && !search;
    return isOpening ? super.copyKey() : undefined;
  }

  protected override params(): ContentParams {
    return this.wish();
  }

  /** Another order or another category ends a search. */
  sort(order_by: string): void {
    void this.showFromTop({ ...this.wish(), order_by, search: undefined });
  }

  showCategory(category: string | undefined): void {
    void this.showFromTop({ ...this.wish(), category, search: undefined });
  }

  async searchFor(search: string | undefined): Promise<void> {
    this.isSearching.set(this.filterRules().isHiddenWhileSearching);
    await this.showFromTop({ ...this.wish(), search });
    this.isSearching.set(false);
  }

  /** Another list is read from its beginning. */
  private async showFromTop(wish: Wish): Promise<void> {
    if (await this.ask(wish)) await this.goToTop();
  }

  /** Coming back to a list that loads anew each time ends a search, and leads whoever has read on to the top. */
  override ionViewWillEnter(): void {
    if (!this.asksOnEntry) return;
    const load = () => (this.hasReadOn ? this.beginAgain() : this.load());
    void this.ask({ ...this.wish(), search: undefined }, load);
  }

  protected override refresh(): Promise<void> {
    return this.ask({ ...this.wish(), search: undefined }, () => super.refresh()).then(() => undefined);
  }

  /** Further pages belong to the list on screen: while that changes, they wait. */
  override async loadList(event?: InfiniteScrollCustomEvent): Promise<void> {
    if (this.answered !== this.wish()) await this.settled();
    await super.loadList(event);
  }

  /** A further page of a list that is about to change comes too late. */
  protected override keep(answer: TermResponse): void {
    if (this.answered === this.wish()) super.keep(answer);
  }

  /** Whether an answer has come to the wish. Without one, everything stays. */
  protected async ask(wish: Wish, load = () => this.load()): Promise<boolean> {
    this.wish.set(wish);
    void load();
    await this.settled();
    return this.answered === wish;
  }

  protected override load(): Promise<void> {
    return (this.newest = this.settle(super.load()));
  }

  protected override renew(show?: (answer: TermResponse) => void): Promise<void> {
    return (this.newest = this.settle(super.renew(show)));
  }

  /** Takes a wish back that has got no answer. */
  private async settle(loading: Promise<void>): Promise<void> {
    const isNewest = this.decisions.begin();
    await loading;
    if (this.answered === this.wish()) return;
    // A control goes back only from what it has been drawn with.
    await new Promise(requestAnimationFrame);
    if (isNewest()) this.wish.set(this.answered ?? this.firstWish());
  }

  private async settled(): Promise<void> {
    let known: Promise<void> | undefined;
    while (known !== this.newest) {
      known = this.newest;
      await known;
    }
  }

  protected override take(answer: TermResponse): void {
    this.answered = this.wish();
    super.take(answer);
  }

  /** The answer to another wish is another list. */
  protected override update(answer: TermResponse): void {
    if (this.answered === this.wish()) super.update(answer);
    else this.take(answer);
  }
}
