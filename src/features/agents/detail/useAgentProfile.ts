import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { regionFeaturesOf } from '@/core/agents';
import { addEventTools } from '@/core/analytics';
import { getLanguageCodeString } from '@/core/links';
import { useRequest } from '@/core/requests';
import { fetchComparables, fetchProfile, reportVisit } from './api';
import { detailEvent } from './detailEvent';
import { mainOptionOf, orderedRegions, type SaleMedianOption } from './regions';

export type AgentProfileState = ReturnType<typeof useAgentProfile>;

/** What an agent's page shows. It is asked for again whenever the page returns to the front, as after a rating. */
export function useAgentProfile(agentId: string, linkLanguage: string | undefined) {
  const { t, language } = useLanguageContext();
  const { user, fingerPrint } = useUserContext();
  const viewerId = user?.information.id.value ?? '';
  const [visit, setVisit] = useState(0);
  const [saleMedian, setSaleMedian] = useState<SaleMedianOption>();

  useFocusEffect(useCallback(() => setVisit((count) => count + 1), []));

  const report = useEffectEvent(() => void reportVisit(agentId, fingerPrint, language));
  useEffect(() => report(), []);

  const query = { Id: agentId, Language: getLanguageCodeString(linkLanguage) ?? language.value, UserId: viewerId };
  const profile = useRequest((signal) => fetchProfile(query, signal), {
    key: visit,
    enabled: visit > 0,
    keepPreviousData: true,
    onSuccess({ detail }) {
      const loaded = detail?.Results?.[0];
      setSaleMedian(mainOptionOf(regionFeaturesOf(loaded)[0]?.properties));
      if (loaded) void addEventTools('agent_detail', detailEvent(t, loaded, viewerId));
    },
  });

  const comparables = useRequest((signal) => fetchComparables(agentId, signal), {
    enabled: visit > 0 && !profile.isLoading,
    keepPreviousData: true,
  });

  const detail = profile.data?.detail;
  const agent = detail?.Results?.[0];

  return {
    isLoading: !profile.data,
    /** Counts the times that the page came to the front. */
    visit,
    detail,
    agent,
    isOwn: agent?.Id === viewerId,
    regions: orderedRegions(agent),
    certificates: profile.data?.certificates ?? [],
    comparables: comparables.data,
    comparableLoading: comparables.isLoading,
    saleMedian,
    setSaleMedian,
  };
}
