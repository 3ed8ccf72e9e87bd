import { computed, inject, Injectable } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { parseList } from '@core/data/json';
import { CartOptions } from './cart-options';

/** How the order is paid. */
@Injectable()
export class CartPayment {
  private readonly cartOptions = inject(CartOptions);
  private readonly options = inject(DataOption);

  /** What the client offers first */
  readonly payment_type = computed(() => {
    const [switches] = this.options.getOption('order_payment_type')
      ? []
      : parseList<Record<string, string>>(this.cartOptions.getOption('payment_type'));
    const [offered] = Object.entries(switches ?? {}).find(([, isOn]) => isOn === 'YES') ?? [];
    const named = ['peristyle', 'paypal'].find((type) => this.options.isOn(`${type}_enabled`));
    return offered ?? named ?? 'manual';
  });
}
