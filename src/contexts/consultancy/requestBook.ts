import { rowsWith } from '@/core/http';
import {
  type ConsultancyId,
  type ConsultancyPage,
  type ConsultancyRequestList,
  type ConsultancyRequestRecord,
  type ConsultancySocketMessage,
  consultancyIdOf,
  type ReceivedConsultancyPage,
} from '@/core/records/consultancy';
import { createLatestRequest } from '@/core/requests';
import { createStore } from '../createStore';
import { type Asker, fetchActiveList, withAgents } from './api';

const SIGNAL_DELAY_MS = 1000;
const QUIET_DELAY_MS = 500;
const HOLD_MS = 5000;

interface BookState {
  list: ConsultancyRequestList | null;
  isLoading: boolean;
  hasFailed: boolean;
  /** The requests that the owner has just cancelled. They stay visible for a moment. */
  heldIds: ConsultancyId[];
}

const EMPTY: BookState = { list: null, isLoading: false, hasFailed: false, heldIds: [] };

const idOf = (request: ConsultancyRequestRecord) => consultancyIdOf(request) ?? request.requestId ?? undefined;
const keyOf = (request: ConsultancyRequestRecord) => String(idOf(request));

/** Drops requests without an id. They could not be told apart, and a signal could not update them. */
function pageOf(page: ReceivedConsultancyPage | null | undefined): ConsultancyPage {
  return {
    totalCount: page?.totalCount ?? 0,
    data: rowsWith(idOf, page?.data),
  };
}

/** Replaces the requests in `held` that have changed, and adds the new ones. */
function withChanged(held: ConsultancyPage, changed: readonly ConsultancyRequestRecord[]): ConsultancyPage {
  const requests = new Map(held.data.map((request) => [keyOf(request), request]));
  for (const request of changed) {
    const before = requests.get(keyOf(request));
    // If the agent's details could not be fetched again, those already shown are kept.
    const knownAgent = before?.agent?.userId === request.agent?.userId ? before?.agentInformation : undefined;
    requests.set(keyOf(request), { ...request, agentInformation: request.agentInformation ?? knownAgent });
  }
  return { totalCount: Math.max(held.totalCount, requests.size), data: [...requests.values()] };
}

/**
 * Holds the requests that the user has sent as an owner or received as an agent, and updates them by loads and by the
 * socket's signals.
 */
export function createRequestBook() {
  const store = createStore(() => EMPTY);
  const loads = createLatestRequest();
  /**
   * The latest signalled version of each request. The agents' details are fetched before a signal is applied, so an
   * earlier signal may be ready after a later one.
   */
  const signalled = new Map<string, ConsultancyRequestRecord>();
  const signalTimers = new Set<ReturnType<typeof setTimeout>>();
  const holdTimers = new Map<ConsultancyId, ReturnType<typeof setTimeout>>();
  /** Repeats the load that is under way. */
  let loadAgain = () => {};
  /** The id of the user whose requests `list` holds; undefined for a visitor's requests. */
  let holderId: string | undefined;

  /**
   * `onFound` is called if there is at least one request. A quiet load doesn't set `isLoading`. It first waits a
   * moment, because each reconnection of the socket starts a quiet load, and a server may drop many connections in a
   * row.
   */
  async function load(asker: Asker, onFound: () => void, { isQuiet = false } = {}): Promise<void> {
    if (!asker.userId && !asker.fingerPrint) return clear();

    async function fetchList(signal: AbortSignal): Promise<Pick<BookState, 'list'> | null> {
      const answer = await fetchActiveList(asker, { signal });
      if (!answer) return null;
      if (!answer.ownerConsultancies?.data && !answer.agentConsultancies?.data) return { list: null };

      const [sent, received] = [pageOf(answer.ownerConsultancies), pageOf(answer.agentConsultancies)];
      if (sent.data.length + received.data.length > 0) onFound();
      const data = await withAgents(sent.data, asker, { signal, useCache: true });
      return { list: { ownerConsultancies: { ...sent, data }, agentConsultancies: received } };
    }

    function settle(loaded: Pick<BookState, 'list'> | null) {
      const kept = { list: holderId === asker.userId ? store.get().list : null };
      holderId = asker.userId;
      store.set({ ...(loaded ?? kept), isLoading: false, hasFailed: !loaded });
    }

    loadAgain = () => void load(asker, onFound, { isQuiet: true });
    if (!isQuiet) store.set({ isLoading: true, hasFailed: false });
    await loads.run(fetchList, {
      debounce: isQuiet ? QUIET_DELAY_MS : 0,
      onAnswer: settle,
      onError: () => settle(null),
    });
  }

  async function applyOwnerSignal(requests: readonly ConsultancyRequestRecord[], asker: Asker) {
    for (const request of requests) signalled.set(keyOf(request), request);
    const completed = await withAgents(requests, asker);
    const changed = completed.filter((request, index) => signalled.get(keyOf(request)) === requests[index]);
    if (changed.length === 0) return;

    const { list } = store.get();
    const ownerConsultancies = withChanged(pageOf(list?.ownerConsultancies), changed);
    store.set({ list: { ownerConsultancies, agentConsultancies: pageOf(list?.agentConsultancies) } });
  }

  function apply({ Type, Data }: ConsultancySocketMessage, asker: Asker) {
    const { list } = store.get();
    if (!Data?.data) return;
    // A load that is under way may return data from before the signal, which would undo the change. So load again.
    if (loads.isRunning()) loadAgain();
    if (Type === 'ConsultancyStatusChanged') void applyOwnerSignal(pageOf(Data).data, asker);
    if (Type === 'AgentConsultancyStatusChanged' && list) {
      store.set({ list: { ...list, agentConsultancies: pageOf(Data) } });
    }
  }

  function receive(message: ConsultancySocketMessage | null | undefined, asker: Asker): void {
    const timer = setTimeout(() => {
      signalTimers.delete(timer);
      if (message) apply(message, asker);
    }, SIGNAL_DELAY_MS);
    signalTimers.add(timer);
  }

  function hold(id: ConsultancyId): void {
    const publish = () => store.set({ heldIds: [...holdTimers.keys()] });
    const release = () => {
      holdTimers.delete(id);
      publish();
    };

    clearTimeout(holdTimers.get(id));
    holdTimers.set(id, setTimeout(release, HOLD_MS));
    publish();
  }

  /** Empties the book, and drops the loads and signals that are still under way. */
  function clear(): void {
    loads.cancel();
    signalled.clear();
    for (const timer of [...signalTimers, ...holdTimers.values()]) clearTimeout(timer);
    signalTimers.clear();
    holdTimers.clear();
    store.set(EMPTY);
  }

  return { store, load, receive, hold, clear };
}
