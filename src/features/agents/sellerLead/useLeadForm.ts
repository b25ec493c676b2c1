import { useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { addEventTools } from '@/core/analytics';
import { showMessage } from '@/core/messages';
import { navigate } from '@/core/navigation';
import { sendSellerLead } from '../consultancy/api';
import { outcomeOf } from '../consultancy/outcome';
import { initialForm, isComplete, knownContact, type LeadForm, type LeadOpening, sellerLeadRecord } from './sellerLead';

const SUCCESS_MS = 1000;

export interface LeadProps {
  opening: LeadOpening;
  note: string;
  setNote: (note: string) => void;
  onClose: () => void;
}

export type LeadFormState = ReturnType<typeof useLeadForm>;

export function useLeadForm({ opening, note, setNote, onClose }: LeadProps) {
  const { t, language } = useLanguageContext();
  const { user, fingerPrint } = useUserContext();
  const [known] = useState(() => knownContact(user));
  const [form, setForm] = useState(() => initialForm(user));
  const [stage, setStage] = useState<'editing' | 'sending' | 'sent'>('editing');

  async function send() {
    const lead = sellerLeadRecord(opening, form, note, { user, fingerPrint, language: language.value });
    setStage('sending');
    const outcome = await outcomeOf(sendSellerLead(lead, language), 'Error saving seller lead:');
    setStage(outcome === 'done' ? 'sent' : 'editing');

    if (outcome !== 'done') {
      if (outcome !== 'unconfirmed') onClose();
      showMessage({ message: t.locale.error, type: 'danger' });
      return;
    }
    setNote('');
    void addEventTools('seller_lead_event', { name: lead.name, surname: lead.surname, phone: lead.phone });
    setTimeout(() => {
      onClose();
      navigate('Home', { fromSellerLead: true });
    }, SUCCESS_MS);
  }

  return {
    known,
    form,
    change: (changes: Partial<LeadForm>) => setForm((held) => ({ ...held, ...changes })),
    note,
    setNote,
    stage,
    canSend: isComplete(form),
    send,
  };
}
