import { TestBed } from '@angular/core/testing';
import { ConnectivityProvider } from './connectivity-provider';
import { OfflineStorage } from './offline-storage';
import { SavedAnswers } from './saved-answers';

describe('SavedAnswers', () => {
  const never = () => new Promise<string>(() => undefined);
  const after = (time: number) => () =>
    new Promise<string>((resolve) => setTimeout(() => resolve('live'), time));
  const failing = () => Promise.reject(new Error());

  /** Asks for a page, and says what came when: in seconds since the application started. */
  function show(request: () => Promise<string>, copy?: string) {
    const shown: [string, number][] = [];
    const storage = TestBed.inject(OfflineStorage);
    vi.spyOn(storage, 'getCurrentStateFor').mockResolvedValueOnce(copy);
    void (async () => {
      const answers = TestBed.inject(SavedAnswers).follow({ request, copyKey: 'page_1' });
      for await (const answer of answers) shown.push([answer, Date.now() / 1000]);
    })();
    return shown;
  }

  beforeEach(() => {
    vi.useFakeTimers({ now: 0 });
    TestBed.configureTestingModule({
      providers: [
        { provide: ConnectivityProvider, useValue: { isOnline: async () => true } },
        {
          provide: OfflineStorage,
          useValue: { getCurrentStateFor: async () => undefined, saveCurrentState: async () => undefined },
        },
      ],
    });
    TestBed.inject(SavedAnswers);
  });
  afterEach(() => vi.useRealTimers());

  it.each<[string, () => Promise<string>, string | undefined, [string, number][]]>([
    ['the copy when the request hangs', never, 'copy', [['copy', 10]]],
    ['the copy when the request fails', failing, 'copy', [['copy', 0]]],
    [
      'a late answer after the copy',
      after(60_000),
      'copy',
      [
        ['copy', 10],
        ['live', 60],
      ],
    ],
    ['a late answer when there is no copy', after(60_000), undefined, [['live', 60]]],
    ['nothing when there is neither', failing, undefined, []],
  ])('gives %s', async (_, request, copy, expected) => {
    const shown = show(request, copy);
    await vi.advanceTimersByTimeAsync(90_000);
    expect(shown).toEqual(expected);
  });

  it('has the patience for one request with all that a start asks for, and later with each', async () => {
    show(after(6000), 'copy');
    await vi.advanceTimersByTimeAsync(6000);
    const second = show(after(20_000), 'copy');
    await vi.advanceTimersByTimeAsync(4000);
    expect(second).toEqual([['copy', 10]]);
    const third = show(never, 'copy');
    await vi.advanceTimersByTimeAsync(0);
    expect(third).toEqual([['copy', 10]]);

    await vi.advanceTimersByTimeAsync(20_000);
    expect(second).toEqual([
      ['copy', 10],
      ['live', 26],
    ]);
    const fourth = show(never, 'copy');
    await vi.advanceTimersByTimeAsync(20_000);
    expect(fourth).toEqual([['copy', 40]]);
  });
});
