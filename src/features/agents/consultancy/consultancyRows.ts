import { isUnresolved } from '@/contexts';
import { serviceMilliseconds } from '@/core/format';
import {
  AssignmentStatus,
  type ConsultancyRequestList,
  type ConsultancyRequestRecord,
  consultancyIdOf,
} from '@/core/records/consultancy';
import { isClosed } from './cards/statusStyles';

export interface ConsultancyListRow {
  type: 'owner' | 'agent';
  data: ConsultancyRequestRecord;
}

export interface RowFilter {
  /** @default true */
  showOwnerRequests?: boolean;
  /** @default true */
  showAgentRequests?: boolean;
  /** Hides the requests that the user has sent and that are resolved, such as rated or cancelled ones. */
  hideApprovedRequests?: boolean;
  /** Hides the requests that the user has received as an agent and no longer works on. */
  hideCompletedRequests?: boolean;
}

function isOpenForAgent({ assignmentStatus, status }: ConsultancyRequestRecord): boolean {
  const isGivenUp =
    assignmentStatus === AssignmentStatus.Reject || assignmentStatus === AssignmentStatus.ClosedBySellerLeadTeam;
  return !isGivenUp && !isClosed(status);
}

/** 0 is the most urgent: an open request that the agent has neither accepted nor rejected yet. */
function getPriority({ type, data: { assignmentStatus, completedDate } }: ConsultancyListRow): number {
  if (type === 'owner') return completedDate ? 3 : 1;
  if (assignmentStatus === AssignmentStatus.Assign && !completedDate) return 0;
  if (assignmentStatus === AssignmentStatus.Accepted) return completedDate ? 2 : 1;
  return assignmentStatus === AssignmentStatus.Reject ? 3 : 4;
}

/** The sent and the received requests in one list, by urgency and then newest first. */
export function consultancyRows(list: ConsultancyRequestList | null, filter: RowFilter): ConsultancyListRow[] {
  const { showOwnerRequests = true, showAgentRequests = true, hideApprovedRequests, hideCompletedRequests } = filter;
  const sent = list && showOwnerRequests ? list.ownerConsultancies.data : [];
  const received = list && showAgentRequests ? list.agentConsultancies.data : [];
  const rowOf = (type: ConsultancyListRow['type']) => (data: ConsultancyRequestRecord) => ({ type, data });
  const timeOf = ({ data }: ConsultancyListRow) => serviceMilliseconds(data.createdDate);

  return [
    ...sent.filter((request) => !hideApprovedRequests || isUnresolved(request, 'agent')).map(rowOf('owner')),
    ...received.filter((request) => !hideCompletedRequests || isOpenForAgent(request)).map(rowOf('agent')),
  ].sort((a, b) => getPriority(a) - getPriority(b) || timeOf(b) - timeOf(a));
}

export const totalOf = (list: ConsultancyRequestList | null) =>
  list ? list.ownerConsultancies.data.length + list.agentConsultancies.data.length : 0;

export const keyOfRow = ({ type, data }: ConsultancyListRow) => `${type} ${consultancyIdOf(data) ?? data.requestId}`;
