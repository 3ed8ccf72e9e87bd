/*
 * Pins down the three pure functions behind the personal card: how codes are grouped, which
 * answers are shown in which order, and what a referral message says.
 */
import { CustomFormField } from '@core/forms/field';
import { groupedCode, personalInformation, referralMessage } from './personal-information';

// Groups are runs of four word characters, so a hyphen starts the count again: in "AB-CDEFG" the
// first full run is CDEF. The space after a complete last group is trimmed.
it.each([
  ['1234567812345678', '1234 5678 1234 5678'],
  ['ABCDEF', 'ABCD EF'],
  ['AB-CDEFG', 'AB-CDEF G'],
  ['', ''],
])('%s is read out as "%s"', (code, shown) => {
  expect(groupedCode(code)).toBe(shown);
});

it('tells what the profile may show, in the order in which it was answered', () => {
  const field = (field_key: string, more: Partial<CustomFormField> = {}): CustomFormField => ({
    field_key,
    field_name: field_key,
    type: 'text',
    ...more,
  });
  // The club field is hidden and still expected, because hidden is not checked for group codes.
  const fields = [
    field('club', { type: 'user_group_referral_code', hidden: 'yes' }),
    field('mug'),
    field('mobile', { type: 'phone_number', column_show: 'profile' }),
    field('secret', { hidden: 'yes' }),
    field('source', { column_show: 'register' }),
    field('empty', { column_show: 'all' }),
  ];
  // This order, not that of the fields, puts mobile before mug. The incomplete JSON has to come
  // back unchanged.
  const answers = { mobile: '{"phone_code":"62"', source: 'a poster', empty: '', secret: 'x', mug: 'Bucket' };
  const user = {
    id: 1,
    user_group_referral_code: 'REEF',
    company_user_meta: Object.entries(answers).map(([key, value]) => ({ key, value })),
  };

  const shown = personalInformation(fields, user);
  expect(shown.map(({ field_name, value }) => [field_name, value])).toEqual([
    ['mobile', answers.mobile],
    ['mug', 'Bucket'],
    ['club', 'REEF'],
  ]);
  expect(personalInformation(fields, { id: 2 })).toEqual([]);
});

it('leads friends to the registration, with the code', () => {
  const user = { id: 1, referral_code: 'A&B', share_referral_code_message: 'Join me' };
  expect(referralMessage(user, '', 'Register')).toBe('Join me');
  expect(referralMessage(user, 'https://app.example/', 'Register')).toBe(
    'Join me\r\nRegister: https://app.example/custom-register?rc=A%26B',
  );
});
