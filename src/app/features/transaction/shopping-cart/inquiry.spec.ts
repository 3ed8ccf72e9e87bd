import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Inquiry } from './inquiry';

describe('An inquiry', () => {
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  /** Asks how much so many things cost; the answers come when the test wants. */
  function begin() {
    const things = signal<number | undefined>(1);
    const asked: { things: number; answer: (price?: string) => void }[] = [];
    const taken: (string | undefined)[] = [];
    const inquiry = TestBed.runInInjectionContext(
      () =>
        new Inquiry(
          () => (things() === undefined ? undefined : { things: things()! }),
          ({ things }) =>
            new Promise<string>((answer, fail) => {
              asked.push({ things, answer: (price) => (price ? answer(price) : fail(new Error('lost'))) });
            }),
          (price) => taken.push(price),
        ),
    );
    const pass = async (time = 1000) => {
      TestBed.tick();
      await vi.advanceTimersByTimeAsync(time);
    };
    return { things, asked, taken, inquiry, pass };
  }

  it('is one for several changes in a row, and open from the first of them on', async () => {
    const { things, asked, taken, inquiry, pass } = begin();
    for (const count of [1, 12, 120]) {
      things.set(count);
      expect(inquiry.isOpen()).toBe(true);
      await pass(100);
    }
    await pass();
    expect(asked.map(({ things }) => things)).toEqual([120]);
    asked[0].answer('much');
    await pass();
    expect(taken).toEqual(['much']);
    expect(inquiry.isOpen()).toBe(false);
  });

  it('takes the answer to the newest question only', async () => {
    const { things, asked, taken, inquiry, pass } = begin();
    await pass();
    things.set(2);
    await pass();
    asked[1].answer('two');
    asked[0].answer('one');
    await pass();
    expect(taken).toEqual(['two']);

    things.set(3);
    await pass();
    things.set(undefined);
    expect(inquiry.isOpen()).toBe(false);
    await pass();
    asked[2].answer('three');
    await pass();
    expect(taken).toEqual(['two']);
  });

  it('ends without an answer, too, and can be made again', async () => {
    const { asked, taken, inquiry, pass } = begin();
    await pass();
    asked[0].answer();
    await pass();
    expect(taken).toEqual([undefined]);
    expect(inquiry.isOpen()).toBe(false);
    inquiry.retry();
    expect(inquiry.isOpen()).toBe(true);
    await pass();
    expect(asked).toHaveLength(2);

    asked[1].answer('one');
    await pass();
    inquiry.retry();
    expect(inquiry.isOpen()).toBe(false);
    inquiry.askAgain();
    await pass();
    expect(asked).toHaveLength(3);
  });
});
