import { TestBed } from '@angular/core/testing';
import { DevicePlatform } from '@device/device-platform';
import { UserData } from './user-data';
import { WaysIn } from './ways-in';

it.each([
  ['the next one', () => TestBed.inject(WaysIn).begin()],
  ['a sign-out', () => TestBed.inject(UserData).removeUser()],
])('a way in counts until %s', async (_, happen) => {
  const platform = { provide: DevicePlatform, useValue: { isPreview: true } };
  TestBed.configureTestingModule({ providers: [platform] });
  const isLast = TestBed.inject(WaysIn).begin();
  expect(isLast()).toBe(true);
  await happen();
  expect(isLast()).toBe(false);
});
