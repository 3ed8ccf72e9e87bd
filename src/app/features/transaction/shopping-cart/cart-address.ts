import { computed, Injectable, signal } from '@angular/core';
import { Id } from '@core/data/records';
import { OrderAddition } from './order-body';

/** Where the goods go. */
@Injectable()
export class CartAddress {
  /** Whether there is an address that can be used. */
  readonly activeAddress = signal(false);
  /** Taxes may depend on it. */
  readonly selectedShipperStateId = signal<Id>('');

  readonly addition = computed<OrderAddition>(() => ({
    fields: { shipping_address_id: '', billing_address_id: '' },
  }));
}
