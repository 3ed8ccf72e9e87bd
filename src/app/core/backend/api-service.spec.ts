/*
 * Checks on a fake clock that ApiService ends a request after the right stretch of silence, and
 * not before. Calls go to Angular's HTTP testing back-end, which stays silent or reports progress
 * as a test wants; the one GET that sends goes to a stubbed fetch instead. Functions that ask give
 * up after 30 seconds, those that send after 120.
 */
import { HttpEventType, provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { DevicePlatform } from '@device/device-platform';
import { ApiError, ApiService } from './api-service';

describe('ApiService and a back-end that is silent', () => {
  const seconds = (count: number) => vi.advanceTimersByTimeAsync(count * 1000);
  let services: ApiService;
  let http: HttpTestingController;

  beforeEach(() => {
    // Must come before a request starts, so that its timeout is set on the fake clock.
    vi.useFakeTimers();
    vi.spyOn(console, 'error').mockReturnValue();
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        { provide: DevicePlatform, useValue: { isPreview: true } },
      ],
    });
    services = TestBed.inject(ApiService);
    http = TestBed.inject(HttpTestingController);
  });

  afterEach(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
    vi.unstubAllGlobals();
  });

  it.each<[string, number, () => Promise<unknown>]>([
    ['a page', 30, () => services.get('get_content', { type: 'post', id: 1 })],
    ['a question with a body', 30, () => services.post('post_login', {})],
    ['a profile', 30, () => services.get('post_edit_profile', { type: 'get' })],
    ['a changed profile', 120, () => services.post('post_edit_profile', {}, { type: 'post' })],
    ['a registration', 120, () => services.post('post_form', {}, { type: 'register' })],
    ['an order', 120, () => services.post('post_transaction', {})],
  ])('gives up %s after %i seconds', async (_, patience, send) => {
    const failure = vi.fn();
    // Attached before the clock moves, or the rejection would count as unhandled.
    send().catch(failure);
    const sent = http.expectOne(() => true);
    // One second short of the limit nothing may have failed; the next second must end it. Together
    // they pin the exact limit.
    await seconds(patience - 1);
    expect(failure).not.toHaveBeenCalled();
    await seconds(1);
    expect(failure).toHaveBeenCalledWith(expect.any(ApiError));
    expect(sent.cancelled).toBe(true);
  });

  it('gives up a cancelled booking, too, which goes past the cache', async () => {
    const fetch = vi.fn((_: string, { signal }: RequestInit) => {
      return new Promise((_, fail) => signal!.addEventListener('abort', fail));
    });
    vi.stubGlobal('fetch', fetch);
    const failure = vi.fn();
    services.get('cancel_booking', { id: 1 }).catch(failure);
    // The code that calls fetch is imported on demand, so the request is not out yet when get
    // returns.
    await vi.waitFor(() => expect(fetch).toHaveBeenCalled());
    await seconds(120);
    expect(failure).toHaveBeenCalledWith(expect.any(ApiError));
    expect(fetch.mock.calls[0][1].signal!.aborted).toBe(true);
  });

  it('waits for an order as long as it travels, and for an answer as long as it arrives', async () => {
    const order = services.post('post_transaction', { note: 'A long one' });
    const sent = http.expectOne(() => true);
    // Five waits of 100 seconds make 500 in all, far beyond the limit of 120. The order survives
    // only because each progress event, up or down, starts the count anew.
    for (const loaded of [1, 2, 3]) {
      await seconds(100);
      sent.event({ type: HttpEventType.UploadProgress, loaded, total: 3 });
    }
    await seconds(100);
    sent.event({ type: HttpEventType.DownloadProgress, loaded: 1 });
    await seconds(100);
    sent.flush({ success: true });
    expect(await order).toEqual({ success: true });
  });
});
