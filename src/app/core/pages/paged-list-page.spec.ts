import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import type { RefresherCustomEvent } from '@ionic/angular';
import { FuncProvider } from '@core/actions/func-provider';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { ContentParams, FuncPageLoader } from '@core/backend/func-page-loader';
import { DevicePlatform } from '@device/device-platform';
import { TermListPage } from './term-list-page';

@Component({ template: '' })
class ListPage extends TermListPage {
  protected override readonly loadsOn = 'once';
}

/** A request that waits for its answer: these posts, with more to come. */
interface Request {
  page?: number;
  answer(...ids: number[]): void;
  fail(): void;
}

describe('A paged list', () => {
  let requests: Request[];
  let page: ListPage;
  const shown = () => page.details().map(({ id }) => id);
  const pull = () =>
    page.doRefresh({ target: { complete: () => undefined } } as unknown as RefresherCustomEvent);
  const settle = () => new Promise((resolve) => setTimeout(resolve));

  beforeEach(async () => {
    requests = [];
    const load = (_id: string, _type: string, { page }: ContentParams) =>
      new Promise((resolve, reject) => {
        const answer = (...ids: number[]) =>
          resolve({ term_posts: ids.map((id) => ({ id })), has_next: true, next_page: (page ?? 1) + 1 });
        requests.push({ page, answer, fail: () => reject(new Error('No network')) });
      });
    TestBed.configureTestingModule({
      providers: [
        { provide: ActivatedRoute, useValue: { snapshot: { paramMap: new Map([['id', '7']]) } } },
        { provide: ConnectivityProvider, useValue: { isOnline: async () => true } },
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
    const both = Promise.all([page.loadList(), page.loadList()]);
    await settle();
    requests[1].answer(3);
    await both;
    expect(requests.map(({ page }) => page)).toEqual([undefined, 2]);
    expect(shown()).toEqual([1, 2, 3]);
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
});
