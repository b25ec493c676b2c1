import { createWindowStack } from './windowStack';

const TIMEOUT = 700;

function stackWith(...ids: string[]) {
  const stack = createWindowStack({ dismissMs: TIMEOUT });
  for (const id of ids) stack.open(id);
  return stack;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a window waits until the one that is leaving has been dismissed', () => {
  const stack = stackWith('modal', 'first');
  stack.close('first', 200);
  stack.open('second');

  jest.advanceTimersByTime(200);
  expect([stack.statusOf('first'), stack.statusOf('second')]).toEqual(['dismissing', 'absent']);

  stack.dismissed('first');
  expect([stack.statusOf('second'), stack.presenterOf('second')]).toEqual(['shown', 'modal']);
});

test('a window is dismissed only after those that it presents', () => {
  const stack = stackWith('modal', 'sheet');
  stack.close('modal', 0);
  stack.close('sheet', 200);

  jest.advanceTimersByTime(200);
  expect([stack.statusOf('modal'), stack.statusOf('sheet')]).toEqual(['shown', 'dismissing']);

  stack.dismissed('sheet');
  expect(stack.statusOf('modal')).toBe('dismissing');
});

test.each([
  ['while it slides out', 100],
  ['during a dismissal whose end is never reported', 300],
])('a window that is asked for again %s shows', (_, elapsed) => {
  const stack = stackWith('sheet');
  stack.close('sheet', 200);
  jest.advanceTimersByTime(elapsed);
  stack.open('sheet');

  jest.runAllTimers();
  expect(stack.statusOf('sheet')).toBe('shown');
});

test('a window that is closed before its turn never shows, and one that is unmounted frees the queue once it has left', () => {
  const stack = stackWith('leaving');
  stack.close('leaving', 200);
  stack.open('withdrawn');
  stack.open('next');
  stack.close('withdrawn', 200);
  stack.unmounted('leaving', 500);
  expect(stack.statusOf('next')).toBe('absent');

  jest.advanceTimersByTime(500);
  expect([stack.statusOf('withdrawn'), stack.statusOf('next'), stack.presenterOf('next')]).toEqual([
    'absent',
    'shown',
    undefined,
  ]);
});

test('a window that the system refuses lets the next one pass, and shows when it is tried again', () => {
  const stack = createWindowStack({ appearMs: 2000, dismissMs: TIMEOUT });
  stack.open('refused');
  stack.open('next');
  expect([stack.statusOf('refused'), stack.statusOf('next')]).toEqual(['shown', 'absent']);

  jest.advanceTimersByTime(2000);
  expect([stack.statusOf('refused'), stack.statusOf('next'), stack.presenterOf('next')]).toEqual([
    'kept',
    'shown',
    undefined,
  ]);

  stack.appeared('next');
  jest.advanceTimersByTime(500);
  stack.appeared('refused');
  jest.runAllTimers();
  expect([stack.statusOf('refused'), stack.presenterOf('refused')]).toEqual(['shown', 'next']);
});

test('while the stack is held, windows close but none opens', () => {
  const stack = stackWith('open');
  const release = stack.hold();
  stack.open('later');
  stack.close('open', 0);
  jest.advanceTimersByTime(TIMEOUT);
  expect([stack.statusOf('open'), stack.statusOf('later')]).toEqual(['absent', 'absent']);

  release();
  expect(stack.statusOf('later')).toBe('shown');
});

test('windows that were set aside return upon each other, in whichever order they are asked for again', () => {
  const stack = stackWith('form', 'picker', 'closed');
  const look = () => ['form', 'picker', 'closed'].map((id) => [stack.statusOf(id), stack.presenterOf(id)]);
  for (const id of ['picker', 'closed', 'form']) stack.setAside(id, 500);
  stack.close('closed', 200);
  expect(look()).toEqual([
    ['kept', undefined],
    ['kept', 'form'],
    ['absent', undefined],
  ]);

  jest.advanceTimersByTime(500);
  stack.open('picker');
  expect(stack.isAnyShown()).toBe(false);
  stack.open('form');
  expect(look().slice(0, 2)).toEqual([
    ['shown', undefined],
    ['shown', 'form'],
  ]);
});

test('a window does not wait for one that has gone with its screen', () => {
  const stack = stackWith('form', 'picker');
  for (const id of ['form', 'picker']) stack.setAside(id, 0);
  stack.open('picker');
  stack.unmounted('form', 0);
  expect([stack.statusOf('picker'), stack.presenterOf('picker')]).toEqual(['shown', undefined]);
});
