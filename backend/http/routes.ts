import { accountRoutes } from '../handlers/accounts';
import { addressRoutes } from '../handlers/addresses';
import { appRoutes } from '../handlers/app';
import { billerRoutes } from '../handlers/biller';
import { bookingRoutes } from '../handlers/bookings';
import { checkoutRoutes } from '../handlers/checkout';
import { complaintRoutes } from '../handlers/complaints';
import { contentRoutes } from '../handlers/content';
import { courierRoutes } from '../handlers/couriers';
import { deliveryRoutes } from '../handlers/delivery';
import { deviceRoutes } from '../handlers/devices';
import { donationRoutes } from '../handlers/donations';
import { filmRoutes } from '../handlers/films';
import { flightRoutes } from '../handlers/flights';
import { learningRoutes } from '../handlers/learning';
import { noticeRoutes } from '../handlers/notices';
import { opinionRoutes } from '../handlers/opinions';
import { orderRoutes } from '../handlers/orders';
import { paymentRoutes } from '../handlers/payments';
import { productRoutes } from '../handlers/products';
import { profileRoutes } from '../handlers/profiles';
import { registrationRoutes } from '../handlers/registration';
import { reservationRoutes } from '../handlers/reservations';
import { rewardRoutes } from '../handlers/rewards';
import { searchRoutes } from '../handlers/search';
import { subscriptionRoutes } from '../handlers/subscriptions';
import { transactionRoutes } from '../handlers/transactions';
import { userPostRoutes } from '../handlers/user-posts';
import { veltoAccountRoutes } from '../handlers/velto/accounts';
import { veltoAppointmentRoutes } from '../handlers/velto/appointments';
import { veltoCatalogueRoutes } from '../handlers/velto/catalogue';
import { veltoPetRoutes } from '../handlers/velto/pets';
import { veltoSessionRoutes } from '../handlers/velto/sessions';
import { vendorRoutes } from '../handlers/vendors';
import type { Route } from '../wire/call';

/** Everything that this server answers under /v1. A new topic is a file of handlers and a line here. */
export const routes: Route[] = [
  ...appRoutes,
  ...contentRoutes,
  ...filmRoutes,
  ...accountRoutes,
  ...profileRoutes,
  ...subscriptionRoutes,
  ...addressRoutes,
  ...registrationRoutes,
  ...opinionRoutes,
  ...deviceRoutes,
  ...noticeRoutes,
  ...searchRoutes,
  ...productRoutes,
  ...vendorRoutes,
  ...userPostRoutes,
  ...bookingRoutes,
  ...reservationRoutes,
  ...learningRoutes,
  ...checkoutRoutes,
  ...deliveryRoutes,
  ...courierRoutes,
  ...orderRoutes,
  ...donationRoutes,
  ...transactionRoutes,
  ...complaintRoutes,
  ...paymentRoutes,
  ...rewardRoutes,
  ...billerRoutes,
  ...flightRoutes,
  ...veltoCatalogueRoutes,
  ...veltoAppointmentRoutes,
  ...veltoSessionRoutes,
  ...veltoAccountRoutes,
  ...veltoPetRoutes,
];
