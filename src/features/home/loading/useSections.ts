import { useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { useLingering, useRequest } from '@/core/requests';
import { useUserRevision } from '../useUserRevision';
import {
  getAgents,
  getAlarms,
  getComparable,
  getLocationAllPropertyType,
  getValuations,
  type HomeCountyDistrict,
} from './api';
import { type Round, useInvestments } from './useInvestments';

/** A section loads in each round, if there is a `subject` to ask about. Without one it holds nothing. */
function useSection<Subject, Data>(
  { isReady, key }: Round,
  subject: Subject | undefined | false,
  load: (subject: Subject, signal: AbortSignal) => Promise<Data>,
  onSuccess?: (data: Data) => void,
) {
  const applies = Boolean(subject);
  const { data, isLoading, isRefreshing, reload } = useRequest(
    async (signal) => (subject ? load(subject, signal) : null),
    {
      key,
      enabled: isReady && applies,
      keepPreviousData: applies,
      onSuccess,
    },
  );

  return { data: applies ? data : undefined, isLoading: applies && (!isReady || isLoading || isRefreshing), reload };
}

/**
 * The data of the home screen's sections. They load side by side, and again whenever the device's geography has
 * settled, the currency or the user changes, or `isPaused` ends.
 */
export function useSections(isPaused: boolean) {
  const { user, currency, location, geoMap, geoMapDecided } = useUserContext();
  const { language } = useLanguageContext();
  const [currentCountyDistrict, setCurrentCountyDistrict] = useState<HomeCountyDistrict>();
  const userId = user?.information.id.value;
  const place = geoMap?.features?.[0]?.properties ?? undefined;
  const round = { isReady: geoMapDecided && !isPaused, key: `${userId} ${currency?.value}` };

  const agents = useSection(round, !userId, (_, signal) => getAgents(place, language.value, signal));
  const alerts = useSection(round, userId, getAlarms);
  const investments = useInvestments(round, place);
  const ownerListings = useSection(round, userId !== undefined && place, (around, signal) =>
    getComparable({ place: around, position: location, currency: currency?.value }, signal),
  );
  const userRevision = useUserRevision();
  const valuations = useSection({ ...round, key: `${round.key} ${userRevision}` }, userId, getValuations);
  const trends = useSection(
    round,
    place,
    getLocationAllPropertyType,
    ([first]) => first && setCurrentCountyDistrict(first),
  );

  const isLoadingAgents = useLingering(agents.isLoading);
  const isLoadingInvestments = useLingering(investments.isLoading);
  const isLoadingValuations = useLingering(valuations.isLoading);

  return {
    place,
    agents: { found: agents.data, isLoading: isLoadingAgents },
    alerts: { alerts: alerts.data ?? [], isLoading: alerts.isLoading },
    investments: { found: investments.found, isLoading: isLoadingInvestments },
    ownerListings: { comparables: ownerListings.data ?? [], isLoading: ownerListings.isLoading },
    valuations: { myValuations: valuations.data, isLoading: isLoadingValuations, onRefresh: valuations.reload },
    trends: { averages: trends.data ?? [], currentCountyDistrict, isLoading: trends.isLoading },
    /** The investments are left out: their widening can take long. */
    isLoading:
      isLoadingAgents || isLoadingValuations || alerts.isLoading || ownerListings.isLoading || trends.isLoading,
  };
}
