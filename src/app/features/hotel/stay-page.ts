import { computed, Directive, inject, signal } from '@angular/core';
import { wayOn } from '@core/actions/way-on';
import { DataOption } from '@core/client/data-option';
import { getPostMeta } from '@core/data/meta';
import { OneAtATime } from '@core/data/one-at-a-time';
import { PostResponse, TermResponse } from '@core/data/records';
import { HandOver, HotelSearch } from '@core/navigation/hand-over';
import { PostPage } from '@core/pages/post-page';
import { CartItem } from '@core/shop/cart-item';
import { noGoods } from '@core/shop/cart-line';
import { FuncShoppingCart } from '@core/shop/func-shopping-cart';
import { amount, picturesOf, readProduct } from '@core/shop/product';
import { ShopAlerts } from '@core/shop/shop-alerts';
import { StayPost } from '@core/shop/stay';
import { fromToday, isSameSearch } from './hotel-search';
import { stayKind } from './stay-kind';

/** An answer keeps the search that its prices are for. */
interface StayAnswer extends PostResponse {
  post: StayPost;
  search?: HotelSearch;
}

/** A stay to look at and to put into the cart, at the price for the search that the page was opened with. */
@Directive()
export abstract class StayPage extends PostPage {
  protected override readonly goesByBase = true;
  protected override readonly isOfToday = true;

  private readonly funcShoppingCart = inject(FuncShoppingCart);
  private readonly options = inject(DataOption);
  private readonly shopAlerts = inject(ShopAlerts);
  private readonly adding = new OneAtATime();

  private readonly asked = inject(HandOver)[inject(stayKind).handOver]();
  private readonly stay = computed(() => this.answer() as StayAnswer | undefined);
  override readonly post = computed(() => this.stay()?.post);

  readonly currency = this.options.currency;
  readonly product = computed(() => {
    const post = this.post();
    return post && readProduct(post, this.options, Date.now());
  });
  readonly room = computed(() => this.post()?.hotel_room_master ?? {});
  readonly images = computed(() => picturesOf(this.post()!, this.room().hotel_room_details ?? []));
  readonly total = computed(() => amount(this.room().detail_price?.total));
  /** In how many rooms: a saved copy may have been priced for other ones. */
  readonly rooms = computed(() => (this.stay()?.search ?? this.asked).room_qty);
  /** The day that the price is for */
  readonly date = computed(() => this.stay()?.search?.hotel_room_date);
  /** The search that the price is for, once that is the one that was asked for. */
  private readonly search = computed(() => {
    const { search } = this.stay() ?? {};
    return isSameSearch(fromToday(this.asked), search) ? search : undefined;
  });
  readonly canBook = computed(() => this.search() !== undefined && this.total() !== undefined);
  /** Told by the list that the stay belongs to */
  private readonly deliverable = signal('NO');

  detail(key: string): string {
    return getPostMeta(this.room().hotel_room_details, key) ?? '';
  }

  /** Always with a date: where the back-end is, it may be another day. */
  protected override params(): HotelSearch {
    return fromToday(this.asked);
  }

  protected override async request(search: HotelSearch): Promise<StayAnswer> {
    return { ...(await super.request(search)), search };
  }

  protected override take(answer: StayAnswer): void {
    super.take(answer);
    void this.askForTerm(answer.post);
  }

  private async askForTerm({ term_id }: StayPost): Promise<void> {
    if (!term_id) return;
    try {
      const { term_meta } = await this.funcPageLoader.load<TermResponse>(term_id, 'term');
      this.deliverable.update((before) => getPostMeta(term_meta, 'deliverable') ?? before);
    } catch {
      // The request has logged its failure.
    }
  }

  addToCart(): Promise<void> {
    return this.adding.run(async () => {
      try {
        await this.funcShoppingCart.addToCart(this.cartLine());
      } catch {
        return this.shopAlerts.tellFailure();
      }
      const next = await this.shopAlerts.askWhereNext();
      if (next) this.execFunction(wayOn(next));
    });
  }

  private cartLine(): CartItem {
    const { room_qty, ...search } = this.search()!;
    const { product_point } = this.product() ?? {};
    return {
      id: this.postId(),
      title: this.title(),
      image: this.images()[0] ?? '',
      ...noGoods,
      qty: room_qty,
      price: this.total(),
      is_hotel: 'YES',
      hotel_room_master_id: this.room().id,
      ...search,
      deliverable: this.deliverable(),
      ...(product_point && { product_point }),
    };
  }
}
