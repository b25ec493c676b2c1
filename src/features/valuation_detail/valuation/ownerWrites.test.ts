/*
 * Runs the owner's writes (photos, the note and the choice of a method) through the real hooks
 * against a sandbox of the service. Each test changes or reads the stored record directly to play
 * another device, and makes requests fail, stall or lag to reach the awkward moments. Unmounting
 * the rendered hook stands for leaving the page. The note's edits live in a store outside the
 * hooks, so they outlast an unmount, and a sign-out before each test clears them.
 */
import { propertiesStore } from '@sandbox/data/properties';
import { sampleAccounts } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { AppState } from 'react-native';
import { LanguageProvider, UserProvider } from '@/contexts';
import { replaceTokens } from '@/core/http';
import { flashMessages } from '@/core/messages';
import { announceSignOut } from '@/services/signOutEvent';
import { fetchProperty } from '@/services/storedProperty';
import { selectMethod } from './api';
import { usePhotoList } from './files/usePhotoList';
import { forgetNoteEdit, noteEdits } from './notes/noteEdits';
import { useNote } from './notes/useNote';
import { photosOf } from './storedProperty';
import { useValuation } from './useValuation';

// Every confirmation is answered with yes, so that the removal of a photo goes ahead without a
// dialog.
jest.mock('@/components', () => ({ useConfirm: () => async () => true }));
jest.mock('@/platform/imagePicker', () => ({
  imagePicker: { pick: async () => ({ filename: 'a.png', mime: 'image/png', data: 'iVBORw0KGgo=', size: 1 }) },
}));

const wrapper = ({ children }: PropsWithChildren) =>
  createElement(LanguageProvider, null, createElement(UserProvider, null, children));

/** The machine may be busy. */
const PATIENTLY = { timeout: 5000 };

/**
 * Looked up anew at each call, so a test reads the sandbox's current state.
 */
function storedProperty() {
  const found = sandbox()
    .state(propertiesStore)
    .properties.find(({ record }) => record.CreatorId === sampleAccounts.owner.id);
  if (!found) throw new Error('The sample owner has no property.');
  return found;
}

/** The property as the service holds it. */
const stored = () => storedProperty().record;

// The sign-out comes first because it drops the edits that the test before may have left. Then the
// owner signs in and the record gets a known photo and note.
beforeEach(async () => {
  await announceSignOut();
  await replaceTokens(sandbox().signIn(sampleAccounts.owner));
  Object.assign(stored(), { Files: '["old"]', Note: 'old' });
});

/**
 * Joins the three hooks as the page does, on one valuation. `isOwner` is passed separately so that
 * a test can look at the property as a visitor. It returns only after the property has loaded,
 * since before that the note has no record to show.
 */
async function openScreen({ isOwner = true } = {}) {
  const { Id } = stored();
  const useScreen = () => {
    const valuation = useValuation(Id);
    return { valuation, photos: usePhotoList(Id, valuation), note: useNote(Id, { ...valuation, isOwner }) };
  };
  const screen = renderHook(useScreen, { wrapper });
  await waitFor(() => expect(screen.result.current.valuation.property).toBeDefined(), PATIENTLY);
  return screen;
}

test('a photo joins those of another device and of a screen that was closed during its upload', async () => {
  const first = await openScreen();
  // The upload hangs until `finishUpload` is called, which leaves time to close the screen and
  // open another.
  const finishUpload = sandbox().fail('/imageupload', 'stall', { times: 1 });
  await act(async () => void first.result.current.photos.add());
  first.unmount();

  const { result } = await openScreen();
  // The new screen knows of the upload that the closed one began.
  expect(result.current.photos.isBusy).toBe(true);
  // Changes the stored list while the upload hangs. A save based on the list as it was before
  // would lose this photo.
  stored().Files = '["old","from another device"]';
  finishUpload();
  // Three are the old photo, the other device's and the one whose upload has just ended.
  await waitFor(() => expect(result.current.photos.photos).toHaveLength(3), PATIENTLY);

  await act(() => result.current.photos.add());
  const added = expect.any(String);
  expect(photosOf(stored().Files)).toEqual(['old', 'from another device', added, added]);
  expect(result.current.photos.photos).toEqual(photosOf(stored().Files));
});

