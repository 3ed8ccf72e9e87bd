/*
 * Finds the handler for a method and a path. The routes of all topics are compiled once, on
 * loading, into a table of address tests, and matchRoute walks through it until one test returns
 * parameters. After the table it tries the addresses that the application itself knows, so that
 * one without a handler can still be recognised by name. The first match wins, so where two
 * addresses of the same method overlap, the order of the routes decides.
 */
import { apiUrls, withoutMark, type ApiFunction } from '../src/app/core/backend/api-urls';
import { accountRoutes } from './handlers/accounts';
import { addressRoutes } from './handlers/addresses';
import { appRoutes } from './handlers/app';
import { checkoutRoutes } from './handlers/checkout';
import { contentRoutes } from './handlers/content';
import { courierRoutes } from './handlers/couriers';
import { deliveryRoutes } from './handlers/delivery';
import { deviceRoutes } from './handlers/devices';
import { filmRoutes } from './handlers/films';
import { learningRoutes } from './handlers/learning';
import { noticeRoutes } from './handlers/notices';
import { opinionRoutes } from './handlers/opinions';
import { orderRoutes } from './handlers/orders';
import { productRoutes } from './handlers/products';
import { paymentRoutes } from './handlers/payments';
import { profileRoutes } from './handlers/profiles';
import { registrationRoutes } from './handlers/registration';
import { searchRoutes } from './handlers/search';
import { subscriptionRoutes } from './handlers/subscriptions';
import { transactionRoutes } from './handlers/transactions';
import { userPostRoutes } from './handlers/user-posts';
import { veltoAccountRoutes } from './handlers/velto/accounts';
import { veltoPetRoutes } from './handlers/velto/pets';
import { veltoSessionRoutes } from './handlers/velto/sessions';
import { addressTest, type Route } from './http';

/** Everything that this server answers under /v1. A new topic is a file of handlers and a line here. */
const routes: Route[] = [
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
  ...userPostRoutes,
  ...learningRoutes,
  ...checkoutRoutes,
  ...deliveryRoutes,
  ...courierRoutes,
  ...orderRoutes,
  ...transactionRoutes,
  ...paymentRoutes,
  ...veltoSessionRoutes,
  ...veltoAccountRoutes,
  ...veltoPetRoutes,
];

export interface Match {
  /** Missing for an address that the application can ask for but that nothing here answers yet. */
  route?: Route;
  name?: ApiFunction;
  params: Record<string, string>;
}

/**
 * The at of a route is its method and its address with one space between them, as in "GET
 * /v1/posts".
 */
const table = routes.map((route) => {
  const [method, address] = route.at.split(' ');
  return { route, name: route.name, method, test: addressTest(address) };
});

export function matchRoute(method: string, path: string): Match {
  // Rows of the table are filtered by method, but the known addresses carry none and match
  // whatever the method is. They come last so that they never hide a route.
  for (const { test, ...row } of [...table.filter((row) => row.method === method), ...knownAddresses]) {
    const params = test(path);
    if (params) return { ...row, params };
  }
  // Neither route nor name: the address is unknown to the application as well.
  return { params: {} };
}

/** The other addresses of the application, so that a test can prepare an answer for any of them. */
const knownAddresses = Object.entries(apiUrls).flatMap(([name, template]) => {
  // Templates that are functions are called with an empty object, as only the form of the address
  // matters here.
  const url = withoutMark(typeof template === 'string' ? template : template({}));
  // The query starts at "?" or, where it is optional, at "[?"; both are cut off.
  const [path] = url.replace('{veltoBase}', '/v1/velto').split(/\[?\?/);
  // Addresses that lie elsewhere can't reach this server's /v1 and are left out.
  if (!path.startsWith('/v1/')) return [];
  // Optional parts go first: "/v1/posts[/{id}]" becomes "/v1/posts/:id?". In the other order the
  // inner braces would be gone and the brackets would stay. Then "{id}" and "{id|mark}" both
  // become ":id".
  const pattern = path.replace(/\[\/\{(\w+)\}\]/g, '/:$1?').replace(/\{(\w+)(\|\w+)?\}/g, ':$1');
  return [{ name: name as ApiFunction, test: addressTest(pattern) }];
});
