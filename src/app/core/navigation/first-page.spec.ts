import { TestBed } from '@angular/core/testing';
import { AppData } from '@core/client/app-data';
import { DataOption, Options } from '@core/client/data-option';
import { UserData } from '@core/user/user-data';
import { DevicePlatform } from '@device/device-platform';
import { FirstPage } from './first-page';
import { pathOf } from './page-request';

const article = 'article-detail-1/101';
const invitation = 'custom-register?rc=A/7';
const required = { login_required: 'YES' };
const maintained = { maintenance_enabled: 'YES' };

it.each<[string, Options, 'guest' | 'member', string | undefined, string | undefined]>([
  [article, {}, 'guest', article, '/home-1/1'],
  [article, required, 'member', article, '/home-1/1'],
  [article, required, 'guest', undefined, '/login-1'],
  [invitation, required, 'guest', invitation, '/login-1'],
  [invitation, { ...required, ...maintained }, 'guest', undefined, '/maintenance'],
  [article, maintained, 'member', undefined, '/maintenance'],
])(
  'who comes for %s, with %o, as a %s, gets %s at first, and %s after that',
  async (url, options, who, ...pages) => {
    TestBed.configureTestingModule({
      providers: [{ provide: DevicePlatform, useValue: { isPreview: true } }],
    });
    Object.assign(TestBed.inject(AppData), { homeTemplate: 'home-1', homeId: '1' });
    TestBed.inject(DataOption).setOptions(options);
    if (who === 'member') await TestBed.inject(UserData).setUser({ id: 501 });

    const firstPage = TestBed.inject(FirstPage);
    firstPage.destination = { url };
    expect([firstPage.takeDestination()?.url, pathOf(firstPage.page!)]).toEqual(pages);
    expect(firstPage.destination).toEqual(pages[0] ? undefined : { url });
  },
);
