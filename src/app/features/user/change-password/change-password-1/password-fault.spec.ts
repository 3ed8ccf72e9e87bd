/*
 * Checks which fault is reported first, that case and a trailing blank make passwords differ, and
 * that blanks alone will do.
 */
import { passwordFault } from './password-fault';

it.each([
  ['', 'secret', 'secret', 'empty'],
  ['old', 'short', 'Short', 'different'],
  ['old', 'short', 'short', 'short'],
  ['old', 'secret', 'secret ', 'different'],
  [' ', '      ', '      ', undefined],
])('from "%s" to "%s", then "%s": %s', (old_password, new_password, confirm_password, fault) => {
  expect(passwordFault({ old_password, new_password, confirm_password })).toBe(fault);
});
