/*
 * Checks that avatar uploads started from separate mounts of the hook go through one shared queue.
 * The uploads are held open and failed by hand, so the test decides when the queue may move on.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { LanguageProvider, UserProvider } from '@/contexts';
import { uploadAvatar } from '../api';
import { useAvatar } from './useAvatar';

jest.mock('../api', () => ({ uploadAvatar: jest.fn() }));
jest.mock('./pickPicture', () => ({ pickPicture: async () => ({ mime: 'image/png', data: 'iVBORw0KGgo=' }) }));

const wrapper = ({ children }: PropsWithChildren) =>
  createElement(LanguageProvider, null, createElement(UserProvider, null, children));

test('a photo chosen on another page waits for the one that is being sent, so that it stays', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const uploads = jest.mocked(uploadAvatar);
  let fail = () => {};
  // Each upload stays pending, and `fail` then rejects the one that started last.
  uploads.mockImplementation(() => new Promise((_, reject) => (fail = () => reject(new Error('refused')))));

  async function choosePhoto() {
    const { result } = renderHook(() => useAvatar(), { wrapper });
    await act(async () => void result.current.pickAvatarFromLibrary());
  }

  await choosePhoto();
  await choosePhoto();
  expect(uploads).toHaveBeenCalledTimes(1);
  // Only the first photo has been sent so far, so this rejects that one. A failed upload must
  // still let the next begin.
  await act(async () => fail());
  expect(uploads).toHaveBeenCalledTimes(2);
});
