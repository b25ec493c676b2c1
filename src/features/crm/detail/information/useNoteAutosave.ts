import { useEffect, useState } from 'react';
import { onInactive } from '@/core/device';
import { useDelay, useStableHandler } from '@/core/requests';

const PAUSE_MS = 2000;

export type NoteSaveStatus = 'saved' | 'saving' | 'has_changes';

export interface AutosavedNote {
  /** The saved text. */
  note: string;
  /**
   * The typed text. Once it is saved, it is dropped, and the field shows `note` again, with any change from another
   * device. The caller holds it, because the field may be closed and opened again before the text is saved.
   */
  draft: string | undefined;
  setDraft: (change: (draft: string | undefined) => string | undefined) => void;
  save: (text: string) => Promise<boolean>;
}

/** A text that saves itself once the typing has paused, when its field closes and when the app is left. */
export function useNoteAutosave({ note, draft, setDraft, save }: AutosavedNote) {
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

  const startPause = useStableHandler(() => pause.start(saveNow, PAUSE_MS));
  useEffect(() => {
    // Saves what could not be saved on an earlier visit.
    startPause();
    const stopListening = onInactive(() => void saveNow());
    return () => {
      stopListening();
      void saveNow();
    };
  }, [startPause, saveNow]);

  function type(next: string) {
    setDraft(() => (next === note && sending === undefined ? undefined : next));
    startPause();
  }

  return { text, type, status, saveCount };
}
