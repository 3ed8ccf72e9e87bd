/*
 * Drives an inquiry through changes, late answers, failures and refusals under a fake clock.
 * Signals play the part of the page, and the promises of `ask` are held back until a test settles
 * them, so answers can arrive in any order. Between a change and its request there must be a pass,
 * which lets the effect run and then moves the time on.
 */
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ApiError } from '@core/backend/api-service';
import { ApiFunction } from '@core/backend/api-urls';
import { Inquiry } from './inquiry';

describe('An inquiry', () => {
  // The pause before asking is a `setTimeout`, so the clock has to be fake before an inquiry sets
  // its first timer.
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  /** Asks how much so many things cost; the answers come when the test wants. */
  function begin() {
    const things = signal<number | undefined>(1);
    const purchase = signal(1);
    const isEarly = signal(false);
    const asked: { things: number; answer: (price?: string) => void }[] = [];
    const taken: (string | undefined)[][] = [];
    // `effect` in the constructor needs an injection context.
    const inquiry = TestBed.runInInjectionContext(
      () =>
        new Inquiry({
          // Each new count makes a new object, but the inquiry compares its JSON text.
          question: () => (things() === undefined ? undefined : { things: things()! }),
          isEarly,
          within: purchase,
          ask: ({ things }) =>
            new Promise<string>((answer, fail) => {
              // Called without a price, it fails with a plain `Error`, which isn't an `ApiError`
              // and so counts as no answer rather than a refusal.
              asked.push({ things, answer: (price) => (price ? answer(price) : fail(new Error('lost'))) });
            }),
          take: (...prices) => taken.push(prices),
        }),
    );
    // The tick comes first: it runs the effect that sets the timer. The usual 1000 ms then outlast
    // the pause of 400.
    const pass = async (time = 1000) => {
      TestBed.tick();
      await vi.advanceTimersByTimeAsync(time);
    };
    const state = () => [inquiry.answer(), inquiry.last(), inquiry.isOpen(), inquiry.isKnown()];
    return { things, purchase, isEarly, asked, taken, inquiry, pass, state };
  }

  it('is one for several changes in a row, and open from the first of them on', async () => {
    const { things, asked, taken, inquiry, pass, state } = begin();
    for (const count of [1, 12, 120]) {
      things.set(count);
      expect(inquiry.isOpen()).toBe(true);
      // 100 ms are less than the pause, so the next change clears the timer before it has asked: 1
      // and 12 are never sent.
      await pass(100);
    }
    await pass();
    expect(asked.map(({ things }) => things)).toEqual([120]);
    asked[0].answer('much');
    await pass();
    expect(taken).toEqual([['much', undefined]]);
    expect(state()).toEqual(['much', 'much', false, true]);
  });

  it('has the answer to the present question, or none, and goes on showing the last one', async () => {
    const { things, purchase, asked, taken, pass, state } = begin();
    await pass();
    asked[0].answer('one');
    await pass();
    things.set(2);
    expect(state()).toEqual([undefined, 'one', true, false]);
    await pass();
    things.set(3);
    await pass();
    // The later question is answered first. The effect's cleanup has already marked the request
    // for 2 as outdated, so "two" is dropped and "three" has "one" before it.
    asked[2].answer('three');
    asked[1].answer('two');
    await pass();
    expect(taken).toEqual([
      ['one', undefined],
      ['three', 'one'],
    ]);
    expect(state()).toEqual(['three', 'three', false, true]);

    // The purchase is part of the question's text and also guards `last`, so even the old answer
    // stops showing.
    purchase.set(2);
    expect(state()).toEqual([undefined, undefined, true, false]);
    things.set(undefined);
    expect(state()).toEqual([undefined, undefined, false, true]);
    await pass();
    expect(asked).toHaveLength(3);
  });

  it('takes no answer for that to another question, even while its effect rests', async () => {
    const { things, asked, taken, pass, state } = begin();
    await pass();
    // No tick follows, so the cleanup hasn't run and the old request still passes for the newest;
    // `take` has to compare the texts itself.
    things.set(2);
    asked[0].answer('one');
    // Lets the promises run through to `take` without running the effect or moving the clock.
    for (let step = 0; step < 9; step++) await Promise.resolve();
    expect(state()).toEqual([undefined, undefined, true, false]);
    // Back at the first one, which has lost its answer on the way
    things.set(1);
    await pass();
    asked[1].answer('one again');
    await pass();
    expect(taken).toEqual([['one again', undefined]]);
    expect(state()).toEqual(['one again', 'one again', false, true]);
  });

  it('ends without an answer, too, and can be made again', async () => {
    const { asked, taken, inquiry, pass, state } = begin();
    await pass();
    // A failure settles the question without storing an answer: nothing is open, yet nothing is
    // known.
    asked[0].answer();
    await pass();
    expect(taken).toEqual([[undefined, undefined]]);
    expect(state()).toEqual([undefined, undefined, false, false]);
    inquiry.retry();
    expect(inquiry.isOpen()).toBe(true);
    await pass();
    // The second request is still open, so this retry adds none.
    inquiry.retry();
    await pass();
    expect(asked).toHaveLength(2);

    asked[1].answer('one');
    await pass();
    inquiry.retry();
    expect(inquiry.isOpen()).toBe(false);
    // Unlike `retry`, this asks even though a kept answer is there. That answer stays readable,
    // but isn't known again until the request has ended.
    inquiry.askAgain();
    expect(state()).toEqual(['one', 'one', true, false]);
    await pass();
    // The failed third request leaves "one" in place.
    asked[2].answer();
    await pass();
    expect(state()).toEqual(['one', 'one', false, true]);
  });

  it('asks again for what isn’t worth keeping when the question comes back, or on request', async () => {
    const question = signal<string | undefined>('rates');
    const ask = vi.fn(() => Promise.resolve<string[]>([]));
    const inquiry = TestBed.runInInjectionContext(
      () => new Inquiry({ question, ask, isForgetful: (rates) => !rates.length }),
    );
    const pass = async () => {
      TestBed.tick();
      await vi.advanceTimersByTimeAsync(9000);
    };
    await pass();
    // An empty list isn't kept, but its question is settled, so another 9 seconds bring no second
    // request.
    await pass();
    expect([ask.mock.calls.length, inquiry.isOpen(), inquiry.isKnown()]).toEqual([1, false, true]);
    inquiry.retry();
    await pass();
    question.set(undefined);
    await pass();
    // The three requests are the first, the retry and this return: an answer that isn't kept loses
    // its settled mark when the question changes. The last retry finds a kept answer and does
    // nothing.
    question.set('rates');
    ask.mockResolvedValue(['a boat']);
    await pass();
    inquiry.retry();
    await pass();
    expect([ask.mock.calls.length, inquiry.answer()]).toEqual([3, ['a boat']]);
  });

  /** What waits for another moment, or for another token, says nothing about the question. */
  it.each<[ApiFunction, number, string | undefined]>([
    ['calculate_tax', 404, 'none'],
    ['calculate_tax', 401, undefined],
    ['calculate_tax', 408, undefined],
    ['calculate_tax', 429, undefined],
    ['calculate_tax', 500, undefined],
    ['post_token', 403, undefined],
  ])('takes a refusal for an answer: %s with status %i is %s', async (name, status, answer) => {
    // 404 becomes "none" and is known. 401, 408 and 429 are exempt, 500 lies outside the range of
    // refusals, and 403 comes from `post_token`, so these leave the question unanswered.
    const inquiry = TestBed.runInInjectionContext(
      () =>
        new Inquiry({
          question: () => 'tax',
          ask: () => Promise.reject<string>(new ApiError(name, status, undefined)),
          refused: 'none',
        }),
    );
    TestBed.tick();
    await vi.advanceTimersByTimeAsync(1000);
    expect([inquiry.answer(), inquiry.isKnown()]).toEqual([answer, answer !== undefined]);
  });

  it('waits for what its question rests on', async () => {
    const { isEarly, asked, pass, state } = begin();
    isEarly.set(true);
    await pass();
    expect(state()).toEqual([undefined, undefined, false, false]);
    expect(asked).toEqual([]);
    // The effect reads `isEarly` through `isOpen`, so this change starts the request although the
    // question is the same.
    isEarly.set(false);
    await pass();
    expect(asked).toHaveLength(1);
  });
});