test('the deletion of a photo that fails says so, and frees the list', async () => {
  // The failure is logged, so the expected error is kept out of the test's output.
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  sandbox().fail('/tasinmazfiles', 502);
  const { result } = await openScreen();
  await act(() => result.current.photos.remove('old'));

  expect(flashMessages.getCurrent()?.message).toMatch(/^Something went wrong/);
  expect(result.current.photos).toMatchObject({ photos: ['old'], isBusy: false });
});

/**
 * Calls every listener registered since `addEventListener` was spied on. The spy must therefore be
 * set before the screen opens.
 */
async function leaveApp() {
  const listeners = jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener);
  await act(async () => {
    for (const hear of listeners) hear('background');
  });
}

/** Waits until the property has loaded. By then, the sandbox has received every note that was sent earlier. */
async function noteRequests() {
  await fetchProperty(stored().Id);
  return sandbox().requestsTo('/tasinmaznote');
}

test('a note that was typed and not saved is saved as the user leaves the app, and then the page', async () => {
  jest.spyOn(AppState, 'addEventListener');
  const { result, unmount } = await openScreen();
  act(() => result.current.note.begin());
  act(() => result.current.note.edit('typed'));
  await leaveApp();
  await waitFor(() => expect(stored().Note).toBe('typed'), PATIENTLY);

  // The first save has made "typed" the sent text, so this differs from it and is due again when
  // the page closes.
  act(() => result.current.note.edit('typed on'));
  unmount();
  await waitFor(() => expect(stored().Note).toBe('typed on'), PATIENTLY);
  // One request for each text: leaving the page does not send "typed" a second time.
  expect(sandbox().requestsTo('/tasinmaznote')).toHaveLength(2);
});

test('a note whose save fails after its page was left is still there at the next visit, and is then saved', async () => {
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  sandbox().fail('/tasinmaznote', 500, { times: 1 });
  const first = await openScreen();
  act(() => first.result.current.note.edit('typed'));
  first.unmount();

  const second = await openScreen();
  // The failed save leaves the sent text undefined, so "typed" still counts as unsaved and the
  // second visit sends it on closing.
  await waitFor(() => expect(second.result.current.note).toMatchObject({ text: 'typed', isSaving: false }), PATIENTLY);
  expect(stored().Note).toBe('old');
  second.unmount();
  await waitFor(() => expect(stored().Note).toBe('typed'), PATIENTLY);

  // After the successful save the edit is gone. The third visit must show the record and not the
  // old edit.
  stored().Note = 'from another device';
  const third = await openScreen();
  await waitFor(() => expect(third.result.current.note.text).toBe('from another device'), PATIENTLY);
});

/**
 * The visitor sees the stored note and sends nothing: the one request counted is the owner's
 * failed save. Only then does the owner sign in again.
 */
async function comeBackAfterVisitor() {
  await announceSignOut();
  const { result, unmount } = await openScreen({ isOwner: false });
  expect(result.current.note.text).toBe('old');
  unmount();
  expect(await noteRequests()).toHaveLength(1);
  await replaceTokens(sandbox().signIn(sampleAccounts.owner));
}

