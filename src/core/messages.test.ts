import { simulator } from '@/platform/simulator';
import { flashMessages, showMessage } from './messages';

test.each([
  [{ message: 'x'.repeat(10) }, { duration: 2000 }],
  [{ message: 'x'.repeat(50) }, { duration: 3500 }],
  [{ message: 'x'.repeat(200) }, { duration: 7000 }],
  [{ message: '  ', fallbackMessage: 'Failed' }, { message: 'Failed' }],
])('%j shows %j', (options, expected) => {
  showMessage(options);
  expect(flashMessages.getCurrent()).toMatchObject(expected);
});

test('a blank message and an Android toast leave the host alone', () => {
  const before = flashMessages.getCurrent();
  showMessage({ message: ' ' });
  simulator.write('device', { os: 'android' });
  showMessage({ message: 'Saved' });
  expect(flashMessages.getCurrent()).toBe(before);
  expect(simulator.callsTo('toast.show')).toEqual([['Saved']]);
});
