import { useState } from 'react';
import { showMessage } from '@/core/messages';

interface SavedSwitch {
  initialValue: boolean;
  /** Rejects unless the change was saved. */
  save: (value: boolean) => Promise<unknown>;
  logLine: string;
  failureMessage: string;
}

/** A switch that moves and saves at once. When the save fails, it moves back and says so. */
export function useSavedSwitch({ initialValue, save, logLine, failureMessage }: SavedSwitch) {
  const [value, setValue] = useState(initialValue);
  const [isSaving, setIsSaving] = useState(false);

  async function change(wanted: boolean) {
    setValue(wanted);
    setIsSaving(true);
    await save(wanted).catch((error) => {
      console.error(logLine, error);
      setValue(!wanted);
      showMessage({ message: failureMessage, type: 'danger' });
    });
    setIsSaving(false);
  }

  return { value, isSaving, change };
}
