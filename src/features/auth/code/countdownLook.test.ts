import { countdownLook } from './countdownLook';

test.each([
  [61, '1:01', 'textLight'],
  [60, '1:00', 'countdownLow'],
  [30, '0:30', 'countdownCritical'],
])('%i seconds read %s in %s', (seconds, text, colorName) => {
  expect(countdownLook(seconds)).toMatchObject({ text, colorName });
});