// Each case changes something between the failed save and the next visit. The first empties the
// store of edits, as a restart would, so the text has to come from what was kept on the device. In
// the last, the kept text is joined to the newer note: "newer," and "typed" give "newer,typed".
test.each<[string, () => unknown, string]>([
  ['after the system has ended the app', () => noteEdits.set({ [stored().Id]: undefined }), 'typed'],
  ['after a sign-out and the look of a visitor', comeBackAfterVisitor, 'typed'],
  ['beside what another device has written since', () => Object.assign(stored(), { Note: 'newer,' }), 'newer,typed'],
])('a note that could not be saved is there again %s', async (_, change, text) => {
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  sandbox().fail('/tasinmaznote', 500, { times: 1 });
  const first = await openScreen();
  act(() => first.result.current.note.edit('typed'));
  first.unmount();
  // The failed save must have settled before the change; otherwise it could still write to the
  // store afterwards.
  await waitFor(() => expect(noteEdits.get()[stored().Id]?.isSaving).toBe(false), PATIENTLY);
  await change();

  const { result, unmount } = await openScreen();
  await waitFor(() => expect(result.current.note.text).toBe(text));
  unmount();
  await waitFor(() => expect(stored().Note).toBe(text), PATIENTLY);
});

test('a note that the service receives while the user signs out does not return beneath a newer one', async () => {
  const finishSave = sandbox().fail('/tasinmaznote', 'stall', { times: 1 });
  const first = await openScreen();
  act(() => first.result.current.note.edit('typed'));
  first.unmount();
  // Makes sure that the sandbox has the note before the sign-in ends; the answer is still held
  // back.
  await noteRequests();
  await replaceTokens(null);
  await announceSignOut();
  // The answer arrives after the sign-out. The kept copy has to be released even so, or the next
  // visit would take it up again.
  finishSave();
  await waitFor(() => expect(stored().Note).toBe('typed'), PATIENTLY);

  await replaceTokens(sandbox().signIn(sampleAccounts.owner));
  stored().Note = 'from another device';
  const { result } = await openScreen();
  expect(result.current.note.text).toBe('from another device');
});

test('a note is not sent after its property has been deleted', async () => {
  const { result, unmount } = await openScreen();
  act(() => result.current.note.edit('typed'));
  // With the edit dropped, the closing page compares the record's text with itself and finds
  // nothing to send.
  act(() => forgetNoteEdit(stored().Id));
  unmount();
  expect(await noteRequests()).toEqual([]);
});

test('a note of another device shows unless this one is being edited, and is not overwritten by a look at it', async () => {
  const { result, unmount } = await openScreen();
  stored().Note = 'from another device';
  await act(() => result.current.valuation.reloadProperty());
  expect(result.current.note.text).toBe('from another device');

  // From here the shown text is held as an edit, so the reload below no longer changes it. As it
  // equals the sent text, closing the page sends nothing and "later" survives.
  act(() => result.current.note.begin());
  stored().Note = 'later';
  await act(() => result.current.valuation.reloadProperty());
  expect(result.current.note.text).toBe('from another device');
  unmount();
  expect(await noteRequests()).toEqual([]);
});

test('a note that is left with its sign-in is not sent by the next user', async () => {
  const { result, unmount } = await openScreen();
  act(() => result.current.note.edit('typed'));
  // Another account signs in without a sign-out being announced, so the edit is still in the
  // store. The hook's check of its own sign-in is what stops the sending.
  await replaceTokens(sandbox().signIn(sampleAccounts.agent));
  unmount();
  expect(await noteRequests()).toEqual([]);
});

test('of two quick choices of a method the later one stays, however slow the first is', async () => {
  const [, first, second] = storedProperty().valuations;
  if (!first || !second) throw new Error('The property has fewer methods.');
  first.QualityControl = second.QualityControl = true;
  // Only the first request is slowed. If both were sent at once, it would arrive last and undo the
  // later choice.
  sandbox().fail('/selectvaluation', { delay: 300 }, { times: 1 });

  await Promise.all([first, second].map((method) => selectMethod(method, false, undefined, (request) => request())));
  expect([first.IsSelected, second.IsSelected]).toEqual([false, true]);
});

test('a note that the editor reports just as its tab closes is saved', async () => {
  const { result, unmount } = await openScreen();
  // Both calls use the functions of the same render, with no render between them. `end` must
  // therefore read the text from the store, since its own render still has the old one.
  const { note } = result.current;
  act(() => {
    note.edit('typed');
    note.end();
  });
  unmount();
  await waitFor(() => expect(stored().Note).toBe('typed'), PATIENTLY);
});
