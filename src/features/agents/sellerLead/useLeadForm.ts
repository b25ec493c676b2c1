import { useState } from 'react';
import { useLanguageContext, useModalManagerContext, useUserContext } from '@/contexts';
import { addEventTools } from '@/core/analytics';
import { HttpError } from '@/core/http';
import { showMessage } from '@/core/messages';
import { navigate, watchFront } from '@/core/navigation';
import { useDelay, useWrite } from '@/core/requests';
import { sendSellerLead } from '../consultancy/api';
import { initialForm, isComplete, knownContact, type LeadForm, type LeadOpening, sellerLeadRecord } from './sellerLead';

const SUCCESS_MS = 1000;

export interface LeadProps {
  opening: LeadOpening;
  onClose: () => void;
}

export type LeadFormState = ReturnType<typeof useLeadForm>;

export function useLeadForm({ opening, onClose }: LeadProps) {
  const { t, language } = useLanguageContext();
  const { user, fingerPrint } = useUserContext();
  const modals = useModalManagerContext();
  const { sellerLeadNote: note, setSellerLeadNote: setNote } = modals;
  const [known] = useState(() => knownContact(user));
  const [form, setForm] = useState(() => initialForm(user));
  const [isSent, setIsSent] = useState(false);
  const { isBusy, run } = useWrite();
  const leaving = useDelay();

  function showSuccess(isInFront: () => boolean) {
    setIsSent(true);
    leaving.start(() => {
      // If the user has gone on to another screen, the window stays open, so that they find its message when they come
      // back.
      if (!isInFront()) return;
      onClose();
      navigate('Home', { fromSellerLead: true });
    }, SUCCESS_MS);
  }

  async function send() {
    const lead = sellerLeadRecord(opening, form, note, { user, fingerPrint, language: language.value });
    const isInFront = watchFront();
    const outcome = await run(() => sendSellerLead(lead, language), {
      logLine: 'Error saving seller lead:',
      onDone: (isTaken) => (isTaken ? showSuccess(isInFront) : onClose()),
      // Only a refusal closes the form. Without an answer from the service it stays, to be sent again.
      onError: (error) => error instanceof HttpError && onClose(),
    });
    if (!outcome) return;
    if (!outcome.isDone || !outcome.answer) return showMessage({ message: t.locale.error, type: 'danger' });

    // The user may have closed the window meanwhile, opened it again and typed another note, which must stay.
    if (modals.sellerLeadNote === note) setNote('');
    void addEventTools('seller_lead_event', { name: lead.name, surname: lead.surname, phone: lead.phone });
  }

  return {
    known,
    form,
    change: (changes: Partial<LeadForm>) => setForm((held) => ({ ...held, ...changes })),
    note,
    setNote,
    isSending: isBusy,
    isSent,
    canSend: isComplete(form),
    send,
  };
}
