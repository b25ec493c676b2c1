import { useState } from 'react';
import { useWrite } from '@/core/requests';

interface SavedSwitch {
  /** The stored value. */
  value: boolean;
  /** Has to reject if the change was not saved. When it resolves, `value` must already be the new one. */
  save: (value: boolean) => Promise<unknown>;
  logLine: string;
  failureMessage: string;
}

/** State for a switch that moves and saves at once. If saving fails, the switch moves back and the user is told. */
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
