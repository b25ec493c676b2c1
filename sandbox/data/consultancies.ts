/*
 * Holds the requests that owners and visitors send to find an agent, and shapes them into the
 * pages that each side reads. A request carries its own status and, separately, the agents'
 * answers to its offers. The owner's page is built from requests that the caller has already
 * gathered, while the agent's page searches the whole store for offers to that agent. Both pages
 * take their shared fields from one function, so the two sides see the same number, status and
 * dates.
 */
import type { ConsultancyPage, ConsultancyRequestRecord } from '@/core/records/consultancy';
import { Level, samplePlace } from '../geography';
import { defineStore, type ReadState } from '../server';
import { agentsIn } from './agents';
import { type SampleAccount, sampleAccounts } from './sampleAccounts';
import { daysAgo } from './time';

/**
 * How far a request has come. findAgentFor moves it from 10 through 20 and 30 to 40, and each of
 * its steps first checks that the status is still the one it expects.
 */
export const Status = {
  Awaiting: 10,
  Assigned: 20,
  Accepted: 30,
  Contacted: 40,
  Won: 50,
  Lost: 60,
  Authorized: 80,
  Approved: 90,
} as const;
export type Status = (typeof Status)[keyof typeof Status];

/**
 * One agent's reply to one offer, which is not the request's status: the sample `rejected` is
 * Awaiting again although its only offer is Rejected.
 */
export const Answer = { Open: 10, Accepted: 20, Rejected: 30, TakenBack: 40 } as const;
export type Answer = (typeof Answer)[keyof typeof Answer];

export interface Consultancy {
  id: number;
  /** The account that sent it. A visitor's has only the fingerprint. */
  ownerId?: string;
  /**
   * Identifies the sender where there is no ownerId: announce uses it to gather a visitor's other
   * requests and to address the message.
   */
  fingerPrint?: string;
  owner: { name: string; surname: string; phoneNumber: string };
  status: Status;
  /** Every agent that it has been offered to, the latest last. */
  offers: { agentId: string; answer: Answer }[];
  createdDate: string;
  completedDate?: string;
  closureReason?: ConsultancyRequestRecord['closureReason'];
  /** Its owner has taken it off their list. */
  isHidden?: boolean;
}

const sentBy = ({ id, name, surName, phone }: SampleAccount) => ({
  ownerId: id,
  owner: { name, surname: surName, phoneNumber: phone },
});

const visitor = (name: string, surname: string, phoneNumber: string) => ({
  fingerPrint: `visitor-${phoneNumber}`,
  owner: { name, surname, phoneNumber },
});

/** The ids of the sample requests: the owner's, then those that only the agent has a part in. */
export const sampleRequests = {
  offered: 1,
  awaiting: 2,
  sold: 3,
  cancelled: 4,
  contacted: 5,
  onSale: 6,
  rented: 7,
  rejected: 8,
} as const;

/**
 * The number that people see, worked out from the id and not stored: request 3 is 48203.
 */
export const requestNumberOf = (id: number) => 48_200 + id;

export const consultanciesStore = defineStore((state, settings): Consultancy[] => {
  const { owner, turkish, agent } = sampleAccounts;
  // The sold request went to somebody other than the sample agent, so it stays off that agent's
  // page. If the district had nobody else, the id would be undefined and the default in `offer`
  // would name the sample agent after all.
  const colleague = agentsIn({ state, settings }, samplePlace('kadikoy', Level.District)).find(
    ({ id }) => id !== agent.id,
  );
  const offer = (answer: Answer, agentId: string = agent.id) => [{ agentId, answer }];
  const ids = sampleRequests;

  // biome-ignore format: a table
  return [
    { id: ids.offered, ...sentBy(owner), status: Status.Assigned, offers: offer(Answer.Open), createdDate: daysAgo(0.1) },
    { id: ids.awaiting, ...sentBy(owner), status: Status.Awaiting, offers: [], createdDate: daysAgo(1.2) },
    { id: ids.sold, ...sentBy(owner), status: Status.Won, offers: offer(Answer.Accepted, colleague?.id), createdDate: daysAgo(74.3), completedDate: daysAgo(6), closureReason: 10 },
    { id: ids.cancelled, ...sentBy(owner), status: Status.Lost, offers: [], createdDate: daysAgo(120.1), completedDate: daysAgo(119) },
    { id: ids.contacted, ...sentBy(turkish), status: Status.Contacted, offers: offer(Answer.Accepted), createdDate: daysAgo(4.2) },
    { id: ids.onSale, ...visitor('Kerem', 'Doğan', '+905320000101'), status: Status.Authorized, offers: offer(Answer.Accepted), createdDate: daysAgo(21.9) },
    { id: ids.rented, ...visitor('Elif', 'Şahin', '+905320000102'), status: Status.Approved, offers: offer(Answer.Accepted), createdDate: daysAgo(58.2), completedDate: daysAgo(31), closureReason: 20 },
    { id: ids.rejected, ...visitor('Burak', 'Öz', '+905320000103'), status: Status.Awaiting, offers: offer(Answer.Rejected), createdDate: daysAgo(40.1) },
  ];
});

/** The offer that is open or accepted. */
export function standingOffer({ offers }: Consultancy) {
  // Offers that were rejected or taken back are passed over, so the result is undefined while a
  // request waits for its next agent.
  return offers.find(({ answer }) => answer === Answer.Open || answer === Answer.Accepted);
}

/**
 * Once an agent has accepted, the owner can no longer cancel.
 */
export const canCancel = ({ status }: Consultancy) => status === Status.Awaiting || status === Status.Assigned;

/**
 * The id is wrapped in an object here, and announce reads it from there to respell it. A date or
 * reason that is not set becomes null, so the keys are present on an open request too.
 */
export function commonFields({ id, status, createdDate, completedDate, closureReason }: Consultancy) {
  return {
    id: { value: id },
    requestId: requestNumberOf(id),
    status,
    createdDate,
    completedDate: completedDate ?? null,
    closureReason: closureReason ?? null,
  };
}

const pageOf = (data: ConsultancyRequestRecord[]): ConsultancyPage => ({ totalCount: data.length, data });

/**
 * Hidden requests are dropped before the count is taken, so totalCount matches the rows. The order
 * is the caller's: announce relies on that to put the changed request first.
 */
export function ownerPage(requests: readonly Consultancy[]): ConsultancyPage {
  return pageOf(
    requests
      .filter(({ isHidden }) => !isHidden)
      .map((request) => {
        const offer = standingOffer(request);
        return {
          ...commonFields(request),
          cancellationStatus: canCancel(request),
          agent: offer && { userId: offer.agentId },
        };
      }),
  );
}

/**
 * An agent keeps seeing a request after rejecting it, with their own answer as assignmentStatus.
 * Whether the owner has hidden it makes no difference here.
 */
export function agentPage(state: ReadState, agentId: string): ConsultancyPage {
  return pageOf(
    state(consultanciesStore).flatMap((request) => {
      // findAgentFor skips agents who have already had the request, so the first match is this
      // agent's one offer.
      const offer = request.offers.find((candidate) => candidate.agentId === agentId);
      return offer ? { ...commonFields(request), assignmentStatus: offer.answer, owner: request.owner } : [];
    }),
  );
}
