import type {
  ConsultancyId,
  ConsultancyPage,
  ConsultancyRequestList,
  ConsultancySocketMessage,
  ReceivedConsultancyPage,
} from '@/core/records/consultancy';
import { createLatestRequest } from '@/core/requests';
import { createStore } from '../createStore';
import { type Asker, fetchActiveList, withAgents } from './api';

const SIGNAL_DELAY_MS = 1000;
const HOLD_MS = 5000;

interface BookState {
  list: ConsultancyRequestList | null;
  isLoading: boolean;
  /** The requests that have just been cancelled. */
  heldIds: ConsultancyId[];
}

const EMPTY: BookState = { list: null, isLoading: false, heldIds: [] };

function pageOf(page: ReceivedConsultancyPage | null | undefined): ConsultancyPage {
  return { totalCount: page?.totalCount ?? 0, data: page?.data ?? [] };
}

/** Holds both sides' requests, and keeps them current through loads and the socket's signals. */
export function createRequestBook() {
  const store = createStore(() => EMPTY);
  const loads = createLatestRequest();
  const ownerSignals = createLatestRequest();
  const signalTimers = new Set<ReturnType<typeof setTimeout>>();
  const holdTimers = new Map<ConsultancyId, ReturnType<typeof setTimeout>>();

  /** `onFound` hears that there is at least one request. */
  async function load(asker: Asker, onFound: () => void): Promise<void> {
    if (!asker.userId && !asker.fingerPrint) return clear();

    async function fetchList(signal: AbortSignal): Promise<ConsultancyRequestList | null> {
      const answer = await fetchActiveList(asker, signal);
      if (!answer?.ownerConsultancies?.data && !answer?.agentConsultancies?.data) return null;

      const [sent, received] = [pageOf(answer.ownerConsultancies), pageOf(answer.agentConsultancies)];
      if (sent.data.length + received.data.length > 0) onFound();
      const data = await withAgents(sent.data, asker, { signal, useCache: true });
      return { ownerConsultancies: { ...sent, data }, agentConsultancies: received };
    }

    store.set({ isLoading: true });
    await loads.run(fetchList, {
      onAnswer: (list) => store.set({ list, isLoading: false }),
      onError: () => store.set({ list: null, isLoading: false }),
    });
  }

  function apply({ Type, Data }: ConsultancySocketMessage, asker: Asker) {
    const { list } = store.get();
    if (Type === 'AgentConsultancyStatusChanged' && Data && list) {
      store.set({ list: { ...list, agentConsultancies: pageOf(Data) } });
    }
    if (Type === 'ConsultancyStatusChanged' && Data?.data) {
      // Until the next load, the owner's side is the signal's first request alone.
      const first = Data.data.slice(0, 1);
      void ownerSignals.run((signal) => withAgents(first, asker, { signal }), {
        onAnswer(data) {
          const agentConsultancies = pageOf(store.get().list?.agentConsultancies);
          store.set({ list: { ownerConsultancies: pageOf({ ...Data, data }), agentConsultancies } });
        },
      });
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

  /** Also drops whatever is still under way. */
  function clear(): void {
    loads.cancel();
    ownerSignals.cancel();
    for (const timer of [...signalTimers, ...holdTimers.values()]) clearTimeout(timer);
    signalTimers.clear();
    holdTimers.clear();
    store.set(EMPTY);
  }

  return { store, load, receive, hold, clear };
}
