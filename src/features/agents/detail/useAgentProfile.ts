import { useEffect, useEffectEvent, useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { addEventTools } from '@/core/analytics';
import { getLanguageCodeString } from '@/core/links';
import { useRequest } from '@/core/requests';
import { fetchAgent, fetchCertificates, fetchComparables, reportVisit } from './api';
import { detailEvent } from './detailEvent';
import { mainOptionOf, orderedRegions, type SaleMedianOption } from './regions';
import { useOnReturn } from './useOnReturn';

const logFailure = (error: unknown) => console.error('Error fetching agent details:', error);

export type AgentProfileState = ReturnType<typeof useAgentProfile>;

/** What an agent's page shows. Loaded again whenever the page returns to the front, such as after a rating. */
export function useAgentProfile(agentId: string, linkLanguage: string | undefined) {
  const { t, language } = useLanguageContext();
  const { user, fingerPrint } = useUserContext();
  const viewerId = user?.information.id.value ?? '';
  const [saleMedian, setSaleMedian] = useState<SaleMedianOption>();

  const report = useEffectEvent(() => void reportVisit(agentId, fingerPrint, language));
  useEffect(() => report(), []);

  const query = { Id: agentId, Language: getLanguageCodeString(linkLanguage) ?? language.value, UserId: viewerId };
  const read = useRequest((signal) => fetchAgent(query, signal), {
    onSuccess({ Results }) {
      const loaded = Results?.[0];
      setSaleMedian(mainOptionOf(orderedRegions(loaded)[0]?.properties));
      if (loaded) void addEventTools('agent_detail', detailEvent(t, loaded, viewerId));
      else console.warn('Failed to fetch agent details or no results found.');
    },
    onError: logFailure,
  });
  const agent = read.data?.Results?.[0];

  const enabled = agent !== undefined;
  const certificates = useRequest((signal) => fetchCertificates(agentId, signal), { enabled, onError: logFailure });
  const comparables = useRequest((signal) => fetchComparables(agentId, signal), { enabled });

  const reload = () => Promise.all([read, certificates, comparables].map((request) => request.reload()));
  useOnReturn(reload);

  return {
    isLoading: read.isLoading,
    hasFailed: read.hasFailed,
    reload,
    detail: read.data,
    agent,
    isOwn: agent?.Id === viewerId,
    regions: orderedRegions(agent),
    certificates,
    comparables: comparables.data,
    comparableLoading: comparables.isLoading,
    saleMedian,
    setSaleMedian,
  };
}
