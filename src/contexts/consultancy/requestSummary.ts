import {
  type ConsultancyId,
  type ConsultancyRequestList,
  type ConsultancyRequestRecord,
  ConsultancyStatus,
  consultancyIdOf,
} from '@/core/records/consultancy';

const TRACKED: readonly ConsultancyStatus[] = [
  ConsultancyStatus.Awaiting,
  ConsultancyStatus.Assigned,
  ConsultancyStatus.Accepted,
  ConsultancyStatus.Contacted,
  ConsultancyStatus.ClosedWon,
  ConsultancyStatus.ClosedLost,
  ConsultancyStatus.SalesAuthorityAcquired,
];

const isTracked = ({ status }: ConsultancyRequestRecord) => !!status && TRACKED.includes(status);

const isVisible = (request: ConsultancyRequestRecord) =>
  isTracked(request) || request.status === ConsultancyStatus.Approved;

/**
 * Whether a request is still open, or closed but not yet rated. Once it is rated, its status is `Approved`.
 * `otherParty` is the agent of a request that the user has sent, and the owner of one that the user has received. If
 * that party is missing, a request that was closed as lost counts as resolved.
 */
export function isUnresolved(request: ConsultancyRequestRecord, otherParty: 'agent' | 'owner'): boolean {
  return isTracked(request) && (request.status !== ConsultancyStatus.ClosedLost || !!request[otherParty]);
}

export interface RequestSummary {
  /** The visible requests that the user has sent as an owner. */
  visibleRequests: ConsultancyRequestRecord[];
  /** Whether the user has requests as an owner or as an agent. */
  hasConsultancyRequests: boolean;
  /** How many of the requests that the user has sent as an owner are unresolved. */
  unresolvedConsultancyCount: number;
  /** Whether the user has unresolved requests as an owner or as an agent. */
  hasUnresolvedRequests: boolean;
}

/** `heldIds` are requests that the owner has just cancelled. They stay visible for a few seconds. */
export function summaryOf(list: ConsultancyRequestList | null, heldIds: readonly ConsultancyId[]): RequestSummary {
  const isHeld = (request: ConsultancyRequestRecord) => heldIds.some((id) => id === consultancyIdOf(request));
  const sent = list?.ownerConsultancies.data.filter((request) => isVisible(request) || isHeld(request)) ?? [];
  const received = list?.agentConsultancies.data ?? [];
  const unresolvedCount = sent.filter((request) => isUnresolved(request, 'agent')).length;

  return {
    visibleRequests: sent,
    hasConsultancyRequests: sent.length > 0 || received.some(isVisible),
    unresolvedConsultancyCount: unresolvedCount,
    hasUnresolvedRequests: unresolvedCount > 0 || received.some((request) => isUnresolved(request, 'owner')),
  };
}
