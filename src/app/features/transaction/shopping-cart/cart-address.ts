import { computed, inject, Injectable, linkedSignal } from '@angular/core';
import { levelsIn } from '@core/account/region-levels';
import { ApiService } from '@core/backend/api-service';
import { AddressOrigin } from '@core/client/address-origin';
import { DataOption } from '@core/client/data-option';
import { atCheckout, billingSide, countryOf, withTexts } from '@core/data/address';
import { Address, Id } from '@core/data/records';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Modals } from '@core/overlays/modals';
import { ChosenAddress } from '@core/user/chosen-address';
import { harmless } from '@device/harmless';
import { CartBuyer } from './cart-buyer';
import { Destination, destinationOf } from './destination';
import { guestSides } from './guest-address';
import { Inquiry } from './inquiry';
import { OrderAddition } from './order-body';

/** Where the goods go, for clients with an address book. A guest's address is known to this page alone. */
@Injectable()
export class CartAddress {
  private readonly buyer = inject(CartBuyer);
  private readonly chosenAddress = inject(ChosenAddress);
  private readonly modals = inject(Modals);
  private readonly options = inject(DataOption);
  private readonly origin = inject(AddressOrigin);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly services = inject(ApiService);

  readonly isInUse = computed(() => this.options.isOn('address_list_enabled'));
  private readonly ofGuest = linkedSignal<Id | undefined, Address | undefined>({
    source: this.buyer.id,
    computation: () => undefined,
  });
  /** Absent while there is none that can be used. */
  readonly userAddress = computed(() => {
    if (!this.isInUse()) return undefined;
    return this.buyer.isGuest() ? this.ofGuest() : this.chosenAddress.address();
  });
  readonly activeAddress = computed(() => this.userAddress() !== undefined);
  /** Whether it lies in another country, of which the address form asks nothing more. */
  readonly isAbroad = computed(() => {
    const country = countryOf(this.userAddress(), this.origin.app_origin());
    return !!country?.id && levelsIn(this.origin.scheme(), country).length === 1;
  });
  readonly guestAddress = computed(() => (this.buyer.isGuest() ? this.userAddress() : undefined));

  readonly destination = computed<Destination>(() => {
    const address = this.userAddress();
    return address ? destinationOf(address, this.origin.hasAreas()) : {};
  });
  /** Taxes may depend on it. */
  readonly selectedShipperStateId = computed<Id>(() => this.destination().state ?? '');

  /** Whoever has never chosen an address gets the one that the address book calls the usual one. */
  readonly inquiry = new Inquiry({
    question: () => {
      const user = this.buyer.user();
      const isAsked = this.isInUse() && user && !this.buyer.isGuest() && !user.selected_address;
      return isAsked ? { user_id: user.id } : undefined;
    },
    // What was on its way when the address book was changed here may name an entry that is gone.
    within: this.chosenAddress.edition,
    ask: (user) => this.services.getWithToken<{ address?: Address | null }>('get_default_address_list', user),
    take: (answer) => {
      if (!answer?.address) return;
      const address = withTexts(answer.address, this.origin.app_origin(), atCheckout);
      void harmless('Keeping the address', () => this.chosenAddress.choose(address));
    },
  });

  readonly addition = computed<OrderAddition>(() => {
    const address = this.userAddress();
    const guest = this.guestAddress();
    return {
      fields: {
        shipping_address_id: address?.id ?? '',
        billing_address_id: (address && billingSide(address)?.id) ?? '',
        ...(guest && guestSides(guest, this.origin.app_origin(), this.origin.scheme())),
      },
    };
  });

  /** The address book remembers what is chosen there; a guest fills in a form. */
  async pick(): Promise<void> {
    if (!this.buyer.isGuest()) return void this.pageNavProvider.pushPage({ url: 'address-list' });
    this.buyer.goOn();
    const present = this.ofGuest();
    const address = present
      ? await this.modals.open<Address>('change-address', { detailProps: present })
      : await this.modals.open<Address>('input-address');
    // A form that was opened for somebody with an address book says something else.
    if (address?.id === null) this.ofGuest.set(address);
  }
}
