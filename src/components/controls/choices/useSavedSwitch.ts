import { useState } from 'react';
import { useWrite } from '@/core/requests';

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
  const { isBusy: isSaving, run } = useWrite();

  function change(wanted: boolean) {
    const moveAndSave = () => {
      setValue(wanted);
      return save(wanted);
    };
    void run(moveAndSave, { logLine, failureMessage, onError: () => setValue(!wanted) });
  }

  return { value, isSaving, change };
}
