import { computed, Directive, inject, signal } from '@angular/core';
import { AnswerSource } from '@core/backend/saved-answers';
import { DataOption } from '@core/client/data-option';
import { toList } from '@core/data/json';
import { Latest } from '@core/data/latest';
import { getPostMeta } from '@core/data/meta';
import { ContentPost, ContentTerm, Id, TermResponse } from '@core/data/records';
import { HandOver } from '@core/navigation/hand-over';
import { HomeTermPage } from '@core/pages/home-term-page';
import { Absence } from '@core/pages/on-return';
import { CartItem } from '@core/shop/cart-item';
import { cartLine } from '@core/shop/cart-line';
import { Product, readProduct } from '@core/shop/product';
import { ProductSelection } from '@core/shop/product-selection';
import { Block, blocksOf } from './section-blocks';
import { StorefrontProfile } from './storefront-profile';

/** A child of the home term. */
export interface Section extends ContentTerm {
  /** What it shows, in order. */
  blocks: Block[];
  /** The post that it stands for, if it's one of those that do. */
  post?: ContentPost;
}

/** A client's shop window: sections of all kinds, each of which loads by itself. */
@Directive()
export abstract class StorefrontPage extends HomeTermPage {
  abstract readonly profile: StorefrontProfile;
  protected override readonly expires = true;

  private readonly handOver = inject(HandOver);
  readonly options = inject(DataOption);

  readonly sections = computed<Section[]>(() => {
    const posts = this.answer()?.term_child_posts;
    return this.children().map((child) => ({
      ...child,
      blocks: blocksOf(child, this.profile),
      post: posts?.[child.id],
    }));
  });
  /** What the sections' own requests have brought so far. */
  private readonly answers = signal<ReadonlyMap<Id, TermResponse>>(new Map());
  private readonly sectionLoads = new Latest();
  private sectionsLoading: Promise<unknown> = Promise.resolve();
  /** The sections that have got no answer, and where it should have come from. */
  private readonly failed = new Map<Id, AnswerSource<TermResponse>>();

  readonly hasSearch = computed(() => this.isMarked('show_search'));
  readonly hasLogin = computed(() => this.isMarked('show_login') && !this.userData.user());
  readonly currency = this.options.currency;
  readonly isShopping = computed(() => this.options.isOn('shopping_enabled'));
  /** With this many posts, a section offers to show more. */
  readonly fullSection = computed(
    () => (this.profile.hasPagingOption && Number(this.options.getOption('paginate_list_post'))) || 6,
  );

  /** What is for sale on the page, by section. */
  private readonly shelves = computed(() => {
    const now = Date.now();
    const shelves = this.sections().filter(({ blocks }) => blocks.includes('products'));
    return new Map(
      shelves.map(({ id }) => {
        const posts = toList(this.answerFor(id)?.term_posts);
        return [id, posts.map((post) => readProduct(post, this.options, now, post.post_meta))];
      }),
    );
  });
  /** Every product once, with the section that it is sold in: the first, if it stands in several. */
  private readonly goods = computed(() => {
    const goods = new Map<Id, { product: Product; section: Id }>();
    for (const [section, products] of this.shelves()) {
      for (const product of products) {
        if (!goods.has(product.id)) goods.set(product.id, { product, section });
      }
    }
    return goods;
  });
  readonly selection = new ProductSelection(
    computed(() => [...this.goods().values()].map(({ product }) => product)),
    { minds: 'nft', waitingText: 'Loading...' },
  );

  /** Absent while the section waits for it. */
  answerFor(section: Id): TermResponse | undefined {
    return this.answers().get(section);
  }

  productsOf(section: Id): Product[] {
    return this.shelves().get(section) ?? [];
  }

  private isMarked(key: string): boolean {
    return getPostMeta(this.answer()?.term_meta, key) === 'YES';
  }

  protected override beginAnew(): void {
    this.sectionLoads.begin();
    this.answers.set(new Map());
    this.selection.clear();
    super.beginAnew();
  }

  /** What the sections show stays until its successor is there. */
  protected override take(answer: TermResponse): void {
    super.take(answer);
    void this.loadSections();
  }

  /** Where the page itself doesn't load anew, its sections do. */
  protected override async followNetwork(isOnline: boolean): Promise<void> {
    const answer = this.answer();
    await super.followNetwork(isOnline);
    if (isOnline && answer && this.answer() === answer) await this.loadSections();
  }

  private async loadSections(): Promise<void> {
    const source = await this.source(this.sectionLoads.begin());
    const params = await this.params();
    // Some show nothing, and a single post has come along.
    const loaded = this.sections().filter(({ blocks }) => blocks.some((block) => block !== 'single-post'));
    const loads = loaded.map(({ id }) =>
      this.loadSection(id, {
        ...source,
        request: () => this.funcPageLoader.load(id, 'term', params),
        about: ['term', 'term_posts', 'term_child'],
        copyKey: source.copyKey && `${this.addressed.featureType}-term_${id}`,
      }),
    );
    this.sectionsLoading = Promise.all(loads);
  }

  private async loadSection(id: Id, source: AnswerSource<TermResponse>): Promise<void> {
    let isAnswered = false;
    for await (const answer of this.savedAnswers.follow(source)) {
      isAnswered = true;
      if (source.isWanted?.()) this.answers.update((all) => new Map(all).set(id, answer));
    }
    if (!isAnswered && source.isWanted?.()) this.failed.set(id, source);
  }

  override ionViewWillEnter(): void {
    super.ionViewWillEnter();
    this.loadFailedSections();
  }

  protected override async followReturn(absence: Absence): Promise<void> {
    await super.followReturn(absence);
    await this.sectionsLoading;
    this.loadFailedSections();
  }

  /** Asks again for the sections that have failed. */
  private loadFailedSections(): void {
    const failed = [...this.failed];
    this.failed.clear();
    for (const [id, source] of failed) {
      if (source.isWanted?.()) void this.loadSection(id, source);
    }
  }

  searchContent(text: string): void {
    this.handOver.global_search_query.set(text);
    this.execFunction({ action: 'open_page', data: { url: 'search' } });
  }

  async addToCart(): Promise<void> {
    const next = await this.selection.addToCart((product) => this.cartLine(product));
    if (next !== 'checkout') return;
    void this.load();
    this.execFunction({ action: 'push_page', data: { url: 'shopping-cart' } });
  }

  /** Each product is sold on the terms of its own section. */
  private cartLine(product: Product): CartItem {
    const section = this.goods().get(product.id)?.section ?? '';
    const term = (key: string) => getPostMeta(this.answerFor(section)?.term_meta, key) ?? '';
    return cartLine(product, this.selection.quantityOf(product), this.selection.priceOf(product), {
      origin_country: term('origin_country'),
      product_currency: term('product_currency'),
      quantityVisible: term('quantity_visible'),
      deliverable: term('deliverable'),
    });
  }
}
