import { ToastAndroid } from 'react-native';
import { system } from '../system';
import { toast } from '.';

jest.mock('react-native/Libraries/Components/ToastAndroid/ToastAndroid', () => ({
  __esModule: true,
  default: { showWithGravity: jest.fn() },
}));

function shownOn(androidApiLevel: number, message: string) {
  jest.replaceProperty(system, 'androidApiLevel', androidApiLevel);
  const show = jest.mocked(ToastAndroid.showWithGravity).mockClear();
  toast.show(message);
  return show.mock.calls.map(([text]) => text);
}

test.each([
  [['Something went wrong. If the error recurs, please contact support.']],
  [['You have another alarm with the same name.', 'Please use a different name for your new alarm.']],
  [
    [
      'No comparables were found in this area, so please choose a wider area',
      'on the map, or another kind of property',
    ],
  ],
])('no toast is longer than the two lines of Android 12: %j', (parts) => {
  expect(shownOn(31, parts.join(' '))).toEqual(parts);
  expect(shownOn(30, parts.join(' '))).toEqual([parts.join(' ')]);
});
