import fc from 'fast-check';
import { markReadOnServer } from '@/contexts';
import { url } from '@/core/links';
import { navigate } from '@/core/navigation';
import { simulator } from '@/platform/simulator';
import type { RouteMeans } from './notificationRoutes';
import { navigatePushNotification } from './openNotification';

// The request that marks a notification as read never ends.
jest.mock('@/contexts', () => ({ markReadOnServer: jest.fn(() => new Promise(() => {})) }));
jest.mock('@/core/navigation', () => {
  const open = jest.fn();
  return { navigate: open, navigateOverWizard: open, navigateToTab: open };
});

const opened = jest.mocked(navigate);
const open = (address: string) => void Reflect.apply(opened, undefined, [address]);
const means: RouteMeans = {
  withUser: (openFor) => openFor('me'),
  languageCode: 'en',
  closePages: jest.fn(),
  showWebView: open,
  findFirstRequest: jest.fn(),
  openLink: open,
  setNotificationFilterId: jest.fn(),
};
const payloadOf = (Key: string, Value: string) =>
  JSON.stringify({
    targetUrl: 'https://example.com/a?utm=1',
    customParams: Object.entries({ Id: '7', Key, Value, Content: 'Flats' }).map(([key, value]) => ({ key, value })),
  });

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test.each([
  ['20', '5', [['AlertDetail', { id: '5', name: 'Flats' }]]],
  ['40', '9', [['AgentDetail', { item: 'me', commentId: '9' }]]],
  ['50', '{"ContactNotificationId":3}', [['Assistant', { activeTab: 'contact' }]]],
  ['90', '{"AgentId":"a1"}', [['AgentDetail', { item: 'a1' }]]],
  ['100', '../../evil?x', [[`${url}en/lead/..%2F..%2Fevil%3Fx`]]],
  ['130', '{"PropertyId":12}', [['ValuationDetail', { Id: '12' }]]],
  ['200', '', [['https://example.com/a']]],
  ['70', 'not JSON', []],
  ['999', '', []],
])('a push of key %s with the value %j is marked read and opens %j', (key, value, calls) => {
  navigatePushNotification(payloadOf(key, value), means);
  expect(markReadOnServer).toHaveBeenCalledWith('7');
  expect(opened.mock.calls).toEqual(calls);
  // iOS could not remove the open pages beneath a web page.
  expect(means.closePages).toHaveBeenCalledTimes(key === '200' ? 0 : 1);
});

test.each([
  ['ios', [['https://example.com/a'], ['https://example.com/b?id=1'], ['https://example.com/b?id=1']]],
  ['android', []],
] as const)('on %s the links that the app itself opens for pressed pushes are %j', (os, calls) => {
  simulator.write('device', { os });
  navigatePushNotification(payloadOf('200', ''), means);
  for (const customParams of [undefined, []])
    navigatePushNotification(JSON.stringify({ customParams, targetUrl: 'https://example.com/b?id=1' }), means);
  expect(opened.mock.calls).toEqual(calls);
  expect(markReadOnServer).toHaveBeenCalledTimes(1);
});

test('no payload makes the routing throw', () => {
  const known = fc.tuple(
    fc.constantFrom('20', '50', '70', '80', '130', '200'),
    fc.oneof(fc.string({ unit: 'binary' }), fc.json()),
  );
  const payloads = fc.oneof(
    fc.string(),
    fc.json(),
    known.map((pair) => payloadOf(...pair)),
  );
  fc.assert(fc.property(payloads, (payload) => navigatePushNotification(payload, means)));
});
