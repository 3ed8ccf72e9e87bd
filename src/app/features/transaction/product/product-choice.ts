import { computed, linkedSignal, Signal, signal } from '@angular/core';
import { SubscriptionChoice } from '@core/shop/cart-item';
import { toAmount, unitPrice } from '@core/shop/prices';
import { amount, positive, Product } from '@core/shop/product';
import { Stock } from '@core/shop/stock';
import {
  findVariant,
  firstSelection,
  isOffered,
  readVariants,
  Selection,
  Variants,
} from '@core/shop/variants';

/** What the chosen variant costs, and whether there is any. */
interface Offer {
  price?: number | string;
  old_price?: number | string;
  stock: Stock;
  discount?: number | string;
}

/** For a product without variants */
const nothing: Selection = {};

/**
 * What the user has chosen on a product's page: the variant, how many of it, perhaps a subscription. The
 * choice outlives a new answer, as long as that still offers it.
 */
export class ProductChoice {
  readonly subscription = signal<SubscriptionChoice | undefined>(undefined);

  readonly variants = computed(() => readVariants(this.product()?.metas));
  readonly selection = linkedSignal<Variants | undefined, Selection>({
    source: this.variants,
    computation: (variants, previous) => {
      if (!variants) return nothing;
      const isKept = previous && previous.value !== nothing && isOffered(variants, previous.value);
      return isKept ? previous.value : firstSelection(variants);
    },
  });
  /** Nothing when the selection stands for no product. */
  readonly variant = computed(() => {
    const variants = this.variants();
    return variants && findVariant(variants, this.selection());
  });

  /** Each selection is a product of its own, and counted from the start. */
  readonly quantity = linkedSignal<Selection, number>({
    source: this.selection,
    computation: (selection) => {
      if (this.isSingle()) return 1;
      return selection === nothing ? this.startQuantity : 0;
    },
  });
  /** Bought one at a time. */
  readonly isSingle = computed(() => this.product()?.quantity_visible === 'NO');

  readonly offer = computed<Offer>(() => {
    const product = this.product();
    if (!product) return { stock: undefined };
    const { price, isDigital } = product;
    if (!this.variants()) return { ...product, stock: isDigital ? 1 : product.stock };

    const variant = this.variant();
    if (!variant) return { price, stock: 0 };
    const discount = product.variantDiscounts.findLast(({ id }) => String(id) === String(variant.id));
    return {
      price: amount(variant.price),
      old_price: positive(variant.old_price),
      stock: isDigital ? 1 : variant.stock,
      discount: positive(discount?.discount_tag_nominal),
    };
  });
  readonly unitPrice = computed(() =>
    unitPrice(this.product()?.wholesale_prices ?? [], this.quantity(), this.offer().price),
  );
  readonly total = computed(() => this.quantity() * toAmount(this.unitPrice()));

  constructor(
    private readonly product: Signal<Product | undefined>,
    private readonly startQuantity: number,
  ) {}
}
