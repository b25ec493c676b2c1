import { endpoints } from '@/core/endpoints';
import { get, post, withQuery } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import type { AgentComparablesAnswer, AgentDetailAnswer, AgentRecord } from '@/core/records/agent';
import type { CertificateRecord, UserCertificates } from '@/core/records/certificate';
import { confirmWrite } from '@/core/requests';

interface DetailQuery {
  Id: string;
  Language: number;
  /** The viewer's id; empty while signed out. */
  UserId: string;
}

/** `Results` is empty if no agent has this id. A response without `Results` counts as a failure. */
export async function fetchAgent(query: DetailQuery, signal?: AbortSignal): Promise<AgentDetailAnswer | null> {
  const detail = await get<AgentDetailAnswer>(withQuery(endpoints.agents.detail, query), { signal });
  if (!detail?.Results) return null;
  return { ...detail, Results: detail.Results.map((agent) => ({ ...agent, Id: agent.Id ?? query.Id })) };
}

export async function fetchCertificates(userId: string, signal?: AbortSignal): Promise<CertificateRecord[] | null> {
  const answer = await get<UserCertificates>(withQuery(endpoints.getCert, { userId }), { signal, whenEmpty: {} });
  return answer && (answer.certificates ?? []);
}

export async function fetchComparables(userId: string, signal?: AbortSignal): Promise<AgentComparablesAnswer | null> {
  const text = await get<string>(withQuery(endpoints.agents.comparables, { userId }), { signal, silent: true });
  try {
    return text ? JSON.parse(text) : null;
  } catch {
    return null;
  }
}

/** Records that the user has opened the agent's page. Never fails. */
export async function reportVisit(agentId: string, fingerPrint: string | null, language: LanguageOption) {
  const visit = { fingerPrint, url: 'mobile', screenName: 'agent', agentId };
  await post(endpoints.users.histories, visit, { language }).catch((error: unknown) =>
    console.error('Failed to set history:', error),
  );
}

export function reportPhoneViewing({ Id, PhoneNumber }: AgentRecord, language: LanguageOption) {
  return confirmWrite(post(endpoints.agents.phoneViewing, { userId: { value: Id }, Phone: PhoneNumber }, { language }));
}
