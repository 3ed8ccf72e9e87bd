import { onDelivery } from '@core/shop/payment-services';
import { Switches } from '@core/shop/product';
import { isChoiceNeeded } from './delivery-services';

/** What the checkout has been told so far. */
export interface CheckoutState {
  isFormComplete: boolean;
  payment_type: string;
  activeAddress: boolean;
  isDeliveryChosen: boolean;
  /** Whether the chosen courier can't be ordered without a price */
  needsPrice: boolean;
}

/** Whether all that the client asks for is there. */
export function isReadyToOrder(state: CheckoutState, options: Switches): boolean {
  const isOn = (option: string) => options.isOn(option);
  const hasAddressBook = isOn('address_list_enabled');
  const needsDelivery =
    state.needsPrice ||
    (state.payment_type === onDelivery
      ? ['pickup_cod_enabled', 'pick_up_delivery_enabled'].every(isOn)
      : hasAddressBook || isChoiceNeeded(options));
  return (
    state.isFormComplete &&
    state.payment_type !== '' &&
    (state.activeAddress || !hasAddressBook) &&
    (state.isDeliveryChosen || !needsDelivery)
  );
}
