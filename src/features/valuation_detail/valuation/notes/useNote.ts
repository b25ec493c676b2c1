import { useState } from 'react';
import { useLanguageContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { useWrite } from '@/core/requests';
import { fetchProperty, withChanges } from '@/services/storedProperty';
import { saveNote } from '../api';
import { inTime } from '../inTime';
import type { Valuation } from '../useValuation';

export type PropertyNote = ReturnType<typeof useNote>;

/** The owner's note on the property. The screen holds it, so that an edit outlives its tab and a reload until it is saved. */
export function useNote(propertyId: number, { property, changeProperty }: Valuation) {
  const { t, language } = useLanguageContext();
  const [edited, setEdited] = useState<string>();
  const saving = useWrite();

  function edit(note: string) {
    // The editor may report a text only after it has been saved.
    const isStored = !saving.isBusy && note === property?.Note;
    setEdited(isStored ? undefined : note);
  }

  function save(note: string) {
    setEdited(note);
    const write = async () => {
      await inTime((signal) => saveNote({ note, propertyId }, { language, signal }));
      changeProperty({ Note: note });
      // What has been typed since is still to be saved.
      setEdited((latest) => (latest === note ? undefined : latest));
      showMessage({ message: t.locale.account_success, type: 'success' });
    };
    void saving.run(write, { logLine: 'Error saving note:', failureMessage: t.locale.error });
  }

  /** Another device may have changed the note. */
  async function refresh(signal: AbortSignal) {
    const [latest, changes] = await withChanges(propertyId, fetchProperty(propertyId, signal));
    if (latest && !signal.aborted) changeProperty({ Note: latest.Note ?? '', ...changes });
    return latest;
  }

  return {
    text: edited ?? property?.Note ?? '',
    isEdited: edited !== undefined,
    isSaving: saving.isBusy,
    edit,
    save,
    refresh,
  };
}
