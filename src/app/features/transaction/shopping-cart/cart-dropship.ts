/*
 * Lets the buyer send the goods in another person's name. The tick and the small form are kept
 * here; detectDropship fills the form and then sets the tick, and the addition turns both into the
 * meta fields that CartOrder puts into the order's body.
 */
import { computed, inject, Injectable } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { DescribedForm } from '@core/forms/described-form';
import { Field } from '@core/forms/field';
import { formTexts } from '@core/forms/form-texts';
import { CartAddress } from './cart-address';
import { CartBuyer } from './cart-buyer';
import { OrderAddition } from './order-body';

/** Somebody else in whose name the goods are sent. */
@Injectable()
export class CartDropship {
  private readonly address = inject(CartAddress);
  private readonly buyer = inject(CartBuyer);
  private readonly options = inject(DataOption);
  private readonly texts = uiTexts({
    ...formTexts,
    ui_text_select_phone_code: ['Select Phone Code', 'ui_texts_address_list'],
    ui_text_dropshipper_name: ['Name', 'ui_texts_shopping_cart'],
    ui_text_dropshipper_phone_number: ['Phone Number', 'ui_texts_shopping_cart'],
  });

  readonly isDropship = this.buyer.perPurchase(false);
  /** What is missing here holds nothing up. */
  readonly form = new DescribedForm({
    fields: (): Field[] => [
      field('name', this.texts().ui_text_dropshipper_name, 'text'),
      field('phone', this.texts().ui_text_dropshipper_phone_number, 'phone_number'),
    ],
    screen: { texts: this.texts, hasClearButtons: true },
  });

  readonly addition = computed<OrderAddition>(() => {
    // With the option off the order says nothing of dropshipping; with it on, an unticked box is
    // sent as an explicit NO.
    if (!this.options.isOn('dropship_enabled')) return {};
    if (!this.isDropship()) return { meta: { is_dropshipper: 'NO' } };
    // Blank and absent answers both go out as a dash: a name of Ann without a number gives the
    // name Ann, and '-' for code and number.
    const entered = (key: string) => this.form.value(key) || '-';
    const phone = { phone_code: entered('phone_code'), phone_number: entered('phone') };
    return { meta: { is_dropshipper: 'YES', dropshipper_info: { name: entered('name'), phone } } };
  });

  /** Each tick begins with the buyer's own name and number. */
  detectDropship(isDropship: boolean): void {
    // Without an address the entries become blank. This also runs when the tick is taken away, so
    // whatever was typed is replaced either way.
    const { name = '', phone_code = '', phone_number = '' } = this.address.userAddress() ?? {};
    this.form.enter('name', name);
    this.form.enter('phone_code', phone_code);
    this.form.enter('phone', phone_number);
    this.isDropship.set(isDropship);
  }
}

function field(field_key: string, field_name: string, type: Field['type']): Field {
  return { field_key, field_name, type, required: 'yes' };
}
