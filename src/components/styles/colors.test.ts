/*
 * Checks that `withOpacity` reads hex and rgb colours, replaces their own alpha and turns
 * `transparent` into black.
 */
import { withOpacity } from './colors';

test.each([
  ['#58B1FF', 'rgba(88,177,255,0.2)'],
  ['#F8F8F8E6', 'rgba(248,248,248,0.2)'],
  ['#FA0', 'rgba(255,170,0,0.2)'],
  ['rgba(33, 33, 33, 0.5)', 'rgba(33,33,33,0.2)'],
  ['transparent', 'rgba(0,0,0,0.2)'],
])('%s at a fifth is %s', (color, faded) => {
  expect(withOpacity(color, 0.2)).toBe(faded);
});
