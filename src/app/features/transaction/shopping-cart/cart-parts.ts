import { CartAddress } from './cart-address';
import { CartAmounts } from './cart-amounts';
import { CartBuyer } from './cart-buyer';
import { CartDelivery } from './cart-delivery';
import { CartDestination } from './cart-destination';
import { CartDiscounts } from './cart-discounts';
import { CartDropship } from './cart-dropship';
import { CartForm } from './cart-form';
import { CartInquiries } from './cart-inquiries';
import { CartLines } from './cart-lines';
import { CartLoyalty } from './cart-loyalty';
import { CartOptions } from './cart-options';
import { CartOrder } from './cart-order';
import { CartPayment } from './cart-payment';
import { CartRates } from './cart-rates';
import { CartTax } from './cart-tax';
import { CartTip } from './cart-tip';
import { CartVendor } from './cart-vendor';
import { CartVoucher } from './cart-voucher';
import { DeliveryAlerts } from './delivery-alerts';
import { DeliveryChoice } from './delivery-choice';

/** All that a cart and its checkout are made of. Each page has its own. */
export const cartParts = [
  CartAddress,
  CartAmounts,
  CartBuyer,
  CartDelivery,
  CartDestination,
  CartDiscounts,
  CartDropship,
  CartForm,
  CartInquiries,
  CartLoyalty,
  CartLines,
  CartOptions,
  CartOrder,
  CartPayment,
  CartRates,
  CartTax,
  CartTip,
  CartVendor,
  CartVoucher,
  DeliveryAlerts,
  DeliveryChoice,
];
