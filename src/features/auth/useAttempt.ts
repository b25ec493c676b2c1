import { useState } from 'react';
import { useLatestRequest } from '@/core/requests';

interface Outcomes<Answer> {
  onAnswer?(answer: Answer): void;
  onError?(error: unknown): void;
}

export interface Attempt<Name extends string> {
  /** What is under way, for the control that shows its spinner. */
  running: Name | null;
  isBusy: boolean;
  start<Answer>(name: Name, work: () => Promise<Answer>, outcomes?: Outcomes<Answer>): void;
}

/** What a form is waiting for. The work always runs to its end, but a form that has closed hears no outcome. */
export function useAttempt<Name extends string>(): Attempt<Name> {
  const latest = useLatestRequest();
  const [running, setRunning] = useState<Name | null>(null);

  return {
    running,
    isBusy: running !== null,
    start(name, work, outcomes) {
      setRunning(name);
      void latest.run(work, { ...outcomes, onSettled: () => setRunning(null) });
    },
  };
}
