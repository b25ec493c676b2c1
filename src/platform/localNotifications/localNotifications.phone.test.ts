import * as Notifications from 'expo-notifications';
import { localNotifications } from '.';

const subscribe: jest.Mock = jest.mocked(Notifications.addNotificationResponseReceivedListener);
const lastResponse: jest.Mock = jest.mocked(Notifications.getLastNotificationResponse);

const response = (identifier: string, type: string, actionIdentifier = Notifications.DEFAULT_ACTION_IDENTIFIER) => ({
  actionIdentifier,
  notification: { date: 1, request: { identifier, trigger: { type }, content: { data: { eventId: identifier } } } },
});

function respond(...args: Parameters<typeof response>) {
  for (const [listener] of subscribe.mock.calls) listener(response(...args));
}

beforeEach(() => jest.clearAllMocks());

test("a launching press is reported once, and a push message's is left to the push platform", () => {
  const onPress = jest.fn();
  localNotifications.onPress(onPress);

  lastResponse.mockReturnValue(response('message', 'push'));
  expect(localNotifications.takeLaunchPress()).toBeNull();
  respond('message', 'push');
  expect(Notifications.clearLastNotificationResponse).not.toHaveBeenCalled();

  lastResponse.mockReturnValue(response('a', 'date'));
  expect(localNotifications.takeLaunchPress()).toEqual({ data: { eventId: 'a' } });
  respond('a', 'date');
  expect(onPress).not.toHaveBeenCalled();
});

test('a pressed action is reported', () => {
  const onPress = jest.fn();
  localNotifications.onPress(onPress);
  respond('b', 'date', 'dismiss');

  expect(onPress.mock.calls).toEqual([[{ data: { eventId: 'b' }, actionId: 'dismiss' }]]);
});

test('a notification that is due now is scheduled for a time that the system accepts', async () => {
  const fireAt = Date.now();
  const texts = { id: 'c', title: '', body: '', channelId: 'alarms', categoryId: 'alarm', sound: 'a.wav' };
  await localNotifications.schedule({ ...texts, data: {}, fireAt });

  const schedule: jest.Mock = jest.mocked(Notifications.scheduleNotificationAsync);
  const { identifier, trigger } = schedule.mock.calls[0][0];
  expect([identifier, trigger.channelId]).toEqual(['c', 'alarms']);
  expect(trigger.date).toBeGreaterThan(fireAt + 1000);
});
