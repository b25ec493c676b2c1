import type { PropsWithChildren } from 'react';
import { createRequiredContext } from '../createRequiredContext';

export interface ConsultancyRequestsContextValue {
  hasConsultancyRequests: boolean;
  unresolvedConsultancyCount: number;
  /** Takes a new identity when the user, the visitor id or the language changes, which makes the drawer reload. */
  fetchConsultancyRequests: () => Promise<void>;
}

const noRequests: ConsultancyRequestsContextValue = {
  hasConsultancyRequests: false,
  unresolvedConsultancyCount: 0,
  fetchConsultancyRequests: async () => {},
};

const [ConsultancyRequestsContext, useConsultancyRequestsContext] =
  createRequiredContext<ConsultancyRequestsContextValue>(
    'useConsultancyRequestsContext',
    'ConsultancyRequestsProvider',
  );

export { useConsultancyRequestsContext };

export function ConsultancyRequestsProvider({ children }: PropsWithChildren) {
  return <ConsultancyRequestsContext value={noRequests}>{children}</ConsultancyRequestsContext>;
}
