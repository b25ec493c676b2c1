import { type ConsultancyRequestRecord, ConsultancyStatus as Status } from '@/core/records/consultancy';
import type { TextKey } from '@/locales';
import { CLOSED_STATUSES, outcomeLineOf, type RequestProgress, statusStyleOf } from './statusStyles';

const steps: readonly { label: TextKey; statuses: readonly Status[] }[] = [
  { label: 'consultancy_wait', statuses: [Status.Awaiting, Status.Assigned] },
  { label: 'consultancy_assigned', statuses: [Status.Accepted, Status.Contacted] },
  { label: 'consultancy_on_sale', statuses: [Status.SalesAuthorityAcquired] },
  { label: 'consultancy_finalized', statuses: CLOSED_STATUSES },
];

export function ownerProgress(request: ConsultancyRequestRecord): RequestProgress {
  const { id, status, agent } = request;
  const style = statusStyleOf(request);
  const isCancelled = (status === Status.ClosedLost || status === Status.Approved) && id && !agent;

  return {
    badge: isCancelled ? { text: 'cancelled', color: 'red' } : style,
    color: style.color,
    steps: steps.map(({ label }) => label),
    currentStep: steps.findIndex(({ statuses }) => status && statuses.includes(status)),
    outcome: outcomeLineOf(request),
  };
}

const textsByStatus: Record<Status, readonly [title: TextKey, subtitle: TextKey]> = {
  [Status.Awaiting]: ['consultancy_notassigned', 'agent_will_be_assigned'],
  [Status.Assigned]: ['consultancy_waitingapproval', 'agent_approval_pending'],
  [Status.Accepted]: ['consultancy_followup', 'agent_will_call_you_soon'],
  [Status.Contacted]: ['consultancy_followup', 'agent_processing'],
  [Status.SalesAuthorityAcquired]: ['consultancy_notassigned', 'agent_listed_property'],
  [Status.ClosedWon]: ['consultancy_concluded', 'consultancy_process_completed'],
  [Status.ClosedLost]: ['consultancy_closed', 'consultancy_request_closed'],
  [Status.Approved]: ['consultancy_notassigned', 'consultancy_process_completed'],
  [Status.Deleted]: ['consultancy_notassigned', 'consultancy_in_progress'],
};

/**
 * The title and subtitle shown while there is no agent. A request without a status, or with one that the app does not
 * know, gets the texts of a deleted request.
 */
export const textsWithoutAgent = ({ status }: ConsultancyRequestRecord) =>
  (status && textsByStatus[status]) ?? textsByStatus[Status.Deleted];

export type OwnerAction = 'call' | 'rate' | 'cancel' | 'support';

/** The round buttons of the owner's card, from left to right. */
export function ownerActions({ status, agent, agentInformation }: ConsultancyRequestRecord): OwnerAction[] {
  const isLost = status === Status.ClosedLost;
  const actions: (OwnerAction | false)[] = [
    !!agentInformation?.Results?.[0]?.PhoneNumber && !!status && status >= Status.Assigned && !isLost && 'call',
    !!agent?.userId && (status === Status.ClosedWon || isLost) && 'rate',
    (status === Status.Awaiting || status === Status.Assigned) && 'cancel',
    !isLost && 'support',
  ];
  return actions.filter((action) => action !== false);
}
