import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { RichTextEditorHandle } from '@/components';
import { useLanguageContext } from '@/contexts';
import { onInactive } from '@/core/device';
import { watchSignIn } from '@/core/http';
import { showMessage } from '@/core/messages';
import { useStableHandler, useWrite } from '@/core/requests';
import { saveNote } from '../api';
import type { Valuation } from '../useValuation';

export type PropertyNote = ReturnType<typeof useNote>;

interface Edit {
  /** What the typing began with, or what was last sent. */
  sent: string;
  text: string;
}

/**
 * The owner's note on the property. The screen holds it, so that an edit outlives its tab. What was not saved with the
 * button is saved as the user leaves the page or the app.
 */
export function useNote(propertyId: number, { property }: Valuation) {
  const { t, language } = useLanguageContext();
  /** Kept until its tab has been left, when React has let go of it already. */
  const editor = useRef<RichTextEditorHandle>(null);
  /** While there is none, the note follows the record. */
  const [edited, setEdited] = useState<Edit>();
  const [isSameSignIn] = useState(watchSignIn);
  const saving = useWrite('latestLast');
  const text = edited?.text ?? property?.Note ?? '';
  const sent = edited?.sent ?? text;

  /** The editor reports only after a pause in the typing. */
  const latestText = () => editor.current?.getDraft() ?? text;

  function send(note: string, onDone?: () => void) {
    setEdited({ sent: note, text: note });
    void saving.run((_, step) => saveNote({ note, propertyId }, language, step), {
      logLine: 'Error saving note:',
      failureMessage: t.locale.error,
      onDone,
      onError: () => setEdited((held) => held && { ...held, sent }),
    });
  }

  const save = () => send(latestText(), () => showMessage({ message: t.locale.account_success, type: 'success' }));

  const saveUnsaved = useEffectEvent(() => {
    const note = latestText();
    if (note && note !== sent && isSameSignIn()) send(note);
  });
  useEffect(() => onInactive(() => saveUnsaved()), []);
  useEffect(() => () => saveUnsaved(), []);

  return {
    text,
    isSaving: saving.isBusy,
    save,
    attach: useStableHandler((handle: RichTextEditorHandle | null) => {
      if (handle) editor.current = handle;
    }),
    /** The editor has the focus: from here on no late answer may replace its text. */
    begin: () => setEdited((held) => held ?? { sent, text }),
    edit: (note: string) => setEdited({ sent, text: note }),
    /** The editor's tab is left. Without a change to save, the note follows the record again. */
    end() {
      const note = latestText();
      editor.current = null;
      setEdited(note === sent && !saving.isBusy ? undefined : { sent, text: note });
    },
  };
}
