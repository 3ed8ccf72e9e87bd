import { computed, inject, Injectable, signal } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { CartBuyer } from './cart-buyer';
import { CartLines } from './cart-lines';
import { CartOptions } from './cart-options';
import { OrderAddition } from './order-body';

/** How the goods travel, and what that costs. */
@Injectable()
export class CartDelivery {
  private readonly buyer = inject(CartBuyer);
  private readonly cartOptions = inject(CartOptions);
  private readonly lines = inject(CartLines);
  private readonly options = inject(DataOption);

  /** Whether anything in the cart travels at all. */
  private readonly isNeeded = computed(() => {
    const { isAllHotel, isAllService, isAllCrowdfunding, deliverable } = this.lines.kinds();
    return deliverable && !isAllHotel && !isAllService && !isAllCrowdfunding;
  });
  /** Whether the client offers to do without; not where the back-end says what is offered. */
  private readonly isOptional = computed(
    () =>
      this.cartOptions.getOption('no_delivery_enabled') === 'YES' &&
      !this.options.getOption('order_delivery'),
  );
  readonly delivery_service = computed(() => (this.isNeeded() && !this.isOptional() ? '' : 'no_service'));
  /** The choice within the service; empty while there is none. */
  readonly selectedDeliveryService = signal('no_service');
  readonly deliveryPrice = this.buyer.perPurchase(0);

  readonly addition = computed<OrderAddition>(() => ({
    fields: {
      delivery_service: this.delivery_service(),
      delivery_courier: '-',
      delivery_method: 'No Service',
      delivery_price: this.lines.kinds().isAllFreeDelivery ? 0 : this.deliveryPrice(),
      delivery_min_day: 0,
      delivery_max_day: 0,
      delivery_shipper_destination_id: '-',
      delivery_shipper_destination_name: '-',
      delivery_shipper_rate_id: '-',
      delivery_gosend_lat: 0,
      delivery_gosend_lng: 0,
    },
  }));
}
