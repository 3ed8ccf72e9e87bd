import {
  HttpClient,
  HttpErrorResponse,
  HttpEvent,
  HttpHeaders,
  HttpRequest,
  HttpResponse,
} from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { lastValueFrom, Observable, throwError, timeout } from 'rxjs';
import { AppData } from '@core/client/app-data';
import { longestSilence } from '@device/network';
import { ApiFunction, UrlValues } from './api-urls';
import { FuncUrl } from './func-url';

/** A request that got no usable answer. It names no address, since those may carry a token. */
export class ApiError extends Error {
  constructor(
    readonly apiFunction: string,
    /** The HTTP status; 0 when the back-end could not be reached, or fell silent. */
    readonly status: number,
    /** What the back-end said, when it said anything. */
    readonly answer: unknown,
  ) {
    super(`${apiFunction} failed with status ${status}`);
  }
}

/** How long what must not be sent twice may take, once it has travelled. */
export const sendingSilence = 120_000;

/**
 * The way to the back-end. A call names a function; what goes into the address comes from `params`
 * or `options`, and so does the bearer `token`. Whether the back-end agreed is told by the answer.
 */
@Injectable({ providedIn: 'root' })
export class ApiService {
  private readonly http = inject(HttpClient);
  private readonly funcUrl = inject(FuncUrl);
  private readonly appData = inject(AppData);

  get<T>(key: ApiFunction, params: UrlValues = {}): Promise<T> {
    return this.answer<T>('GET', key, params, null);
  }

  /** A record travels as JSON, a text as it is. */
  post<T>(key: ApiFunction, body: object | string, options: UrlValues = {}): Promise<T> {
    return this.answer<T>('POST', key, options, body);
  }

  /** A fresh token, from the client app's own account. Each authorised call takes a new one. */
  async getToken(): Promise<string> {
    const { username, password, appId } = this.appData;
    const credentials = { email: username, password, company_id: appId };
    const { token } = await this.post<{ token?: string }>('post_token', credentials);
    if (!token) throw new ApiError('post_token', 200, undefined);
    return token;
  }

  /** `get` with a fresh token. */
  async getWithToken<T>(key: ApiFunction, params: UrlValues = {}): Promise<T> {
    return this.get<T>(key, { ...params, token: await this.getToken() });
  }

  /** `post` with a fresh token in its header. */
  async postWithToken<T>(key: ApiFunction, body: object | string, options: UrlValues = {}): Promise<T> {
    return this.post<T>(key, body, { ...options, token: await this.getToken() });
  }

  /** `post` of the functions that expect the fresh token inside the body. */
  async postWithTokenInBody<T>(key: ApiFunction, body: object, options: UrlValues = {}): Promise<T> {
    return this.post<T>(key, { ...body, token: await this.getToken() }, options);
  }

  /** Every request ends: bytes that move in either direction give it new time, silence ends it. */
  private async answer<T>(method: string, key: ApiFunction, values: UrlValues, body: unknown): Promise<T> {
    const request = new HttpRequest(method, this.funcUrl.getUrl(key, values), body, {
      headers: headersFor(values),
      reportProgress: true,
    });
    const sends = this.funcUrl.sends(key, values);
    const each = sends ? sendingSilence : longestSilence;
    const silence = () => throwError(() => new HttpErrorResponse({ status: 0 }));
    try {
      // Few pages change something by a GET: the code for it comes with the first of them.
      const events: Observable<HttpEvent<T>> =
        sends && method === 'GET'
          ? (await import('./fresh-answer')).freshAnswer(request)
          : this.http.request<T>(request);
      const answer = await lastValueFrom(events.pipe(timeout({ each, with: silence })));
      return (answer as HttpResponse<T>).body as T;
    } catch (error) {
      if (!(error instanceof HttpErrorResponse)) throw error;
      const failure = new ApiError(key, error.status, error.error);
      console.error(failure.message);
      throw failure;
    }
  }
}

function headersFor({ token }: UrlValues): HttpHeaders {
  const headers = new HttpHeaders({ Accept: 'application/x.zamrin.v1+json' });
  return token ? headers.set('Authorization', `Bearer ${token}`) : headers;
}
