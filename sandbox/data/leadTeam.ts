import type { ConsultancyPage } from '@/core/records/consultancy';
import { Level, samplePlace } from '../geography';
import type { Instance } from '../server/call';
import { findAccount } from './accounts';
import { agentsIn } from './agents';
import { Answer, agentPage, type Consultancy, consultanciesStore, ownerPage, Status } from './consultancies';

/** Long enough to watch a request move. */
const ASSIGN_AFTER_MS = 4000;
const STEP_AFTER_MS = 10_000;

const later = (milliseconds: number, action: () => void) => setTimeout(action, milliseconds).unref();

/** Tells the owner, whose changed request comes first, and every agent that it has been offered to. */
export function announce({ state, sockets }: Instance, changed: Consultancy): void {
  function signal(identity: string | undefined, Type: string, { totalCount, data }: ConsultancyPage) {
    // The notification server spells the id with a capital.
    const Data = { totalCount, data: data.map((record) => ({ ...record, id: { Value: record.id?.value } })) };
    sockets.emit(`${identity}_mobile`, 'signalClientWithMessage', { Type, Data });
  }

  const senderOf = ({ ownerId, fingerPrint }: Consultancy) => ownerId ?? fingerPrint;
  const others = state(consultanciesStore).filter(
    (other) => other !== changed && senderOf(other) === senderOf(changed),
  );
  signal(senderOf(changed), 'ConsultancyStatusChanged', ownerPage([changed, ...others]));
  for (const { agentId } of changed.offers) signal(agentId, 'AgentConsultancyStatusChanged', agentPage(state, agentId));
}

/**
 * Offers a waiting request, after a moment, to the agent that its owner asked for, or else to the next in the sample
 * agent's district. An agent without an account, as whom nobody can sign in, accepts and calls by themselves.
 */
export function findAgentFor(instance: Instance, request: Consultancy, wantedId?: string): void {
  function advance(from: Status, to: Status, offers = request.offers) {
    if (request.status !== from) return;
    Object.assign(request, { status: to, offers });
    announce(instance, request);
  }

  later(ASSIGN_AFTER_MS, () => {
    const earlier = request.offers;
    const locals = agentsIn(instance, samplePlace('kadikoy', Level.District)).map(({ id }) => id);
    const isFresh = (id: string) => id !== request.ownerId && !earlier.some(({ agentId }) => agentId === id);
    const agentId = [...(wantedId ? [wantedId] : []), ...locals].find(isFresh);
    if (!agentId) return;

    const answered = (answer: Answer) => [...earlier, { agentId, answer }];
    advance(Status.Awaiting, Status.Assigned, answered(Answer.Open));
    if (findAccount(instance.state, agentId)) return;
    later(STEP_AFTER_MS, () => advance(Status.Assigned, Status.Accepted, answered(Answer.Accepted)));
    later(2 * STEP_AFTER_MS, () => advance(Status.Accepted, Status.Contacted));
  });
}
