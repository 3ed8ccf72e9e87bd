import { ElementRef } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute, convertToParamMap } from '@angular/router';
import { FuncProvider } from '@core/actions/func-provider';
import { ApiService } from '@core/backend/api-service';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { LanguageProvider } from '@core/client/language-provider';
import { HandOver } from '@core/navigation/hand-over';
import { UserData } from '@core/user/user-data';
import { DevicePlatform } from '@device/device-platform';
import SearchPage from './search.page';

describe('SearchPage', () => {
  it('runs a search that a home page has handed over once, for the user and in the language', async () => {
    const getWithToken = vi.fn().mockResolvedValue({ posts: [], post_count: 0 });
    TestBed.configureTestingModule({
      providers: [
        { provide: ActivatedRoute, useValue: { snapshot: { paramMap: convertToParamMap({}) } } },
        { provide: ApiService, useValue: { getWithToken } },
        { provide: ConnectivityProvider, useValue: { isOnline: () => Promise.resolve(true) } },
        { provide: DevicePlatform, useValue: { isPreview: true } },
        { provide: ElementRef, useValue: new ElementRef(document.body) },
        { provide: FuncProvider, useValue: {} },
      ],
    });
    await TestBed.inject(UserData).setUser({ id: 501 });
    TestBed.inject(LanguageProvider).setDefaultLanguage('indonesia');
    TestBed.inject(HandOver).global_search_query.set('kopi & teh');

    const page = TestBed.runInInjectionContext(() => new SearchPage());
    page.ionViewWillEnter();
    await vi.waitFor(() => expect(page['resultString']()).toContain("'kopi & teh'"));
    page.ionViewWillEnter();
    await TestBed.inject(UserData).getUser();

    const sent = { query: 'kopi & teh', user_id: 501, lang: 'indonesia' };
    expect(getWithToken.mock.calls).toEqual([['search_in_app', sent]]);
  });
});
