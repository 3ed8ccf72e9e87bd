import { getPostMeta } from '@core/data/meta';
import { withPoints } from './membership';

const user = {
  id: 1,
  points: { approved_points: 5, lifetime_points: 9 },
  company_user_group: { name: 'Crew' },
};
const points = { approved_points: 40, lifetime_points: 90, loyalty_balance: 0, loyalty_reward: 3 };

it('takes the points and the group from the client', () => {
  expect(withPoints(user, { loyalty_connect: 'NO', points, user_group: 'Islander' })).toEqual({
    id: 1,
    points: { approved_points: 40, lifetime_points: 90 },
    company_user_group: { name: 'Islander' },
  });
  expect(withPoints(user, {})).toEqual(user);
});

it('takes nothing but balance and reward from a loyalty programme', () => {
  const { company_user_meta, ...rest } = withPoints(user, { loyalty_connect: 'YES', points, user_group: '' });
  expect(rest).toEqual(user);
  expect(['loyalty_balance', 'loyalty_reward'].map((key) => getPostMeta(company_user_meta, key))).toEqual([
    '0',
    '3',
  ]);
});
