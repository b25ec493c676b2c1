import { endpoints } from '@/core/endpoints';
import { get, post, withQuery } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import type { AgentComparablesAnswer, AgentDetailAnswer, AgentRecord } from '@/core/records/agent';
import type { CertificateRecord, UserCertificates } from '@/core/records/certificate';
import { confirmWrite } from '@/core/requests';

interface DetailQuery {
  Id: string;
  Language: number;
  /** The viewer's; empty while signed out. */
  UserId: string;
}

export interface AgentProfile {
  /** None when the agent could not be had. */
  detail?: AgentDetailAnswer;
  certificates: CertificateRecord[];
}

const logFailure = (error: unknown) => console.error('Error fetching agent details:', error);

/** Never fails. An agent is worth showing without their certificates. */
export async function fetchProfile(query: DetailQuery, signal?: AbortSignal): Promise<AgentProfile> {
  try {
    const detail = await get<AgentDetailAnswer>(withQuery(endpoints.agents.detail, query), { signal });
    if (detail?.Results?.[0]) {
      const address = withQuery(endpoints.getCert, { userId: query.Id });
      const held = await get<UserCertificates>(address, { signal }).catch(logFailure);
      return { detail, certificates: held?.certificates ?? [] };
    }
    if (!signal?.aborted) console.warn('Failed to fetch agent details or no results found.');
  } catch (error) {
    logFailure(error);
  }
  return { certificates: [] };
}

export async function fetchComparables(userId: string, signal?: AbortSignal): Promise<AgentComparablesAnswer | null> {
  const text = await get<string>(withQuery(endpoints.agents.comparables, { userId }), { signal, silent: true });
  try {
    return text ? JSON.parse(text) : null;
  } catch {
    return null;
  }
}

/** Never fails. */
export async function reportVisit(agentId: string, fingerPrint: string | null, language: LanguageOption) {
  const visit = { fingerPrint, url: 'mobile', screenName: 'agent', agentId };
  await post(endpoints.users.histories, visit, { language }).catch((error: unknown) =>
    console.error('Failed to set history:', error),
  );
}

export function reportPhoneViewing({ Id, PhoneNumber }: AgentRecord, language: LanguageOption) {
  return confirmWrite(post(endpoints.agents.phoneViewing, { userId: { value: Id }, Phone: PhoneNumber }, { language }));
}
