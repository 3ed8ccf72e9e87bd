import { computed, inject, Injectable, linkedSignal, untracked } from '@angular/core';
import { parseList } from '@core/data/json';
import { AlertText } from '@core/overlays/alerts';
import { CartBuyer } from './cart-buyer';
import { CartOptions } from './cart-options';

type Names = Partial<Record<'username' | 'email', { field_name?: string }>>;

/** Who the order is for. What was typed stays for as long as the buyer is the same. */
@Injectable()
export class CartForm {
  private readonly buyer = inject(CartBuyer);
  private readonly options = inject(CartOptions);

  readonly names = computed(() => {
    const [names] = parseList<Names>(this.options.getOption('default_transaction_fields'));
    return { username: names?.username?.field_name ?? 'Name', email: names?.email?.field_name ?? 'Email' };
  });
  readonly username = this.startingWith('username');
  readonly email = this.startingWith('email');
  readonly isComplete = computed(() => Boolean(this.username().trim() && this.email().trim()));

  toSend(): Record<string, unknown> {
    return { username: this.username(), email: this.email() };
  }

  missingRule(): AlertText | undefined {
    return undefined;
  }

  /** After an order; the name and the address stay. */
  refreshFields(): void {}

  private startingWith(key: 'username' | 'email') {
    return linkedSignal({
      source: () => this.buyer.id(),
      computation: () => untracked(() => (this.buyer.isGuest() ? '' : (this.buyer.user()?.[key] ?? ''))),
    });
  }
}
