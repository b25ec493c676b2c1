import { useState } from 'react';
import { useWrite } from '@/core/requests';

interface SavedSwitch {
  /** The stored value. */
  value: boolean;
  /** Has to reject unless the change was saved, and to have updated `value` by the time it resolves. */
  save: (value: boolean) => Promise<unknown>;
  logLine: string;
  failureMessage: string;
}

/** A switch that moves and saves at once. When the save fails, it moves back and says so. */
export function useSavedSwitch({ value, save, logLine, failureMessage }: SavedSwitch) {
  const [wanted, setWanted] = useState(value);
  const { isBusy: isSaving, run } = useWrite();

  function change(next: boolean) {
    const moveAndSave = () => {
      setWanted(next);
      return save(next);
    };
    void run(moveAndSave, { logLine, failureMessage });
  }

  return { value: isSaving ? wanted : value, isSaving, change };
}
