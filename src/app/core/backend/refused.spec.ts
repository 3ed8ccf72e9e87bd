/*
 * Checks isRefused on whole answers: false, as a boolean or as text, refuses, and so does a result
 * text other than 'success'.
 */
import { isRefused } from './refused';

it.each([
  [{ success: false }, true],
  [{ success: 'false' }, true],
  [{ result: false }, true],
  [{ success: true, result: 'failed' }, true],
  [{ result: 'success' }, false],
  [{ success: true, result: { id: 1 } }, false],
  [{}, false],
  [null, false],
])('%j is a refusal: %s', (answer, expected) => {
  expect(isRefused(answer as object)).toBe(expected);
});
