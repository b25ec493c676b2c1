import { useEffect, useState } from 'react';
import { useDelay, useStableHandler } from '@/core/requests';

const PAUSE_MS = 2000;

export type NoteSaveStatus = 'saved' | 'saving' | 'has_changes';

/** A text that saves itself once the typing has paused, and when its field closes. `note` is the saved text. */
export function useNoteAutosave(note: string, save: (text: string) => Promise<boolean>) {
  /** Held only until it is saved, so that a note changed elsewhere shows. */
  const [draft, setDraft] = useState<string>();
  const [sending, setSending] = useState<string>();
  const [saveCount, setSaveCount] = useState(0);
  const pause = useDelay();

  const text = draft ?? note;
  const hasChanges = text !== (sending ?? note);
  const restingStatus = sending === undefined ? 'saved' : 'saving';
  const status: NoteSaveStatus = hasChanges ? 'has_changes' : restingStatus;

  const saveNow = useStableHandler(async () => {
    if (!hasChanges) return;
    const unlessNewer = (latest: string | undefined) => (latest === text ? undefined : latest);
    setSending(text);
    const isSaved = await save(text);
    setSending(unlessNewer);
    if (!isSaved) return;
    setDraft(unlessNewer);
    setSaveCount((count) => count + 1);
  });

  useEffect(() => () => void saveNow(), [saveNow]);

  function type(next: string) {
    setDraft(next === note && sending === undefined ? undefined : next);
    pause.start(saveNow, PAUSE_MS);
  }

  return { text, type, status, saveCount };
}
