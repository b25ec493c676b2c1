import {
  AssignmentStatus as Assignment,
  type ConsultancyRequestRecord,
  ConsultancyStatus as Status,
} from '@/core/records/consultancy';
import type { TextKey } from '@/locales';
import { isClosed, outcomeLineOf, type RequestProgress, type StatusStyle, statusStyleOf } from './statusStyles';

const steps: readonly (readonly [ahead: TextKey, reached: TextKey])[] = [
  ['assign', 'assigned'],
  ['accept', 'accepted'],
  ['contact', 'contacted'],
  ['authority', 'authorized'],
  ['complete', 'consultancy_finalized'],
];

function stepOf({ assignmentStatus, status }: ConsultancyRequestRecord): number {
  if (assignmentStatus !== Assignment.Accepted) return assignmentStatus === Assignment.Reject ? 1 : 0;
  if (isClosed(status)) return 4;
  if (status === Status.SalesAuthorityAcquired) return 3;
  return status === Status.Contacted ? 2 : 1;
}

function badgeOf(request: ConsultancyRequestRecord): StatusStyle {
  switch (request.assignmentStatus) {
    case Assignment.Accepted:
      return statusStyleOf(request);
    case Assignment.Reject:
      return { text: 'rejected', color: 'red' };
    case Assignment.ClosedBySellerLeadTeam:
      return { text: 'reassigned', color: 'red' };
    default:
      return { text: 'assigned', color: request.status === Status.ClosedLost ? 'red' : 'tavorinBlue' };
  }
}

export function agentProgress(request: ConsultancyRequestRecord): RequestProgress {
  const [badge, currentStep] = [badgeOf(request), stepOf(request)];
  const isAccepted = request.assignmentStatus === Assignment.Accepted;

  return {
    badge,
    color: badge.color,
    steps: steps.map(([ahead, reached], index) => (index <= currentStep ? reached : ahead)),
    currentStep,
    outcome: isAccepted ? (outcomeLineOf(request) ?? 'agent_in_progress') : undefined,
  };
}

export type AgentMove = 'accept' | 'reject' | 'contacted' | 'authorized' | 'terminate' | 'complete';

const movesOnceAccepted: Partial<Record<Status, AgentMove[]>> = {
  [Status.Accepted]: ['contacted', 'terminate'],
  [Status.Contacted]: ['authorized', 'terminate'],
  [Status.SalesAuthorityAcquired]: ['complete'],
};

/** The ways in which the agent can take the request further. */
export function agentMoves({ assignmentStatus, status }: ConsultancyRequestRecord): AgentMove[] {
  if (assignmentStatus === Assignment.Assign) return ['accept', 'reject'];
  return assignmentStatus === Assignment.Accepted && status ? (movesOnceAccepted[status] ?? []) : [];
}

export type AgentAction = 'call' | 'leadPage' | 'support';

/** The round buttons of the agent's card, from left to right. */
export function agentActions({ assignmentStatus, status, owner }: ConsultancyRequestRecord): AgentAction[] {
  const actions: (AgentAction | false)[] = [
    !!owner?.phoneNumber && assignmentStatus === Assignment.Accepted && 'call',
    'leadPage',
    assignmentStatus !== Assignment.Reject && status !== Status.ClosedLost && 'support',
  ];
  return actions.filter((action) => action !== false);
}
