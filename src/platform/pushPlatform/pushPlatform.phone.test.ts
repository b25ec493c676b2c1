import * as Notifications from 'expo-notifications';
import { DeviceEventEmitter } from 'react-native';
import { system } from '../system';
import { pushPlatform } from '.';

const payload = { customParams: [{ key: 'Key', value: '20' }] };

jest.mock('@dengage-tech/react-native-dengage', () => ({
  default: {
    setToken: jest.fn(),
    getLastPushPayload: async () => '',
    getInboxMessages: async () => [
      { id: 'm1', title: 'Hi', message: 'Welcome', receiveDate: '2025-03-01', targetUrl: '', isClicked: true },
    ],
  },
}));

beforeAll(() => pushPlatform.start('key'));

test('inbox messages get the same shape on both systems', async () => {
  expect(await pushPlatform.getInboxMessages(0, 20)).toEqual([
    { smsg_id: 'm1', is_clicked: true, message_json: { title: 'Hi', message: 'Welcome', receiveDate: '2025-03-01' } },
  ]);
});

test('a pressed push message is reported with its payload, and a pressed reminder is not', async () => {
  const onPress = jest.fn();
  pushPlatform.onNotificationClicked(onPress);

  if (system.isAndroid) {
    DeviceEventEmitter.emit('onNotificationClicked', payload);
  } else {
    const subscribe: jest.Mock = jest.mocked(Notifications.addNotificationResponseReceivedListener);
    const lastResponse: jest.Mock = jest.mocked(Notifications.getLastNotificationResponse);
    for (const trigger of [{ type: 'calendar' }, { type: 'push', payload }]) {
      const response = { notification: { request: { trigger } } };
      lastResponse.mockReturnValue(response);
      subscribe.mock.calls[0][0](response);
    }
  }

  expect(onPress).toHaveBeenCalledTimes(1);
  expect(await pushPlatform.getLastPushPayload()).toBe(JSON.stringify(payload));
});
