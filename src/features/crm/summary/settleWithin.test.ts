import { settleWithin } from './settleWithin';

test('a step that hangs or fails is logged, and holds nothing up beyond the limit', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});

  await settleWithin(10, { sync: new Promise(() => {}), read: Promise.reject(new Error('No')), skipped: false });
  expect(warn.mock.calls.map(([line]) => line)).toEqual(['🔄 read failed:', '🔄 sync failed:']);
  warn.mockRestore();
});
