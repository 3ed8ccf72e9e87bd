import { computed, inject, Injectable, linkedSignal } from '@angular/core';
import { Modals } from '@core/overlays/modals';
import { PickupBranch } from '@core/shop/pickup-branch';
import { CartBuyer } from './cart-buyer';
import { CartLines } from './cart-lines';
import { CartRates } from './cart-rates';
import { CartVendor } from './cart-vendor';
import { DeliveryChoice } from './delivery-choice';
import { OrderAddition } from './order-body';

/** How the goods reach the buyer, and what that costs: by a courier's rate, at a branch, or not at all. */
@Injectable()
export class CartDelivery {
  private readonly buyer = inject(CartBuyer);
  private readonly lines = inject(CartLines);
  private readonly modals = inject(Modals);
  private readonly rates = inject(CartRates);
  private readonly service = inject(DeliveryChoice);
  private readonly vendor = inject(CartVendor);

  private readonly isPickup = computed(() => this.service.delivery_service() === 'pickup');
  /** Each vendor has branches of its own. */
  readonly branch = linkedSignal<string, PickupBranch | undefined>({
    source: () => `${this.buyer.purchase()} ${this.vendor.vendor_id()} ${this.isPickup()}`,
    computation: () => undefined,
  });

  /** Whether nothing is left to choose. */
  readonly isChosen = computed(() => {
    if (this.service.delivery_service() === 'no_service' || this.service.isWithoutService()) return true;
    return this.isPickup() ? this.branch() !== undefined : this.rates.rate() !== undefined;
  });
  readonly deliveryPrice = computed(() => this.rates.rate()?.price ?? 0);

  readonly addition = computed<OrderAddition>(() => {
    const rate = this.rates.rate();
    const { fields, meta } = this.rates.addition();
    const branch = this.branch();
    return {
      fields: {
        delivery_service: this.service.delivery_service(),
        delivery_courier: rate?.courier ?? '-',
        delivery_method: rate?.method ?? 'No Service',
        delivery_price: this.lines.kinds().isAllFreeDelivery ? 0 : this.deliveryPrice(),
        delivery_min_day: rate?.min_day ?? 0,
        delivery_max_day: rate?.max_day ?? 0,
        delivery_shipper_destination_id: '-',
        delivery_shipper_destination_name: '-',
        delivery_shipper_rate_id: rate?.rate_id ?? '-',
        delivery_gosend_lat: 0,
        delivery_gosend_lng: 0,
        ...fields,
        ...rate?.fields,
      },
      meta: {
        ...meta,
        ...(branch && {
          pick_up_delivery_id: branch.id,
          pick_up_delivery_branch_name: branch.branch_name,
          pick_up_delivery_address: branch.address,
        }),
      },
    };
  });

  /** Whoever confirms without choosing has no branch any more. */
  async openPickupAddress(): Promise<void> {
    const chosen = await this.modals.open<Partial<PickupBranch>>('takeaway-address', {
      id: this.branch()?.id,
      vendor_id: this.vendor.vendor_id(),
    });
    if (chosen) this.branch.set(chosen.id === undefined ? undefined : (chosen as PickupBranch));
  }
}
