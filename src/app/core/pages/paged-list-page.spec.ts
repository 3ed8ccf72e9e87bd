/*
 * Drives a bare list page through its back-end answers by hand, with the page loader replaced by
 * one that records a request and leaves it open. The setup leaves the first-page request waiting
 * as requests[0], and later requests line up behind it in the order the page makes them, so an
 * index names a moment in the test. A test starts an action, settles so that the page can send its
 * request, answers or fails that request, settles again and reads what is shown. Answering in
 * another order than asking is how late pages are played.
 */
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import type { RefresherCustomEvent } from '@ionic/angular';
import { BehaviorSubject } from 'rxjs';
import { FuncProvider } from '@core/actions/func-provider';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { ContentParams, FuncPageLoader } from '@core/backend/func-page-loader';
import { TermResponse } from '@core/data/records';
import { DevicePlatform } from '@device/device-platform';
import { KeyValueStorage } from '@device/key-value-storage';
import { TermListPage } from './term-list-page';

/**
 * The empty template has no ion-content, so scrolling to the top finds nothing to scroll and is
 * skipped.
 */
@Component({ selector: 'app-articles', template: '' })
class ListPage extends TermListPage {}

/** A request that waits for its answer: these posts, with more to come. */
interface Request {
  page?: number;
  answer(...ids: number[]): void;
  answerWhole(...ids: number[]): void;
  answerNameless(...titles: string[]): void;
  fail(): void;
}

