/*
 * Runs SavedAnswers on a fake clock, with the network always on and a stubbed storage that holds
 * one copy or none. The table feeds each kind of request to both follow and get, and checks what
 * is given and what is stored. The last test keeps one service through four requests, because the
 * patience left depends on when the service was created and on whether an earlier wait was in
 * vain.
 */
import { TestBed } from '@angular/core/testing';
import { ConnectivityProvider } from './connectivity-provider';
import { OfflineStorage } from './offline-storage';
import { SavedAnswers } from './saved-answers';

interface Answer {
  post?: { title: string } | null;
  message?: string;
}

describe('SavedAnswers', () => {
  const live = { post: { title: 'Live' } };
  const copy = { post: { title: 'Copy' } };
  const soon = (answer: Answer | null) => () => Promise.resolve(answer as Answer);
  const after = (time: number) => () =>
    new Promise<Answer>((resolve) => setTimeout(() => resolve(live), time));
  const late = after(20_000);
  const never = () => new Promise<Answer>(() => undefined);
  const refused = () => Promise.reject(new Error());

  beforeEach(() => {
    // Must come before the service is created, which notes its start from this clock. Starting at
    // 0 lets the times below be read as seconds since then.
    vi.useFakeTimers({ now: 0 });
    vi.spyOn(console, 'warn').mockReturnValue();
  });

  afterEach(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  });

  function provide(saved: Answer | undefined, saveCurrentState = vi.fn().mockResolvedValue(undefined)) {
    TestBed.configureTestingModule({
      providers: [
        { provide: ConnectivityProvider, useValue: { isOnline: async () => true } },
        { provide: OfflineStorage, useValue: { getCurrentStateFor: async () => saved, saveCurrentState } },
      ],
    });
    return TestBed.inject(SavedAnswers);
  }

  it.each<[string, () => Promise<Answer>, Answer | undefined, Answer[]]>([
    ['the live answer alone when it is in time', soon(live), copy, [live]],
    ['the copy, then the live answer, when that is late', late, copy, [copy, live]],
    ['a late answer when there is no copy', late, undefined, [live]],
    ['the copy when the request hangs', never, copy, [copy]],
    ['the copy when the request fails', refused, copy, [copy]],
    ['the copy when the answer is null', soon(null), copy, [copy]],
    ['the copy when the answer is a mere message', soon({ message: 'Come back later' }), copy, [copy]],
    ['the copy when there is nothing in the answer', soon({ post: null }), copy, [copy]],
    ['nothing when there is neither', refused, undefined, []],
  ])('gives %s', async (_, request, saved, expected) => {
    const saveCurrentState = vi.fn().mockResolvedValue(undefined);
    const savedAnswers = provide(saved, saveCurrentState);
    // No asker is named, so isForAll is what lets the copy be both read and stored, under
    // everybody.
    const source = { request, about: ['post'] as const, copyKey: 'page_1', isForAll: true };

    const given: Answer[] = [];
    void (async () => {
      for await (const answer of savedAnswers.follow(source)) given.push(answer);
    })();
    // Takes only the first answer, from a request of its own. With a late answer and a copy it
    // ends at the copy.
    const first = savedAnswers.get(source);
    // Long enough for the patience of 10 s and for the late answer at 20 s.
    await vi.advanceTimersByTimeAsync(30_000);
    expect(given).toEqual(expected);
    expect(await first).toBe(expected[0]);
    // Only a live answer takes the place of the copy.
    for (const [, answer] of saveCurrentState.mock.calls) expect(answer).toBe(live);
  });

  /** Asks for a page that has a copy, and says what came when: in seconds since the application started. */
  function show(request: () => Promise<Answer>) {
    const shown: [string | undefined, number][] = [];
    void (async () => {
      const answers = TestBed.inject(SavedAnswers).follow({
        request,
        about: ['post'],
        copyKey: 'page_1',
        isForAll: true,
      });
      for await (const { post } of answers) shown.push([post?.title, Date.now() / 1000]);
    })();
    return shown;
  }

  it('has the patience for one request with all that a start asks for, and later with each', async () => {
    provide(copy);
    show(after(6000));
    await vi.advanceTimersByTimeAsync(6000);
    // Asked at 6 s, it gets only the 4 s that are left of the start's 10, so the copy comes at 10
    // s.
    const second = show(after(20_000));
    await vi.advanceTimersByTimeAsync(4000);
    expect(second).toEqual([['Copy', 10]]);
    // The second request has just waited in vain, so this one has no patience at all: its copy
    // comes in the same second.
    const third = show(never);
    await vi.advanceTimersByTimeAsync(0);
    expect(third).toEqual([['Copy', 10]]);

    await vi.advanceTimersByTimeAsync(20_000);
    expect(second).toEqual([
      ['Copy', 10],
      ['Live', 26],
    ]);
    // Asked at 30 s. The live answer at 26 s has ended the silence and the start is long over, so
    // the full 10 s apply again: the copy comes at 40 s.
    const fourth = show(never);
    await vi.advanceTimersByTimeAsync(20_000);
    expect(fourth).toEqual([['Copy', 40]]);
  });
});
