import {
  AssignmentStatus as Assignment,
  type ConsultancyRequestRecord,
  ConsultancyStatus as Status,
} from '@/core/records/consultancy';
import { files, Languages } from '@/locales';
import { agentActions, agentMoves, agentProgress } from './cards/agentSide';
import { ownerActions, ownerProgress } from './cards/ownerSide';
import { percentageOf, type RequestProgress } from './cards/statusStyles';
import { getClosureReasons, submissionOf } from './closure/closureReasons';
import { consultancyRows, type RowFilter } from './consultancyRows';

type Fields = Partial<ConsultancyRequestRecord>;

const request = (status: Status, fields?: Fields): ConsultancyRequestRecord => ({
  id: { value: 1 },
  requestId: 1,
  createdDate: '2025-03-10T09:00:00',
  status,
  ...fields,
});

const look = (progress: RequestProgress) =>
  `${progress.badge.text} ${progress.badge.color}, ${percentageOf(progress)} ${progress.color}`;

describe('the list', () => {
  const completedDate = '2025-03-11T09:00:00';
  const sent = [
    request(Status.ClosedLost, { requestId: 'cancelled', completedDate }),
    request(Status.Awaiting, { requestId: 'older', createdDate: '2025-03-01T09:00:00' }),
    request(Status.Contacted, { requestId: 'newer', createdDate: '2025-03-12T09:00:00' }),
  ];
  // biome-ignore format: a table
  const received = [
    request(Status.Accepted, { requestId: 'reassigned', assignmentStatus: Assignment.ClosedBySellerLeadTeam }),
    request(Status.Awaiting, { requestId: 'rejected', assignmentStatus: Assignment.Reject, createdDate: '2025-03-02T09:00:00' }),
    request(Status.ClosedWon, { requestId: 'won', assignmentStatus: Assignment.Accepted, completedDate }),
    request(Status.Contacted, { requestId: 'working', assignmentStatus: Assignment.Accepted }),
    request(Status.Assigned, { requestId: 'offer', assignmentStatus: Assignment.Assign, createdDate: '2025-01-01T09:00:00' }),
  ];
  const list = {
    ownerConsultancies: { totalCount: 3, data: sent },
    agentConsultancies: { totalCount: 5, data: received },
  };

  test.each<[RowFilter, string]>([
    [{}, 'offer newer working older won cancelled rejected reassigned'],
    [{ hideApprovedRequests: true, hideCompletedRequests: true }, 'offer newer working older'],
    [{ showAgentRequests: false }, 'newer older cancelled'],
  ])('with %j', (filter, order) => {
    expect(consultancyRows(list, filter).map(({ data }) => data.requestId)).toEqual(order.split(' '));
  });
});

const agent = { userId: 'a' };
const withProfile = { agent, agentInformation: { Results: [{ Id: 'a', PhoneNumber: '+905320000002' }] } };

// biome-ignore format: a table
test.each<[Status, Fields, string, string]>([
  [Status.Awaiting, {}, 'consultancy_wait warningPrimary, 25 warningPrimary', 'cancel,support'],
  [Status.Assigned, withProfile, 'consultancy_assigned tavorinBlue, 25 tavorinBlue', 'call,cancel,support'],
  [Status.Contacted, { agent }, 'consultancy_followup green, 50 green', 'support'],
  [Status.SalesAuthorityAcquired, withProfile, 'consultancy_on_sale green, 75 green', 'call,support'],
  [Status.ClosedWon, withProfile, 'consultancy_finalized green, 100 green', 'call,rate,support'],
  [Status.ClosedLost, withProfile, 'consultancy_finalized red, 100 red', 'rate'],
  [Status.ClosedLost, {}, 'cancelled red, 100 red', ''],
  [Status.Approved, { closureReason: 20 }, 'cancelled red, 100 green', 'support'],
  [Status.Deleted, {}, 'consultancy_wait warningPrimary, 0 warningPrimary', 'support'],
])("the owner's card at status %i with %j", (status, fields, expected, actions) => {
  const record = request(status, fields);
  expect([look(ownerProgress(record)), ownerActions(record).join()]).toEqual([expected, actions]);
});

// biome-ignore format: a table
test.each<[Assignment, Status, string, string]>([
  [Assignment.Assign, Status.Assigned, 'assigned tavorinBlue, 20 tavorinBlue', 'accept,reject,leadPage,support'],
  [Assignment.Assign, Status.ClosedLost, 'assigned red, 20 red', 'accept,reject,leadPage'],
  [Assignment.Reject, Status.Awaiting, 'rejected red, 40 red', 'leadPage'],
  [Assignment.ClosedBySellerLeadTeam, Status.Contacted, 'reassigned red, 20 red', 'leadPage,support'],
  [Assignment.Accepted, Status.Accepted, 'consultancy_assigned green, 40 green', 'contacted,terminate,call,leadPage,support'],
  [Assignment.Accepted, Status.Contacted, 'consultancy_followup green, 60 green', 'authorized,terminate,call,leadPage,support'],
  [Assignment.Accepted, Status.SalesAuthorityAcquired, 'consultancy_on_sale green, 80 green', 'complete,call,leadPage,support'],
  [Assignment.Accepted, Status.Approved, 'consultancy_finalized red, 100 red', 'call,leadPage,support'],
])("the agent's card at assignment %i and status %i", (assignmentStatus, status, expected, buttons) => {
  const record = request(status, { assignmentStatus, closureReason: 40, owner: { phoneNumber: '+905320000001' } });
  expect(look(agentProgress(record))).toBe(expected);
  expect([...agentMoves(record), ...agentActions(record)].join()).toBe(buttons);
});

test('only a sale carries the typed price, and it needs one', () => {
  const [sale, rental] = getClosureReasons(files[Languages.En], 'positive');
  const [lost] = getClosureReasons(files[Languages.En], 'negative');
  const prices = (typed: number) => [sale, rental, lost].map((reason) => submissionOf(reason, typed, '', 1)?.price);

  expect(prices(2_500_000)).toEqual([2_500_000, 1, null]);
  expect(prices(Number.NaN)).toEqual([undefined, 1, null]);
});
