import { type ApiFunction, apiUrls, withoutMark } from '../../src/app/core/backend/api-urls';
import type { Route } from '../wire/call';
import { routes } from './routes';

export interface Match {
  /** Missing for an address that the application can ask for but that nothing here answers yet. */
  route?: Route;
  name?: ApiFunction;
  params: Record<string, string>;
}

const table = routes.map((route) => {
  const [method, address] = route.at.split(' ');
  return { route, name: route.name, method, test: addressTest(address) };
});

export function matchRoute(method: string, path: string): Match {
  for (const { test, ...row } of [...table.filter((row) => row.method === method), ...knownAddresses]) {
    const params = test(path);
    if (params) return { ...row, params };
  }
  return { params: {} };
}

/** The other addresses of the application, so that a test can prepare an answer for any of them. */
const knownAddresses = Object.entries(apiUrls).flatMap(([name, template]) => {
  const url = withoutMark(typeof template === 'string' ? template : template({}));
  const [path] = url.replace('{veltoBase}', '/v1/velto').split(/\[?\?/);
  if (!path.startsWith('/v1/')) return [];
  const pattern = path.replace(/\[\/\{(\w+)\}\]/g, '/:$1?').replace(/\{(\w+)(\|\w+)?\}/g, ':$1');
  return [{ name: name as ApiFunction, test: addressTest(pattern) }];
});

/** A pattern such as "/v1/company/:appId/:userId?" as a test that yields the named pieces. */
function addressTest(pattern: string): (path: string) => Record<string, string> | undefined {
  const source = pattern
    .replace(/[.()+]/g, '\\$&')
    .replace(/\/:(\w+)\?/g, '(?:/(?<$1>[^/]+))?')
    .replace(/:(\w+)/g, '(?<$1>[^/]+)');
  const regex = new RegExp(`^${source}/?$`);
  return (path) => {
    const pieces = regex.exec(path);
    if (!pieces) return undefined;
    const named = Object.entries(pieces.groups ?? {}).filter(([, value]) => value !== undefined);
    return Object.fromEntries(named.map(([name, value]) => [name, decodeURIComponent(value)]));
  };
}
