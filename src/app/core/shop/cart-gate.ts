import { inject, Injectable } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { Id } from '@core/data/records';
import { Alerts } from '@core/overlays/alerts';
import { CartChecks, checkSchoolSKU } from './cart-checks';
import { CartItem } from './cart-item';
import { kindOf } from './line-kinds';
import { ProductProvider } from './product-provider';

/** What the gate has to know of a product. */
export interface Goods {
  id: Id;
  sku?: string;
  nft_enabled?: string;
}

export interface GateRules {
  /** Products with and without the NFT flag don't share a cart. */
  minds?: 'nft';
  /** The back-end may be unable to compare; then the products count as alike. */
  isLenient?: boolean;
  /** What the user reads during a comparison, where the client has no words of its own. */
  waitingText?: string;
}

/**
 * Tells whether goods may share a cart, which depends on what the client sells. It asks the user nothing:
 * what to do about a difference is for the pages. A comparison that gets no answer rejects.
 */
@Injectable({ providedIn: 'root' })
export class CartGate {
  private readonly alerts = inject(Alerts);
  private readonly cartChecks = inject(CartChecks);
  private readonly dataOption = inject(DataOption);
  private readonly productProvider = inject(ProductProvider);
  private readonly texts = uiTexts({ alert_loading: ['', 'ui_texts_general'] });
  /** Who sells a product doesn't change: what the back-end has once told of two of them isn't asked again. */
  private readonly known = new Map<string, boolean>();

  /** Whether the cart holds goods of another kind: a booking, say. */
  async isOtherKind(goods: Goods, { minds }: GateRules = {}): Promise<boolean> {
    const lines = await this.productProvider.getGoods();
    return lines.some((line) => isSpecial(line) || (minds === 'nft' && nftFlag(line) !== nftFlag(goods)));
  }

  /** Whether the cart holds goods that the client's sellers don't send together with these. */
  async isOtherSeller(goods: Goods, rules: GateRules = {}): Promise<boolean> {
    const lines = await this.productProvider.getGoods();
    if (this.dataOption.isOn('school_enabled')) {
      return lines.some(({ sku }) => sku && checkSchoolSKU(sku) !== checkSchoolSKU(goods.sku));
    }
    return lines.length > 0 && this.areApart(lines[0].id, goods.id, rules);
  }

  /** The same between two products that are about to go into the cart together. */
  async areOfOtherSellers(one: Goods, other: Goods, rules: GateRules = {}): Promise<boolean> {
    if (this.dataOption.isOn('school_enabled')) {
      return Boolean(one.sku && other.sku) && checkSchoolSKU(one.sku) !== checkSchoolSKU(other.sku);
    }
    return this.areApart(one.id, other.id, rules);
  }

  private async areApart(
    one: Id,
    other: Id,
    { isLenient, waitingText = 'Please Wait...' }: GateRules,
  ): Promise<boolean> {
    const on = (option: string) => this.dataOption.isOn(option);
    let comparison: 'isProductHaveDifferentCompany' | 'isProductShipmentOriginDiff';
    if (on('multi_vendor_enabled') || on('multi_merchant_enabled')) {
      comparison = 'isProductHaveDifferentCompany';
    } else if (on('vendor_enabled')) {
      comparison = 'isProductShipmentOriginDiff';
    } else {
      return false;
    }
    const key = `${comparison} ${one} ${other}`;
    const known = this.known.get(key);
    if (known !== undefined) return known;
    const { result, is_different } = await this.alerts.busy(this.texts().alert_loading || waitingText, () =>
      this.cartChecks[comparison](one, other),
    );
    if (result !== 'error') this.known.set(key, is_different === true);
    else if (!isLenient) throw new Error('The back-end could not compare the products');
    return is_different === true;
  }
}

/** Whether the line is no product. */
function isSpecial(line: CartItem): boolean {
  return kindOf(line, ['booking', 'reservation', 'crowdfunding']) !== undefined;
}

function nftFlag({ nft_enabled }: Goods | CartItem): string {
  return nft_enabled || 'NO';
}