describe('A paged list', () => {
  let requests: Request[];
  let page: ListPage;
  let appIsOnline: BehaviorSubject<boolean>;
  // The ids alone tell order, gaps and duplicates.
  const shown = () => page.details().map(({ id }) => id);
  const pull = (complete = () => undefined) =>
    page.doRefresh({ target: { complete } } as unknown as RefresherCustomEvent);
  // A timer fires after the promise callbacks already queued, so chains of awaits in the page have
  // run on by then. It needs real timers.
  const settle = () => new Promise((resolve) => setTimeout(resolve));

  beforeEach(async () => {
    requests = [];
    appIsOnline = new BehaviorSubject(true);
    const load = (_id: string, _type: string, { page }: ContentParams) =>
      new Promise((resolve, reject) => {
        // The first page is asked for without a number and counts as page 1, so its answer names
        // page 2 as next, and that of page 2 names page 3.
        const answer = (...ids: number[]) =>
          resolve({ term_posts: ids.map((id) => ({ id })), has_next: true, next_page: (page ?? 1) + 1 });
        const answerNameless = (...titles: string[]) =>
          resolve({ term_posts: titles.map((title) => ({ title })), has_next: true, next_page: 2 });
        // Without has_next the list counts as complete, and loadList sends nothing more.
        const answerWhole = (...ids: number[]) => resolve({ term_posts: ids.map((id) => ({ id })) });
        requests.push({
          page,
          answer,
          answerWhole,
          answerNameless,
          fail: () => reject(new Error('No network')),
        });
      });
    TestBed.configureTestingModule({
      providers: [
        { provide: ActivatedRoute, useValue: { snapshot: { paramMap: new Map([['id', '7']]) } } },
        { provide: ConnectivityProvider, useValue: { appIsOnline, isOnline: async () => appIsOnline.value } },
        { provide: DevicePlatform, useValue: { isPreview: true } },
        { provide: FuncPageLoader, useValue: { load } },
        { provide: FuncProvider, useValue: {} },
      ],
    });
    page = TestBed.createComponent(ListPage).componentInstance;
    await settle();
  });

  it('asks once for a further page, however many want it', async () => {
    requests[0].answer(1, 2);
    await settle();
    // Neither call may be awaited before the answer: both wait for the one open request, and a
    // second request would show up in the list of pages below.
    const both = Promise.all([page.loadList(), page.loadList()]);
    await settle();
    requests[1].answer(3);
    await both;
    expect(requests.map(({ page }) => page)).toEqual([undefined, 2]);
    expect(shown()).toEqual([1, 2, 3]);
  });

  it('keeps a hundred entries for the time without a network, and the page that follows them', async () => {
    const storage = TestBed.inject(KeyValueStorage);
    const ids = Array.from({ length: 101 }, (_, index) => index);
    requests[0].answer(...ids.slice(0, 60));
    await settle();
    // The second page brings the list to 100 entries, which is still stored, with page 3 as next.
    // The third makes 101, so only the shown list grows and the stored copy keeps its 100 entries
    // and its next page.
    for (const further of [ids.slice(60, 100), ids.slice(100)]) {
      const more = page.loadList();
      await settle();
      requests.at(-1)!.answer(...further);
      await more;
      await settle();
      await settle();
    }
    expect(shown()).toEqual(ids);
    const copy = await storage.get<TermResponse>('_7');
    expect(copy?.term_posts).toHaveLength(100);
    expect(copy?.next_page).toBe(3);
  });

  it('does not append a page of the list as it was before a refresh', async () => {
    requests[0].answer(1, 2);
    await settle();
    const more = page.loadList();
    await settle();
    const pulled = pull();
    await settle();
    requests[2].answer(11, 12);
    await pulled;
    // This page belongs to the list that the pull has replaced. It is dropped, and the same
    // loadList call asks again from the new list, which becomes requests[3].
    requests[1].answer(3);
    await settle();
    expect(shown()).toEqual([11, 12]);

    // Whoever asked for more still gets it.
    requests[3].answer(13);
    await more;
    expect(shown()).toEqual([11, 12, 13]);
  });

  it('has something to show when a refresh during the first load fails', async () => {
    const pulled = pull();
    await settle();
    requests[1].fail();
    requests[0].answer(1, 2);
    await settle();
    requests[2].answer(1, 2);
    await pulled;
    expect(shown()).toEqual([1, 2]);
  });

  describe('when the network returns', () => {
    // Both values are emitted in one go, so the request for a new first page is open once this has
    // settled.
    const networkReturns = async () => {
      appIsOnline.next(false);
      appIsOnline.next(true);
      await settle();
    };

    beforeEach(async () => {
      requests[0].answer(1, 2);
      await settle();
    });

    /** Reads two pages of two entries. */
    const readOn = async () => {
      // Not awaited, since the call ends only after the answer given below.
      void page.loadList();
      await settle();
      requests[1].answer(3, 4);
      await settle();
    };

    // In each row the reader has 1, 2, 3, 4 and page 3 comes next. With 2, 3 as the new first
    // page, 4 is kept below it and 1 is gone. Three entries fill one whole page of two, so page 2
    // is asked for again, lest the entry that moved up to it be missed.
    it.each<[what: string, isAtStart: boolean, first: number[], list: number[], next: number]>([
      ['begins anew for a reader at its start', true, [9, 1], [9, 1], 2],
      ['has what is new on top', false, [9, 1], [9, 1, 2, 3, 4], 3],
      ['shows once what has moved to its top', false, [4, 1], [4, 1, 2, 3], 3],
      ['has lost what is gone, and skips nothing for it', false, [2, 3], [2, 3, 4], 2],
      ['begins anew when nothing shows how it goes on', false, [8, 9], [8, 9], 2],
    ])('%s', async (_, isAtStart, first, list, next) => {
      await readOn();
      page.isAtStart = isAtStart;
      await networkReturns();
      requests[2].answer(...first);
      await settle();
      expect(shown()).toEqual(list);

      void page.loadList();
      await settle();
      expect(requests[3].page).toBe(next);
      requests[3].answer(4, 5);
      await settle();
      // The further page may repeat an entry that is already there, such as 4, which must stay in
      // its place and appear once.
      expect(shown()).toEqual([...new Set([...list, 4, 5])]);
    });

    it('goes on behind its last page, though that was a short one', async () => {
      void page.loadList();
      await settle();
      requests[1].answer(3);
      await settle();
      page.isAtStart = false;
      await networkReturns();
      requests[2].answer(1, 2);
      await settle();
      void page.loadList();
      await settle();
      // Three entries at two a page would suggest page 2, but nothing has gone from the list, so
      // the page number it had reached still holds.
      expect(requests[3].page).toBe(3);
    });

    it('looks further down for what has left its top, though it had come to its end', async () => {
      void page.loadList();
      await settle();
      requests[1].answerWhole(3, 4);
      await settle();
      page.isAtStart = false;
      await networkReturns();
      requests[2].answer(2, 3);
      await settle();
      void page.loadList();
      await settle();
      // Entry 1 has left the top, which reopens the finished list at page 2. There 4 is known
      // already and 1 is added at the end.
      expect(requests[3]?.page).toBe(2);
      requests[3].answerWhole(4, 1);
      await settle();
      expect(shown()).toEqual([2, 3, 4, 1]);
    });

    it('asks anew for a page that was on its way when entries before it had gone', async () => {
      await readOn();
      page.isAtStart = false;
      void page.loadList();
      await settle();
      await networkReturns();
      requests[3].answer(2, 3);
      await settle();
      // Page 3 was asked for before entry 1 went. Appending 6 and 7 would leave out 5, which now
      // stands on page 2.
      requests[2].answer(6, 7);
      await settle();
      expect(requests[4].page).toBe(2);
      requests[4].answer(4, 5);
      await settle();
      expect(shown()).toEqual([2, 3, 4, 5]);
    });

    it('begins anew for any reader of a list whose entries have no ids', async () => {
      await readOn();
      page.isAtStart = false;
      await networkReturns();
      // Entries without ids can't be matched with those shown, so the new page replaces the list,
      // and two equal titles both stay.
      requests[2].answerNameless('YES', 'YES');
      await settle();
      expect(page.details().map(({ title }) => title)).toEqual(['YES', 'YES']);
    });

    it('shows what is new to any reader of a list that has no further pages', async () => {
      page.isAtStart = false;
      await networkReturns();
      requests[1].answerWhole(3, 2);
      await settle();
      expect(shown()).toEqual([3, 2]);
    });

    it('asks again for a further page that has failed', async () => {
      void page.loadList();
      await settle();
      // The failure is only remembered. Once the network is back, the new first page is
      // requests[2], and the further page follows it as requests[3].
      requests[1].fail();
      await networkReturns();
      requests[2].answer(1, 2);
      await settle();
      requests[3].answer(3);
      await settle();
      expect(shown()).toEqual([1, 2, 3]);
    });
  });

  it('does not change for an empty page, and can still be scrolled for the one after it', async () => {
    requests[0].answer(1, 2);
    await settle();
    const before = page.details();
    void page.loadList();
    await settle();
    requests[1].answer();
    await settle();
    // The same array, not just an equal one: whatever depends on it isn't told of a change. The
    // next page number has still moved on to 3.
    expect(page.details()).toBe(before);

    void page.loadList();
    await settle();
    expect(requests[2].page).toBe(3);
  });

  it('is free again after a while when it was pulled, and shows the late answer', async () => {
    requests[0].answer(1, 2);
    await settle();
    // Only after the last settle, whose timer would not fire by itself from here on. Advancing by
    // 0 takes its place below.
    vi.useFakeTimers();
    const complete = vi.fn();
    void pull(complete);
    await vi.advanceTimersByTimeAsync(9_000);
    expect(complete).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(1_000);
    expect(complete).toHaveBeenCalled();
    // The spinner has been released after ten seconds, but the request is still open and its
    // answer still replaces the list.
    requests[1].answer(11, 12);
    await vi.advanceTimersByTimeAsync(0);
    expect(shown()).toEqual([11, 12]);
    vi.useRealTimers();
  });
});
