import type { ApiFunction } from '../../src/app/core/backend/api-urls';
import type { ClientApp } from '../client/client-app';

/** A request, as a handler sees it. */
export interface Call {
  client: ClientApp;
  /** The named pieces of the address. */
  params: Record<string, string>;
  query: Record<string, string>;
  /** The JSON body; empty when there is none. */
  body: Record<string, unknown>;
  /** The body as it came. */
  text: string;
  /** The language asked for, such as "english". */
  lang: string;
}

export interface Route {
  /** The function's name in the application. Missing for what a browser opens, and for uploads. */
  name?: ApiFunction;
  /** Method and address; `:name` is a piece of it, and one that ends in "?" may be missing. */
  at: `${'GET' | 'POST'} /v1/${string}`;
  /** Where the application has to send its token. */
  token?: 'bearer' | 'body';
  answer(call: Call): unknown;
}

/** Ends a request with an error status. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

/** What was asked for, or a 404. */
export function found<T>(thing: T | undefined, what: string): T {
  if (thing === undefined) throw new Refusal(404, `No such ${what}`);
  return thing;
}
