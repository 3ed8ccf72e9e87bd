import { TestBed } from '@angular/core/testing';
import { ConnectivityProvider } from './connectivity-provider';
import { OfflineStorage } from './offline-storage';
import { SavedAnswers } from './saved-answers';

describe('SavedAnswers', () => {
  const never = new Promise<string>(() => undefined);
  const late = () => new Promise<string>((resolve) => setTimeout(() => resolve('live'), 60_000));

  afterEach(() => vi.useRealTimers());

  it.each([
    ['the copy when the request hangs', () => never, 'copy', 'copy'],
    ['the copy when the request fails', () => Promise.reject(new Error()), 'copy', 'copy'],
    ['a late answer when there is no copy', late, undefined, 'live'],
    ['nothing when there is neither', () => Promise.reject(new Error()), undefined, undefined],
  ])('gives %s', async (_, request, copy, expected) => {
    vi.useFakeTimers();
    TestBed.configureTestingModule({
      providers: [
        { provide: ConnectivityProvider, useValue: { isOnline: async () => true } },
        {
          provide: OfflineStorage,
          useValue: { getCurrentStateFor: async () => copy, saveCurrentState: async () => undefined },
        },
      ],
    });

    const answer = TestBed.inject(SavedAnswers).get({ request, copyKey: 'page_1' });
    await vi.advanceTimersByTimeAsync(90_000);
    expect(await answer).toBe(expected);
  });
});
