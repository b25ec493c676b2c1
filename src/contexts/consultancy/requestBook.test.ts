import { consultanciesStore } from '@sandbox/data/consultancies';
import { sampleAccounts } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { waitFor } from '@testing-library/react-native';
import { type ConsultancyRequestRecord, ConsultancyStatus as Status } from '@/core/records/consultancy';
import { setStorageItem } from '@/core/storage';
import { Languages } from '@/locales';
import { createRequestBook } from './requestBook';
import { summaryOf } from './requestSummary';

const LIST = '/consultancy/getuseractiveconsultancies';
const DETAIL = '/RealtorRegions/GetAgentDetail';
const asker = { userId: sampleAccounts.owner.id, fingerPrint: 'visitor', language: Languages.En };

const request = (status: Status, fields?: Partial<ConsultancyRequestRecord>): ConsultancyRequestRecord => ({
  id: { Value: 1 },
  requestId: 1,
  createdDate: '',
  status,
  ...fields,
});
const page = (...data: ConsultancyRequestRecord[]) => ({ totalCount: data.length, data });

async function setUp() {
  await setStorageItem('token', JSON.stringify(sandbox().signIn(sampleAccounts.owner)));
  const book = createRequestBook();
  const onFound = jest.fn();
  return { book, onFound, load: () => book.load(asker, onFound), state: book.store.get };
}

afterEach(() => jest.useRealTimers());

test('a load asks for each agent once, and keeps a request whose agent cannot be had', async () => {
  const { load, state } = await setUp();
  const requests = sandbox().state(consultanciesStore);
  requests.push(...requests.map((held) => ({ ...held, id: held.id + 100 })));
  sandbox().fail(DETAIL, 500, { times: 1 });
  await load();

  const withAgent = state().list?.ownerConsultancies.data.filter(({ agent }) => agent) ?? [];
  expect(withAgent.map(({ agentInformation }) => !!agentInformation).sort()).toEqual([false, false, true, true]);
  expect(sandbox().requestsTo(DETAIL)).toHaveLength(2);
});

// biome-ignore format: a table
test.each([
  ['only the agent side', { agentConsultancies: page(request(Status.Assigned)) }, [0, 1], true],
  ['two empty sides', { ownerConsultancies: page(), agentConsultancies: page() }, [0, 0], false],
  ['no side', {}, null, false],
])('an answer with %s', async (_, answer, counts, opensSocket) => {
  const { load, state, onFound } = await setUp();
  sandbox().answer(LIST, answer);
  await load();

  const { list, isLoading } = state();
  expect(list && [list.ownerConsultancies.totalCount, list.agentConsultancies.totalCount]).toEqual(counts);
  expect([onFound.mock.calls.length > 0, isLoading]).toEqual([opensSocket, false]);
});

test.each([500, 502])('a load answered %i keeps the lists, but not for another user', async (status) => {
  const { book, load, onFound, state } = await setUp();
  await load();
  const { list } = state();
  const mend = sandbox().fail(LIST, status);
  await load();
  expect(state()).toMatchObject({ list, isLoading: false, hasFailed: true });

  await book.load({ ...asker, userId: sampleAccounts.agent.id }, onFound);
  expect(state()).toMatchObject({ list: null, hasFailed: true });
  mend();
  await load();
  expect(state()).toMatchObject({ list, hasFailed: false });
});

test('nothing that was under way at a sign-out lands after it', async () => {
  const { book, load, state, onFound } = await setUp();
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const loading = load();
  book.receive({ Type: 'ConsultancyStatusChanged', Data: page(request(Status.Awaiting)) }, asker);
  book.clear();
  await loading;
  await jest.advanceTimersByTimeAsync(2000);

  expect(state()).toMatchObject({ list: null, isLoading: false });
  expect(onFound).not.toHaveBeenCalled();
});

test('a load that a signal has overtaken is asked again, so that it does not undo the signal', async () => {
  const { load, book, state } = await setUp();
  const status = () => state().list?.ownerConsultancies.data[0]?.status;
  sandbox().fail(LIST, { delay: 1500 }, { times: 1 });
  sandbox().answer(LIST, { ownerConsultancies: page(request(Status.Awaiting)) }, { times: 1 });
  const loading = load();
  await waitFor(() => expect(sandbox().requestsTo(LIST)).toHaveLength(1));

  sandbox().answer(LIST, { ownerConsultancies: page(request(Status.Accepted)) });
  book.receive({ Type: 'ConsultancyStatusChanged', Data: page(request(Status.Accepted)) }, asker);
  await loading;
  await waitFor(() => expect(state().isLoading).toBe(false), { timeout: 4000 });
  expect([status(), sandbox().requestsTo(LIST).length]).toEqual([Status.Accepted, 2]);
});

test('signals apply after a second: the agent side only to held lists, the owner side request by request', async () => {
  jest.useFakeTimers();
  const book = createRequestBook();
  const [first, second] = [request(Status.Awaiting), request(Status.Contacted, { id: { value: 2 } })];
  const agentSignal = { Type: 'AgentConsultancyStatusChanged', Data: page(second) };
  for (const message of [null, { Type: 'ConsultancyStatusChanged', Data: {} }, agentSignal])
    book.receive(message, asker);
  await jest.advanceTimersByTimeAsync(1000);
  const nameless = { status: Status.Awaiting };
  const sent = { totalCount: 2, data: [first, nameless, null, second] };
  book.receive({ Type: 'ConsultancyStatusChanged', Data: sent }, asker);
  await jest.advanceTimersByTimeAsync(999);
  expect(book.store.get().list).toBeNull();

  const [cancelled, added] = [request(Status.ClosedLost, { id: { Value: '2' } }), request(10, { id: { value: 3 } })];
  book.receive(agentSignal, asker);
  for (const changed of [cancelled, added])
    book.receive({ Type: 'ConsultancyStatusChanged', Data: page(changed) }, asker);
  await jest.advanceTimersByTimeAsync(1000);
  expect(book.store.get().list).toEqual({
    ownerConsultancies: page(first, cancelled, added),
    agentConsultancies: page(second),
  });
});

test('a cancelled request stays visible for five seconds from its last marking', () => {
  jest.useFakeTimers();
  const book = createRequestBook();
  const list = { ownerConsultancies: page(request(Status.Deleted)), agentConsultancies: page() };
  const summary = () => summaryOf(list, book.store.get().heldIds);

  book.hold(1);
  jest.advanceTimersByTime(3000);
  book.hold(1);
  jest.advanceTimersByTime(4999);
  expect(summary()).toMatchObject({ hasConsultancyRequests: true, unresolvedConsultancyCount: 0 });
  jest.advanceTimersByTime(1);
  expect(summary().hasConsultancyRequests).toBe(false);
});

// biome-ignore format: a table
test.each([
  ['sent, lost with an agent', [request(Status.ClosedLost, { agent: { userId: 'a' } })], [], 1, true],
  ['sent, cancelled or approved', [request(Status.ClosedLost), request(Status.Approved)], [], 0, false],
  ['received and open', [], [request(Status.Contacted)], 0, true],
  ['received, lost without an owner', [], [request(Status.ClosedLost)], 0, false],
])('requests that are %s', (_, sent, received, unresolvedConsultancyCount, hasUnresolvedRequests) => {
  const summary = summaryOf({ ownerConsultancies: page(...sent), agentConsultancies: page(...received) }, []);
  expect(summary).toMatchObject({ hasConsultancyRequests: true, unresolvedConsultancyCount, hasUnresolvedRequests });
});
