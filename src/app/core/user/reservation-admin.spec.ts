import { TestBed } from '@angular/core/testing';
import { DataOption } from '@core/client/data-option';
import { ReservationAdmin } from './reservation-admin';
import { UserData } from './user-data';

it.each([
  [3, '["3", "7"]', true],
  ['7', '[3, 7]', true],
  [30, '["3"]', false],
  [3, undefined, false],
  [3, '3, 7', false],
  ['', '[""]', false],
  [null, '["null"]', false],
])('a user of the group %j administers reservations for %j: %s', (group, groups, isAdmin) => {
  const user = () => ({ id: 1, company_user_group_id: group });
  TestBed.configureTestingModule({ providers: [{ provide: UserData, useValue: { user } }] });
  TestBed.inject(DataOption).setOptions({ reservation_admin: groups });
  expect(TestBed.inject(ReservationAdmin).isSignedIn()).toBe(isAdmin);
});
