import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { RichTextEditorHandle } from '@/components';
import { useLanguageContext, useStore } from '@/contexts';
import { onInactive } from '@/core/device';
import { watchSignIn } from '@/core/http';
import { showMessage } from '@/core/messages';
import { type Step, useStableHandler, useWrite } from '@/core/requests';
import { keepNote, releaseNote, releaseReceivedNote, takeUnsentNote } from '@/services/unsentNotes';
import { saveNote } from '../api';
import type { Valuation } from '../useValuation';
import { type NoteEdit, noteEdits } from './noteEdits';

export type PropertyNote = ReturnType<typeof useNote>;

/**
 * The owner's note on the property. Text that was not saved with the button is saved when the user leaves the page or
 * the app. Text that could not be saved is still there at the next visit.
 */
export function useNote(propertyId: number, { property, isOwner }: Valuation) {
  const { t, language } = useLanguageContext();
  /**
   * The note's editor. `attach` ignores the `null` that React passes when the editor closes, because `end` is called
   * after that and still reads the last text from the editor.
   */
  const editor = useRef<RichTextEditorHandle>(null);
  /** What the user has typed. If there is nothing, the note shows the text of the property's record. */
  const edit = useStore(noteEdits)[propertyId];
  const [isSameSignIn] = useState(watchSignIn);
  const saving = useWrite('latestLast');
  const text = edit?.text ?? property?.Note ?? '';

  const held = () => noteEdits.get()[propertyId] ?? { text, sent: text, isSaving: false };
  /**
   * The latest text, including what the editor has not reported yet: it reports typed text only after a pause, and its
   * tab may close before that.
   */
  const latestText = () => editor.current?.getDraft() ?? held().text;

  /** Stores the edit. Does nothing after a sign-out, so that no text is left for the next user. */
  const hold = (next: NoteEdit | undefined) => isSameSignIn() && noteEdits.set({ [propertyId]: next });

  /**
   * Stores the edit. If nothing is left to save and the user has left the editor's tab, drops it instead, so that the
   * note shows the property's record again.
   */
  function settle(next: NoteEdit) {
    const isUnsaved = next.isSaving || (next.text !== '' && next.text !== next.sent);
    hold(isUnsaved || editor.current ? next : undefined);
    if (!isUnsaved && isSameSignIn()) releaseNote(`property ${propertyId}`);
  }

  /** Takes up a note that could not be saved on an earlier visit or in an earlier run of the app. */
  const takeUp = useStableHandler((latest: string) => {
    if (edit?.isSaving) return;
    const unsent = takeUnsentNote(`property ${propertyId}`, latest, '', edit?.text);
    if (unsent === edit?.text) return;
    const isSaved = unsent === undefined;
    settle({ text: isSaved ? latest : unsent, sent: isSaved ? latest : undefined, isSaving: false });
  });
  // Only the owner may see or send an unsent note. Another user of this device may open the page too.
  const latest = isOwner ? (property?.Note ?? '') : undefined;
  useEffect(() => {
    if (latest !== undefined) takeUp(latest);
  }, [latest, takeUp]);

  async function send(note: string, onDone?: () => void) {
    hold({ text: note, sent: note, isSaving: true });
    keepNote(`property ${propertyId}`, { text: note, base: property?.Note ?? '' });
    async function deliver(step: Step) {
      await saveNote({ note, propertyId }, language, step);
      // Done here because `run` returns no outcome after a sign-out.
      releaseReceivedNote(`property ${propertyId}`, note);
    }
    const outcome = await saving.run((_, step) => deliver(step), {
      logLine: 'Error saving note:',
      failureMessage: t.locale.error,
      onDone,
    });
    const latest = noteEdits.get()[propertyId];
    // A later save has replaced this one, or the user has signed out.
    if (latest?.sent !== note) return;
    settle({ ...latest, sent: outcome?.isDone ? note : undefined, isSaving: false });
  }

  const save = () => send(latestText(), () => showMessage({ message: t.locale.account_success, type: 'success' }));

  const saveUnsaved = useEffectEvent(() => {
    const note = latestText();
    if (note && note !== held().sent && isSameSignIn()) void send(note);
  });
  useEffect(() => onInactive(() => saveUnsaved()), []);
  useEffect(() => () => saveUnsaved(), []);

  return {
    text,
    isSaving: edit?.isSaving ?? false,
    save,
    attach: useStableHandler((handle: RichTextEditorHandle | null) => {
      if (handle) editor.current = handle;
    }),
    /** Called when the editor gets the focus. From then on, reloading the property must not replace the typed text. */
    begin: () => hold(held()),
    edit: (note: string) => hold({ ...held(), text: note }),
    /** Called when the user leaves the editor's tab. */
    end() {
      const note = latestText();
      editor.current = null;
      settle({ ...held(), text: note });
    },
  };
}
