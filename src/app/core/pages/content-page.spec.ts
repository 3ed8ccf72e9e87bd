import { Component, signal, Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import { BehaviorSubject } from 'rxjs';
import { FuncProvider } from '@core/actions/func-provider';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { FuncPageLoader } from '@core/backend/func-page-loader';
import { UserData } from '@core/user/user-data';
import { DevicePlatform } from '@device/device-platform';
import { ContentPage } from './content-page';
import { PagedAnswer, PagedListPage } from './paged-list-page';

interface Answer extends PagedAnswer {
  words?: string[];
}

@Component({ selector: 'app-plain', template: '' })
class PlainPage extends ContentPage<Answer> {
  protected override readonly about = ['words'] as const;
  readonly title = signal('');
  readonly shown = this.answer;
}

@Component({ selector: 'app-for-all', template: '' })
class PageForAll extends PlainPage {
  protected override readonly isForAll = true;
}

@Component({ selector: 'app-named', template: '' })
class PageInTheUsersName extends PageForAll {
  protected override async params() {
    return { user_id: (await this.userData.getUser())?.id };
  }
}

@Component({ selector: 'app-plain-list', template: '' })
class PlainList extends PagedListPage<Answer, string> {
  protected override readonly about = ['words'] as const;
  readonly title = signal('');
  readonly shown = this.answer;
}

const pages = {
  'a page that says nothing': PlainPage,
  'a page for all': PageForAll,
  'a page for all, asked for in the user’s name,': PageInTheUsersName,
};
const people = { Ann: { id: 1 }, Ben: { id: 2 }, 'a guest': undefined };

describe('The copy of a page', () => {
  let appIsOnline: BehaviorSubject<boolean>;
  let answers: ((answer: Answer) => void)[];
  const settle = () => new Promise((resolve) => setTimeout(resolve));
  const signIn = (name: keyof typeof people) => {
    const user = people[name];
    return user ? TestBed.inject(UserData).setUser(user) : TestBed.inject(UserData).removeUser();
  };

  beforeEach(() => {
    appIsOnline = new BehaviorSubject(true);
    answers = [];
    const load = () => new Promise((resolve) => answers.push(resolve));
    TestBed.configureTestingModule({
      providers: [
        { provide: ActivatedRoute, useValue: { snapshot: { paramMap: new Map([['id', '7']]) } } },
        { provide: ConnectivityProvider, useValue: { appIsOnline, isOnline: async () => appIsOnline.value } },
        { provide: DevicePlatform, useValue: { isPreview: true } },
        { provide: FuncPageLoader, useValue: { load } },
        { provide: FuncProvider, useValue: {} },
      ],
    });
  });

  async function open<Page>(page: Type<Page>): Promise<Page> {
    const { componentInstance } = TestBed.createComponent(page);
    await settle();
    return componentInstance;
  }

  async function wordsWithoutNetwork(page: Type<PlainPage | PlainList>): Promise<string[] | undefined> {
    appIsOnline.next(false);
    return (await open(page)).shown()?.words;
  }

  it.each<[keyof typeof pages, asker: keyof typeof people, reader: keyof typeof people, isThere: boolean]>([
    ['a page that says nothing', 'Ann', 'Ann', true],
    ['a page that says nothing', 'Ann', 'Ben', false],
    ['a page that says nothing', 'Ann', 'a guest', false],
    ['a page that says nothing', 'a guest', 'a guest', false],
    ['a page that says nothing', 'a guest', 'Ben', false],
    ['a page for all', 'Ann', 'Ben', true],
    ['a page for all', 'a guest', 'Ben', true],
    ['a page for all, asked for in the user’s name,', 'Ann', 'Ann', true],
    ['a page for all, asked for in the user’s name,', 'Ann', 'Ben', false],
    ['a page for all, asked for in the user’s name,', 'a guest', 'Ben', true],
  ])('of %s that %s has seen is there for %s: %s', async (page, asker, reader, isThere) => {
    await signIn(asker);
    await open(pages[page]);
    answers[0]({ words: ['Hello'] });
    await settle();
    await signIn(reader);
    expect(await wordsWithoutNetwork(pages[page])).toEqual(isThere ? ['Hello'] : undefined);
  });

  it('is nobody’s when its user has left before the answer came', async () => {
    await signIn('Ann');
    await open(PlainPage);
    await signIn('Ben');
    answers[0]({ words: ['For Ann'] });
    await settle();
    expect(await wordsWithoutNetwork(PlainPage)).toBeUndefined();
    await signIn('Ann');
    expect(await wordsWithoutNetwork(PlainPage)).toBeUndefined();
  });

  it('is not the next user’s when a list has grown below another page', async () => {
    await signIn('Ann');
    const list = await open(PlainList);
    answers[0]({ words: ['For Ann'], has_next: true, next_page: 2 });
    await settle();
    void list.loadList();
    await settle();
    await signIn('Ben');
    answers[1]({ words: ['For Ann, too'] });
    await settle();
    expect(await wordsWithoutNetwork(PlainList)).toBeUndefined();
  });

  it('was for all before the page became personal, and is shown to nobody now', async () => {
    await open(PageForAll);
    answers[0]({ words: ['Whose?'] });
    await settle();
    await signIn('Ben');
    expect(await wordsWithoutNetwork(PlainPage)).toBeUndefined();
  });
});
