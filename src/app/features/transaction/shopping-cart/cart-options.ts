import { computed, inject, Injectable } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { checkSchoolSKU } from '@core/shop/cart-checks';
import { CartLines } from './cart-lines';

/** The options that a school may have of its own, for carts with its products. */
type SchoolOption =
  'payment_type' | 'no_delivery_enabled' | 'default_transaction_fields' | 'custom_transaction_fields';

/** The client's options, as they hold for this cart. */
@Injectable()
export class CartOptions {
  private readonly lines = inject(CartLines);
  private readonly options = inject(DataOption);

  /** The first line tells: school products share no cart with others. */
  readonly isSchool = computed(
    () => this.options.isOn('school_enabled') && checkSchoolSKU(this.lines.cart()[0]?.sku),
  );

  getOption(key: SchoolOption): string | undefined {
    const own = this.isSchool() ? this.options.getOption(`school_${key}`) : undefined;
    return own || this.options.getOption(key);
  }
}
