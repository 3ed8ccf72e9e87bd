import { computed, inject, Injectable } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { Choice } from '@core/forms/field';
import { asShown } from '@core/shop/prices';
import { amount } from '@core/shop/product';
import { CartBuyer } from './cart-buyer';

/** What the buyer gives on top: one of the client's amounts, or one of their own. */
@Injectable()
export class CartTip {
  private readonly buyer = inject(CartBuyer);
  private readonly options = inject(DataOption);
  private readonly texts = uiTexts({ ui_text_custom_amount: ['Custom Amount', 'ui_texts_shopping_cart'] });

  readonly tipList = computed<Choice[]>(() => [
    { value: 'Other', label: this.texts().ui_text_custom_amount },
    ...this.options
      .getList<{ value: number | string }>('tip_value')
      .filter(({ value }) => Number(amount(value)) >= 0)
      .map(({ value }) => ({ value: String(value), label: String(value) })),
  ]);
  /** Absent until one is chosen */
  readonly selectedTip = this.buyer.perPurchase<number | undefined>(undefined);
  /** The entry of the list; "Other" lets the buyer type an amount. */
  readonly choice = this.buyer.perPurchase<string | undefined>(undefined);
  readonly iselectedTipOther = computed(() => this.choice() === 'Other');

  updateTipList(value: string): void {
    this.choice.set(value);
    this.updateTipOther(value === 'Other' ? 0 : value);
  }

  /** An emptied field is no tip; what is no amount changes nothing. */
  updateTipOther(typed: number | string | null | undefined): void {
    const tip = Number(amount(typed || 0));
    if (tip >= 0) this.selectedTip.set(asShown(tip));
  }
}
