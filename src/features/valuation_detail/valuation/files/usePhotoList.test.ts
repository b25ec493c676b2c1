/*
 * Runs usePhotoList together with useValuation, while the requests, messages, contexts,
 * confirmation and image picker are replaced. The cases follow a change through its awkward ends:
 * the screen closes while it runs, the upload never answers, or the save fails. Each one checks
 * that the list becomes free again or that no photo is lost.
 */
import { act, renderHook } from '@testing-library/react-native';
import { showMessage } from '@/core/messages';
import type { PropertyRecord } from '@/core/records/property';
import { fetchProperty } from '@/services/storedProperty';
import { fetchHistory, fetchResults, saveFiles, uploadImage } from '../api';
import { useValuation } from '../useValuation';
import { usePhotoList } from './usePhotoList';

jest.mock('../api');
// Only fetchProperty is replaced. The rest of the module keeps its real behaviour.
jest.mock('@/services/storedProperty', () => ({
  ...jest.requireActual('@/services/storedProperty'),
  fetchProperty: jest.fn(),
}));
jest.mock('@/core/messages');
// The question is answered with yes at once, so `remove` goes straight on to the change.
jest.mock('@/components', () => ({ useConfirm: () => async () => true }));
jest.mock('@/contexts', () => ({
  useUserContext: () => ({ user: null }),
  useLanguageContext: () => ({ t: { locale: { support_error: 'It went wrong' } } }),
}));
jest.mock('@/platform/imagePicker', () => ({
  imagePicker: { pick: async () => ({ filename: 'a.png', mime: 'image/png', data: '', size: 1 }) },
}));

const stored: PropertyRecord = { Id: 7, Files: '["old"]' };

beforeEach(() => {
  // This forgets the recorded calls but not the answers that were set, so the usual answers are
  // set again below.
  jest.clearAllMocks();
  jest.mocked(fetchResults).mockResolvedValue([]);
  jest.mocked(fetchHistory).mockResolvedValue([]);
  jest.mocked(fetchProperty).mockResolvedValue(stored);
});

async function openScreen() {
  const screen = renderHook(() => usePhotoList(7, useValuation(7)));
  // An empty act lets the first reads be answered and rendered before the test goes on.
  await act(async () => {});
  return screen;
}

/** The function that lets the next call of a request be answered. */
function holdBack<Answer>(request: (...parameters: never[]) => Promise<Answer>, answer: Answer) {
  // The promise's executor runs at once, so `release` is the real one before the returned function
  // can be called. Only the next request is held back.
  let release = () => {};
  jest.mocked(request).mockReturnValueOnce(new Promise((resolve) => (release = () => resolve(answer))));
  return () => act(async () => release());
}

test.each(['before', 'after'])(
  'a screen that is reopened during an upload waits for it and builds on it, its own read landing %s',
  async (order) => {
    const finishUpload = holdBack(uploadImage, 'slow');
    const first = await openScreen();
    // The promise must not be awaited: the upload is held back, so act would never end.
    await act(async () => void first.result.current.add());
    first.unmount();

    // The second screen's own read still returns the list without 'slow'. When it lands after the
    // upload, it must not undo it.
    const finishRead = holdBack(fetchProperty, stored);
    const { result } = await openScreen();
    if (order === 'before') await finishRead();
    // This screen started no change itself, so it can only know of the upload from the record that
    // the screens share.
    expect(result.current.isBusy).toBe(true);
    await finishUpload();
    if (order === 'after') await finishRead();

    jest.mocked(uploadImage).mockResolvedValue('later');
    await act(() => result.current.add());
    // 'old' was stored, 'slow' came from the closed screen and 'later' from this one. If 'slow'
    // were missing, the second change would have been built on an outdated list.
    expect(jest.mocked(saveFiles).mock.lastCall?.[0].files).toBe('["old","slow","later"]');
  },
);

test('an upload may be slow, but one that never ends is given up, which says so and frees the list', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  // This upload never answers by itself and ends only when its signal is aborted.
  jest
    .mocked(uploadImage)
    .mockImplementationOnce(
      (_image, { signal }) =>
        new Promise((_resolve, reject) => signal?.addEventListener('abort', () => reject(new Error('Cancelled')))),
    );
  const { result } = await openScreen();
  await act(async () => void result.current.add());
  // Still busy after 10 minutes and free after 20: the limit may lie anywhere between, so the test
  // doesn't depend on its exact length.
  await act(() => jest.advanceTimersByTimeAsync(10 * 60_000));
  expect(result.current.isBusy).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(10 * 60_000));
  jest.useRealTimers();

  expect(showMessage).toHaveBeenCalledWith({ message: 'It went wrong', type: 'danger' });
  expect(result.current.isBusy).toBe(false);
});

test('a deletion that fails says so, and frees the list', async () => {
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  jest.mocked(saveFiles).mockRejectedValue(new Error('500'));
  const { result } = await openScreen();
  await act(() => result.current.remove('old'));

  expect(showMessage).toHaveBeenCalledWith({ message: 'It went wrong', type: 'danger' });
  // The photo is still listed, because its removal was not saved.
  expect(result.current).toMatchObject({ photos: ['old'], isBusy: false });
});
