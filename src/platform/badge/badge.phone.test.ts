import * as Notifications from 'expo-notifications';
import { system } from '../system';
import { badge } from '.';

test("on Android, clearing the badge removes the tray's messages, and not its reminders", async () => {
  const presented: jest.Mock = jest.mocked(Notifications.getPresentedNotificationsAsync);
  presented.mockResolvedValue([
    { request: { identifier: 'message', trigger: null } },
    { request: { identifier: 'reminder', trigger: { type: 'date' } } },
  ]);
  badge.setCount(0);
  await new Promise(setImmediate);
  expect(jest.mocked(Notifications.dismissNotificationAsync).mock.calls).toEqual(system.isAndroid ? [['message']] : []);
  expect(Notifications.setBadgeCountAsync).toHaveBeenCalledTimes(system.isAndroid ? 0 : 1);
});
