import * as Location from 'expo-location';
import { Alert, TurboModuleRegistry } from 'react-native';
import { location } from '../location';
import { system } from '../system';
import { permissions } from '.';

const check: jest.Mock = jest.mocked(Location.getForegroundPermissionsAsync);
const request: jest.Mock = jest.mocked(Location.requestForegroundPermissionsAsync);

test.each([
  [{ status: 'granted' }, 'granted', 'granted'],
  [{ status: 'denied' }, 'denied', 'denied'],
  [{ status: 'undetermined' }, 'notDetermined', 'denied'],
  [{ status: 'granted', android: { accuracy: 'fine' } }, 'granted', 'granted'],
  [{ status: 'granted', android: { accuracy: 'coarse' } }, 'denied', 'denied'],
  [{ status: 'granted', ios: { accuracy: 'full' } }, 'granted', 'granted'],
  [{ status: 'granted', ios: { accuracy: 'reduced' } }, 'denied', 'denied'],
])('the answer %j is %s on iOS and %s on Android', async (answer, ios, android) => {
  check.mockResolvedValueOnce(answer);
  expect(await permissions.check('location')).toBe(system.isIOS ? ios : android);
});

test('only Android explains itself, only after a refusal, and takes no for an answer', async () => {
  // What the library answers of a permission that was refused once, and of one that was given "only this time".
  check.mockResolvedValue({ status: 'denied', canAskAgain: true });
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => buttons?.[0]?.onPress?.());
  const wasRefused = jest.fn().mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  const native = { getConstants: () => ({}), shouldShowRequestPermissionRationale: wasRefused };
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(native);
  const rationale = { title: 'Location', message: 'Why', buttonPositive: 'Allow', buttonNegative: 'Cancel' };

  expect(await permissions.request('location', rationale)).toBe(system.isAndroid ? 'denied' : 'granted');
  expect(request).toHaveBeenCalledTimes(system.isAndroid ? 0 : 1);
  expect(await permissions.request('location', rationale)).toBe('granted');
});

test('a position is refused without the permission, and given up when no fix comes', async () => {
  for (const mock of [check, request]) mock.mockResolvedValue({ status: 'denied' });
  await expect(location.getCurrentPosition({ timeoutMs: 10, mayOfferToSwitchOn: false })).rejects.toMatchObject({
    code: 'UNAUTHORIZED',
  });

  for (const mock of [check, request]) mock.mockResolvedValue({ status: 'granted' });
  jest.mocked(Location.getCurrentPositionAsync).mockReturnValueOnce(new Promise(() => {}));
  await expect(location.getCurrentPosition({ timeoutMs: 10, mayOfferToSwitchOn: false })).rejects.toMatchObject({
    code: 'TIMEOUT',
  });
});
