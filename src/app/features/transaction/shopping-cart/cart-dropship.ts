import { computed, inject, Injectable } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { CartAddress } from './cart-address';
import { CartBuyer } from './cart-buyer';
import { OrderAddition } from './order-body';

/** Somebody on whose behalf the goods are sent. */
export interface Dropshipper {
  name: string;
  phone_code: string;
  phone_number: string;
}

/** The sender whom the parcel names in the client's place. */
@Injectable()
export class CartDropship {
  private readonly address = inject(CartAddress);
  private readonly buyer = inject(CartBuyer);
  private readonly options = inject(DataOption);

  /** Absent while the client itself is the sender. */
  readonly dropshipper = this.buyer.perPurchase<Dropshipper | undefined>(undefined);

  readonly addition = computed<OrderAddition>(() => {
    if (!this.options.isOn('dropship_enabled')) return {};
    const dropshipper = this.dropshipper();
    if (!dropshipper) return { meta: { is_dropshipper: 'NO' } };
    const { name, phone_code, phone_number } = dropshipper;
    const phone = { phone_code: phone_code || '-', phone_number: phone_number || '-' };
    return { meta: { is_dropshipper: 'YES', dropshipper_info: { name: name || '-', phone } } };
  });

  /** Each tick begins with the buyer's own name and number. */
  detectDropship(isDropship: boolean): void {
    const { name = '', phone_code = '', phone_number = '' } = this.address.userAddress() ?? {};
    this.dropshipper.set(isDropship ? { name, phone_code, phone_number } : undefined);
  }

  enter(part: Partial<Dropshipper>): void {
    this.dropshipper.update((dropshipper) => dropshipper && { ...dropshipper, ...part });
  }
}
