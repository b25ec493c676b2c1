/*
 * Checks captcha tokens against a fixed clock, on both sides of the counter's wrap.
 */
import { isValidCaptcha } from './captcha';

/** Ten seconds after the counter has wrapped. */
const now = 1_800_000_010_000;

// Now counts as 10. Counter 999990 is 899,980 away, or 20 across the wrap; 100610 is 600 away,
// beyond the 300 allowed.
test.each([
  ['made just now', '1000104242', true],
  ['made before the counter wrapped', '9999904242', true],
  ['made by a clock ten minutes fast', '1006104242', false],
  ['without its random digits', '100010', false],
  ['missing', undefined, false],
])('a token %s', (_, token, isValid) => {
  expect(isValidCaptcha(token, now)).toBe(isValid);
});
