import { TestBed } from '@angular/core/testing';
import { getPostMeta } from '@core/data/meta';
import { CompanyUser } from '@core/data/records';
import { DevicePlatform } from '@device/device-platform';
import { UserData } from './user-data';

beforeEach(() => {
  const platform = { provide: DevicePlatform, useValue: { isPreview: true } };
  TestBed.configureTestingModule({ providers: [platform] });
});

it('makes one change after another, for the user whom each was meant for', async () => {
  const userData = TestBed.inject(UserData);
  const metas = ['old', 'newer'].map((value) => ({ key: 'u_profile_pic', value }));
  await userData.setUser({ id: 7, company_user_meta: metas });

  await Promise.all([
    userData.changeMetas('7' as unknown as number, { u_profile_pic: 'newest' }),
    userData.changeMetas(7, { loyalty_connect: 'YES' }),
    userData.changeMetas(8, { loyalty_connect: 'NO' }),
  ]);
  const { company_user_meta } = (await userData.getUser())!;
  expect(company_user_meta?.map(({ value }) => value)).toEqual(['old', 'newest', 'YES']);
  expect(getPostMeta(company_user_meta, 'u_profile_pic')).toBe('newest');
});

it('brings back nobody who has signed out', async () => {
  const userData = TestBed.inject(UserData);
  await userData.setUser({ id: 7 });
  const late = userData.changeUser(7, (user) => ({ ...user, username: 'Ghost' }));
  await userData.removeUser();
  await late;
  expect(await userData.getUser()).toBeUndefined();
});

it('tells users without an id apart by their sessions', async () => {
  const userData = TestBed.inject(UserData);
  await userData.setUser({ session_id: 'second' } as CompanyUser);
  for (const key of ['second', 'first', undefined!]) {
    await userData.changeUser(key, (user) => ({ ...user, username: `${user.username ?? ''}${key}` }));
  }
  expect((await userData.getUser())?.username).toBe('second');
});
