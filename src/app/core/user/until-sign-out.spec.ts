import { TestBed } from '@angular/core/testing';
import { DevicePlatform } from '@device/device-platform';
import { KeyValueStorage } from '@device/key-value-storage';
import { untilSignOut } from './until-sign-out';
import { UserData } from './user-data';

const ann = { id: 1 };
const ben = { id: 2 };

beforeEach(() => {
  const platform = { provide: DevicePlatform, useValue: { isPreview: true } };
  TestBed.configureTestingModule({ providers: [platform] });
});

const begin = () => TestBed.runInInjectionContext(() => untilSignOut(() => 'nothing'));

it.each([
  ['a guest who signs in', [undefined, ann], 'begun'],
  ['a user whose record changes', [ann, { ...ann, username: 'Ann' }], 'begun'],
  ['a user who signs out', [ann, undefined], 'nothing'],
  ['the next user', [ann, undefined, ben], 'nothing'],
  ['the same user, signed in anew', [ann, undefined, ann], 'nothing'],
  ['whoever follows a guest who had signed in', [undefined, ann, undefined], 'nothing'],
])('%s finds what the first one has left, though nobody looks meanwhile', async (_, users, found) => {
  const userData = TestBed.inject(UserData);
  const [first, ...others] = users;
  if (first) await userData.setUser(first);
  const value = begin();
  value.set('begun');
  for (const user of others) await (user ? userData.setUser(user) : userData.removeUser());
  expect(value()).toBe(found);
});

it('takes what is entered after somebody has left, and before anybody has looked', async () => {
  const value = begin();
  value.set('begun');
  await TestBed.inject(UserData).removeUser();
  value.set('anew');
  expect(value()).toBe('anew');
});

it('keeps what is begun before the user of an earlier run is known', async () => {
  TestBed.inject(KeyValueStorage).set('logged_in_user', ann);
  const value = begin();
  value.set('begun');
  await vi.waitFor(() => expect(TestBed.inject(UserData).user()).toEqual(ann));
  expect(value()).toBe('begun');
});
