import { HttpError } from '@/core/http';
import { failureTextOf } from './failures';

test.each([
  [401, 'wrong_password_or_user'],
  [500, 'wrong_password_or_user'],
  [429, 'too_many_requests'],
  [503, 'error'],
])('a sign-in answered %i is told as %s', (status, text) => {
  expect(failureTextOf(new HttpError('', { status, statusText: '' }, null), 'wrong_password_or_user')).toBe(text);
});
