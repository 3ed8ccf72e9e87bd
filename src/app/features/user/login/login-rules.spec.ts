import { readPhoneNumber, textForMissing, textForPhoneRefusal, textForRefusal } from './login-rules';
import { loginTexts, type LoginText } from './login-texts';

const words = (text: LoginText | undefined) => text && loginTexts[text][0];

describe('What the login page tells the user', () => {
  it.each([
    ['email', '', 'kopi', 'Email and password must be filled.'],
    ['email', 'a@b.example', '', 'Wrong email or password'],
    ['username', '', '', 'Username and password must be filled'],
    ['username', 'sanna', '', 'Wrong username or password'],
    ['phone', '', 'kopi', 'Phone number and password must be filled.'],
    ['phone', 'sanna', 'kopi', 'Phone number and password must be filled.'],
    ['phone', '0812', '', 'Phone number and password must be filled.'],
    ['phone', '0812', 'kopi', undefined],
  ] as const)('by %s: "%s" with password "%s"', (mode, name, password, text) => {
    expect(words(textForMissing(mode, name, password))).toBe(text);
  });

  it.each([
    ['unapproved', 'Your account has not been approved by our Administrator.'],
    ['unverified_account', 'Failed to login. Please verify your account and retry login.'],
    ['not_verified', 'Your phone number has not been verified'],
    ['wrong_phone_number', 'Wrong phone number or password'],
    ['has_been_verified', 'Your account has been verified'],
    ['something new', 'Wrong email or password'],
    [undefined, 'Wrong email or password'],
  ])('refused as %s', (status_code, text) => {
    expect(words(textForRefusal(status_code))).toBe(text);
  });

  it.each([
    ['invalid', 'Invalid Phone Number'],
    ['blacklist', 'Invalid Phone Number'],
    ['taken', 'Phone number already used'],
    [undefined, 'Phone number already used'],
  ])('a phone number refused as %s', (status, text) => {
    expect(words(textForPhoneRefusal(status))).toBe(text);
  });
});

it.each([
  ['08123456789', 8123456789],
  ['0812-3456 789', 8123456789],
  ['+62 812-3456-789', 8123456789],
  [' +62 (0)812 3456 789', 8123456789],
  ['62', 62],
  ['+62', undefined],
  ['', undefined],
  ['-', undefined],
])('reads the phone number "%s"', (text, number) => {
  expect(readPhoneNumber(text)).toBe(number);
});
