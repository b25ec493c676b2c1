import { useState } from 'react';
import { useLanguageContext } from '@/contexts';
import { callNumber } from '@/core/links';
import type { AgentRecord } from '@/core/records/agent';
import { parsePhoneNumber } from '@/core/text';
import { reportPhoneViewing } from './api';

const HIDDEN_CHARACTERS = 5;

/** An agent's number stays masked until the service has recorded who asked for it. */
export function usePhoneAction(agent: AgentRecord | undefined) {
  const { t, language } = useLanguageContext();
  const [isBusy, setIsBusy] = useState(false);
  const [revealedFor, setRevealedFor] = useState<AgentRecord>();
  const number = parsePhoneNumber(agent?.PhoneNumber) ?? '';
  const masked = number && `${number.slice(0, -HIDDEN_CHARACTERS)}...`;

  async function call() {
    if (!agent) return;
    setIsBusy(true);
    try {
      await reportPhoneViewing(agent, language);
      setRevealedFor(agent);
      callNumber(number, t);
    } catch (error) {
      console.error('Error during phone action:', error);
      setRevealedFor(undefined);
    }
    setIsBusy(false);
  }

  return { text: revealedFor === agent ? number : masked, isBusy, call };
}
