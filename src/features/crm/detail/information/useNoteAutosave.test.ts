import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import { useNoteAutosave } from './useNoteAutosave';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Each save waits until the test answers it. */
function renderNote() {
  const sent: string[] = [];
  const answers: ((isSaved: boolean) => void)[] = [];
  const { result, unmount } = renderHook(() => {
    const [note, setNote] = useState('old');
    const [draft, setDraft] = useState<string>();
    async function save(text: string) {
      sent.push(text);
      const isSaved = await new Promise<boolean>((resolve) => answers.push(resolve));
      if (isSaved) setNote(text);
      return isSaved;
    }
    const autosave = useNoteAutosave({ note, draft, setDraft, save });
    return { ...autosave, setNote };
  });

  return {
    result,
    sent,
    unmount,
    type: (text: string) => act(() => result.current.type(text)),
    pause: () => act(() => jest.advanceTimersByTime(2000)),
    answer: (isSaved: boolean) => act(async () => answers.shift()?.(isSaved)),
  };
}

test('a change that is taken back sends nothing, and a note changed elsewhere then shows', () => {
  const { result, sent, type, pause, unmount } = renderNote();
  type('older');
  expect(result.current.status).toBe('has_changes');
  type('old');
  pause();
  act(() => result.current.setNote('from elsewhere'));

  expect(result.current).toMatchObject({ text: 'from elsewhere', status: 'saved' });
  unmount();
  expect(sent).toEqual([]);
});

test('what is typed during a save outlasts its answer, even when it is the old text', async () => {
  const { result, sent, type, pause, answer } = renderNote();
  type('new');
  pause();
  expect(result.current.status).toBe('saving');

  type('old');
  await answer(true);
  expect(result.current).toMatchObject({ text: 'old', status: 'has_changes' });
  pause();
  await answer(true);
  expect([sent, result.current.status]).toEqual([['new', 'old'], 'saved']);
});

test('a failed save keeps the text waiting, and leaving tries once more', async () => {
  const { result, sent, type, pause, answer, unmount } = renderNote();
  type('new');
  pause();
  await answer(false);
  expect(result.current).toMatchObject({ text: 'new', status: 'has_changes' });

  unmount();
  pause();
  expect(sent).toEqual(['new', 'new']);
});
