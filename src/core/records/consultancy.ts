import type { AgentDetailAnswer } from './agent';

export const ConsultancyStatus = {
  Awaiting: 10,
  Assigned: 20,
  Accepted: 30,
  Contacted: 40,
  ClosedWon: 50,
  /** Closed without a sale or a rental. If the request has no agent, it counts as cancelled by the owner. */
  ClosedLost: 60,
  Deleted: 70,
  SalesAuthorityAcquired: 80,
  /** Closed, and then rated by its owner. */
  Approved: 90,
} as const;
export type ConsultancyStatus = (typeof ConsultancyStatus)[keyof typeof ConsultancyStatus];

/** Where a request stands with its agent. `Assign` means that the agent has neither accepted nor rejected it yet. */
export const AssignmentStatus = { Assign: 10, Accepted: 20, Reject: 30, ClosedBySellerLeadTeam: 40 } as const;
export type AssignmentStatus = (typeof AssignmentStatus)[keyof typeof AssignmentStatus];

export const ClosedWonStatus = { SaleCompleted: 10, RentalCompleted: 20 } as const;
export type ClosedWonStatus = (typeof ClosedWonStatus)[keyof typeof ClosedWonStatus];

export const ClosedLostStatus = {
  DidNotWantToProvideContract: 30,
  PriceNotAgreed: 40,
  RequestNotSerious: 50,
  DecidedNotToSell: 60,
  DecidedNotToRent: 70,
  CouldNotReachClient: 80,
  // Only the service sets these three.
  AgentNotFoundForThisRegion: 90,
  CanBeConsideredInTheFuture: 100,
  Broker: 110,
} as const;
export type ClosedLostStatus = (typeof ClosedLostStatus)[keyof typeof ClosedLostStatus];

export type ConsultancyId = number | string;

/** An owner's request for an agent, as the service sends it to the owner and to the agent. */
export interface ConsultancyRequestRecord {
  /** The service uses both spellings: read it with `consultancyIdOf`. */
  id?: { value?: ConsultancyId | null; Value?: ConsultancyId | null } | null;
  /** The number by which users know the request. */
  requestId?: number | string | null;
  status?: ConsultancyStatus | null;
  closureReason?: ClosedWonStatus | ClosedLostStatus | null;
  createdDate?: string | null;
  completedDate?: string | null;

  // The owner's side.
  /** The owner may still cancel. */
  cancellationStatus?: boolean | null;
  agent?: { userId?: string | null } | null;
  /** Added by the app. Absent when it could not be fetched. */
  agentInformation?: AgentDetailAnswer;

  // The agent's side.
  assignmentStatus?: AssignmentStatus | null;
  owner?: { name?: string | null; surname?: string | null; phoneNumber?: string | null } | null;
}

export interface ConsultancyPage {
  totalCount: number;
  data: ConsultancyRequestRecord[];
}

export interface ConsultancyRequestList {
  ownerConsultancies: ConsultancyPage;
  agentConsultancies: ConsultancyPage;
}

export interface ReceivedConsultancyPage {
  totalCount?: number | null;
  data?: (ConsultancyRequestRecord | null)[] | null;
}

export interface ConsultancySocketMessage {
  Type?: string | null;
  Data?: ReceivedConsultancyPage | null;
}

export const consultancyIdOf = ({ id }: Pick<ConsultancyRequestRecord, 'id'>) => id?.value ?? id?.Value ?? undefined;
