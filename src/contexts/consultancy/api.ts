import { endpoints } from '@/core/endpoints';
import { type GetOptions, get, withQuery } from '@/core/http';
import type { AgentDetailAnswer } from '@/core/records/agent';
import type {
  ConsultancyRequestList,
  ConsultancyRequestRecord,
  ReceivedConsultancyPage,
} from '@/core/records/consultancy';
import type { Languages } from '@/locales';

const PROFESSIONAL_USER_TYPE = 30;

/** Whose requests to load: a signed-in user's, a visitor's, or both. */
export interface Asker {
  userId: string | undefined;
  fingerPrint: string | null;
  language: Languages;
}

type ActiveList = Partial<Record<keyof ConsultancyRequestList, ReceivedConsultancyPage | null>>;

export function fetchActiveList({ fingerPrint }: Asker, options: GetOptions) {
  const query = { fingerPrint, userType: PROFESSIONAL_USER_TYPE, showAll: true };
  return get<ActiveList>(withQuery(endpoints.sellerLead.consultancyActive, query), { ...options, whenEmpty: {} });
}

/** Adds each request's `agentInformation`. Each agent is fetched only once, even if several requests are theirs. */
export async function withAgents(
  requests: readonly ConsultancyRequestRecord[],
  { userId, language }: Asker,
  options?: GetOptions,
): Promise<ConsultancyRequestRecord[]> {
  async function detailOf(Id: string) {
    const address = withQuery(endpoints.agents.detail, { Id, Language: language, UserId: userId });
    const detail = await get<AgentDetailAnswer>(address, options).catch(() => null);
    return [Id, detail ?? undefined] as const;
  }

  const agentIds = new Set(requests.flatMap(({ agent }) => agent?.userId ?? []));
  const details = new Map(await Promise.all([...agentIds].map(detailOf)));
  return requests.map((request) =>
    request.agent?.userId ? { ...request, agentInformation: details.get(request.agent.userId) } : request,
  );
}
