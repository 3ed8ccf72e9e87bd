import { HttpErrorResponse, HttpRequest, HttpResponse } from '@angular/common/http';
import { catchError, Observable, throwError } from 'rxjs';
import { fromFetch } from 'rxjs/fetch';

/**
 * The answer to a GET that changes something, from the back-end itself: one that the browser has kept would tell of
 * an earlier change, and this one would never be made. HttpClient can't ask past the cache on its usual way.
 */
export function freshAnswer<T>({ url, headers }: HttpRequest<unknown>): Observable<HttpResponse<T>> {
  const sent = Object.fromEntries(headers.keys().map((name) => [name, headers.get(name) ?? '']));
  return fromFetch(url, { headers: sent, cache: 'no-store', selector: read<T> }).pipe(
    catchError((error) =>
      throwError(() => (error instanceof HttpErrorResponse ? error : new HttpErrorResponse({ status: 0 }))),
    ),
  );
}

async function read<T>(response: Response): Promise<HttpResponse<T>> {
  const { ok, status } = response;
  const text = await response.text();
  try {
    const body = text ? (JSON.parse(text) as T) : null;
    if (ok) return new HttpResponse({ status, body });
  } catch {
    // What can't be read is no answer.
  }
  throw new HttpErrorResponse({ status, error: text });
}
