/*
 * Tests how `useVerifiedField` judges a value, using fake timers and server tests that are
 * answered by hand. `renderField` collects the started tests in `tests` and the latest reports to
 * the form in `told`. Its `type` changes the value and lets the debounce run out, after which a
 * case answers a test or marks a value as verified. The cases cover values that need no test, late
 * answers, failing tests and remembered values.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { TextKey } from '@/locales';
import { useVerifiedField } from './useVerifiedField';

type Answer = { objection?: TextKey };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A field that was opened with "own". A value is well-formed from three characters on. */
function renderField({ isRequired = true, remembersVerified = false } = {}) {
  const tests: { value: string; answer(answer: Answer | Promise<Answer>): void }[] = [];
  // Both start as false, so a true can only come from a report by the hook.
  const told = { isValid: false, isVerified: false };
  const { result, rerender } = renderHook(
    (value: string) =>
      useVerifiedField({
        value,
        initialValue: 'own',
        isRequired,
        remembersVerified,
        isWellFormed: value.length >= 3,
        malformedText: 'valid_email',
        // The promise stays pending until a case calls `answer`, which lets answers arrive in any
        // order.
        test: () => new Promise<Answer>((answer) => tests.push({ value, answer })),
        setIsValid: (isValid) => Object.assign(told, { isValid }),
        onVerified: (isVerified) => Object.assign(told, { isVerified }),
      }),
    { initialProps: 'own' },
  );

  async function type(...values: string[]) {
    // No time passes between the values, so only the last one outlives the 500 ms debounce.
    for (const value of values) rerender(value);
    await act(() => jest.advanceTimersByTimeAsync(500));
  }
  return { field: result, tests, told, type };
}

// An empty value passes only if the field is optional, while "x" is malformed even then.
test.each([
  ['own', true, { isValid: true, isVerified: true }],
  ['', false, { isValid: true, isVerified: true }],
  ['', true, { isValid: false, isVerified: false }],
  ['x', false, { isValid: false, isVerified: false }],
])('"%s" (required: %s) is judged without a test', async (value, isRequired, expected) => {
  const { tests, told, type } = renderField({ isRequired });
  // Going through "other" makes the field leave its initial value first. "other" is replaced
  // before its delay ends, so it starts no test either.
  await type('other', value);
  expect([told, tests]).toEqual([expected, []]);
});

test('late answers about an earlier value mark the present one neither taken nor verified', async () => {
  const { field, tests, told, type } = renderField({ remembersVerified: true });
  await type('fir', 'first');
  await type('second');
  expect(tests.map(({ value }) => value)).toEqual(['first', 'second']);

  // The answers come in reverse: "second" is cleared, then "first" gets an objection and is proven
  // by its code. Neither may touch "second", which still needs its own code.
  await act(async () => {
    tests[1]?.answer({});
    tests[0]?.answer({ objection: 'valid_email21' });
    field.current.markVerified('first');
  });
  expect(told).toEqual({ isValid: true, isVerified: false });
  expect(field.current.offersCode).toBe(true);
});

test.each(['fails', 'hangs'])('a test that %s ends the spinner and offers the code', async (course) => {
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  const { field, tests, type } = renderField();
  await type('new');
  await act(async () => {
    // A hanging test gets no answer at all, so the deadline around it has to end it within these
    // 15 seconds.
    if (course === 'fails') tests[0]?.answer(Promise.reject(new Error('down')));
    else await jest.advanceTimersByTimeAsync(15_000);
  });
  expect(field.current).toMatchObject({ isTesting: false, offersCode: true });
});

test.each([true, false])('coming back to a verified value counts if the field remembers: %s', async (remembers) => {
  const { field, told, type } = renderField({ remembersVerified: remembers });
  await type('new');
  act(() => field.current.markVerified('new'));
  expect(told.isVerified).toBe(true);

  // While "newer" is in the field, a hook that does not remember drops its mark, so "new" has to
  // be proven again.
  await type('newer', 'new');
  expect(told.isVerified).toBe(remembers);
});
