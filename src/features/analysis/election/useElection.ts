import { useEffect, useEffectEvent } from 'react';
import { useDataContext, useLanguageContext } from '@/contexts';
import type { ElectionRecord } from '@/core/records/election';
import { useMapPlace } from '../query/mapPlace';
import { useAnalysisQuery } from '../query/useAnalysisQuery';
import { useTabEvent } from '../query/useTabEvent';
import { fetchElections } from './api';
import { electionOption, electionQuery, newestFirst } from './elections';
import type { ElectionChoice } from './useElectionChoice';

/** The chosen election at the map's place, or the newest one if none is chosen. The map is coloured by its winners. */
export function useElection({ scope, options, selected, setOptions }: ElectionChoice) {
  const { t } = useLanguageContext();
  const { setElectionData } = useDataContext();
  const reportTab = useTabEvent('elections');

  const { data: elections, ...progress } = useAnalysisQuery({
    query: electionQuery(useMapPlace()),
    revision: scope,
    ignoresPolygon: true,
    holdsLoader: true,
    async load(ids, signal) {
      const answer = await fetchElections(ids, signal);
      return answer && newestFirst(answer.filter(({ Code }) => Code));
    },
    onAnswer: (answer) => setOptions(answer.map((election) => electionOption(election, t))),
  });
  const election = elections?.find(({ Code }) => Code === selected?.value) ?? elections?.[0];

  const hasNothingToOffer = !progress.isLoading && !elections;
  useEffect(() => {
    if (hasNothingToOffer && !options) setOptions([]);
  }, [hasNothingToOffer, options, setOptions]);

  const publish = useEffectEvent((shown: ElectionRecord | undefined) => {
    setElectionData(shown ? { Filter: electionOption(shown, t) } : null);
    if (shown) reportTab({ sub_tab: shown.Title ?? '' });
  });
  useEffect(() => publish(election), [election]);

  return { election, progress };
}
