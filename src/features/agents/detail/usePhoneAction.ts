import { useState } from 'react';
import { useLanguageContext } from '@/contexts';
import { callNumber } from '@/core/links';
import type { AgentRecord } from '@/core/records/agent';
import { useWrite } from '@/core/requests';
import { parsePhoneNumber } from '@/core/text';
import { reportPhoneViewing } from './api';

const HIDDEN_CHARACTERS = 5;

/** An agent's number stays masked until the service has recorded who asked for it. */
export function usePhoneAction(agent: AgentRecord | undefined) {
  const { t, language } = useLanguageContext();
  const { isBusy, run } = useWrite();
  const [revealedFor, setRevealedFor] = useState<string>();
  const number = parsePhoneNumber(agent?.PhoneNumber) ?? '';
  const masked = number && `${number.slice(0, -HIDDEN_CHARACTERS)}...`;

  function call() {
    if (!agent) return;
    void run(() => reportPhoneViewing(agent, language), {
      logLine: 'Error during phone action:',
      onDone: () => setRevealedFor(agent.Id),
      leadOn: () => callNumber(number, t),
      onError: () => setRevealedFor(undefined),
    });
  }

  return { text: revealedFor === agent?.Id ? number : masked, isBusy, call };
}
