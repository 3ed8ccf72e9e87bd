import { computed, inject, Injectable } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { DataVendorMeta } from '@core/client/data-vendor-meta';
import { parseList } from '@core/data/json';
import { CartChecks } from '@core/shop/cart-checks';
import { CartLines } from './cart-lines';
import { Inquiry } from './inquiry';

/** Who sells what is in the cart, and which settings of the client's the seller has replaced. */
@Injectable()
export class CartVendor {
  private readonly cartChecks = inject(CartChecks);
  private readonly lines = inject(CartLines);
  private readonly options = inject(DataOption);
  private readonly vendorMeta = inject(DataVendorMeta);

  readonly inquiry = new Inquiry({
    question: () => {
      const cart = this.lines.cart();
      return this.options.isOn('vendor_enabled') && cart.length ? cart.map(({ id }) => id) : undefined;
    },
    within: this.lines.purchase,
    ask: () => this.cartChecks.getProductsVendorId([...this.lines.cart()]),
    refused: { vendor_id: 0 },
  });
  /** 0 where the client sells itself. */
  readonly vendor_id = computed(() => this.inquiry.last()?.vendor_id ?? 0);

  /** The vendor's own gateways, if there are any. They take the place of all other ways to pay. */
  readonly gateways = computed(() => {
    const own = (key: string) => this.vendorMeta.getMeta(this.vendor_id(), key);
    if (own('payment_gateway_enabled') !== 'YES') return undefined;
    const gateways = parseList<{ code: string; use_payment_gateway: string }>(own('payment_gateway'));
    const codes = gateways.filter((one) => one.use_payment_gateway === 'yes').map(({ code }) => code);
    return codes.length ? codes : undefined;
  });

  /** What a courier has to know: the vendor's word, else the client's. */
  getCourierOption(key: string): string | undefined {
    return this.vendorMeta.getMeta(this.vendor_id(), key) || this.options.getOption(key) || undefined;
  }
}
