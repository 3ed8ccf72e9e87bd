/*
 * Replaces the global `fetch` and checks both ways out of `freshAnswer`: a body that arrives, or
 * an error of which the status counts. Each row compares whichever comes with the same `outcome`.
 */
import { HttpErrorResponse, HttpHeaders, HttpRequest } from '@angular/common/http';
import { firstValueFrom } from 'rxjs';
import { freshAnswer } from './fresh-answer';

const request = new HttpRequest('GET', '/v1/cancel-booking/1', {
  headers: new HttpHeaders({ Authorization: 'Bearer x' }),
});
afterEach(() => vi.unstubAllGlobals());

// The web page comes with 200 but can't be parsed, so its 200 is the status of an error, not a
// body.
it.each([
  ['a record', new Response('{"success":true}'), { success: true }],
  ['nothing at all', new Response(''), null],
  ['a web page', new Response('<html>'), 200],
  ['a refusal', new Response('{"message":"No"}', { status: 404 }), 404],
  ['silence', undefined, 0],
])('%s is read as HttpClient reads it', async (_, response, outcome) => {
  // The rejection is made when `fetch` is called: made earlier, it could be reported as unhandled.
  const fetch = vi.fn(() =>
    response ? Promise.resolve(response) : Promise.reject(new TypeError('Offline')),
  );
  vi.stubGlobal('fetch', fetch);
  const answer = await firstValueFrom(freshAnswer(request)).then(
    ({ body }) => body,
    (error: HttpErrorResponse) => error.status,
  );
  expect(answer).toEqual(outcome);
  const asked = { cache: 'no-store', headers: { Authorization: 'Bearer x' } };
  expect(fetch).toHaveBeenCalledWith(request.url, expect.objectContaining(asked));
});
