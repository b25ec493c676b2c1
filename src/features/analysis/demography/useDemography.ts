import { useEffect } from 'react';
import { useDataContext } from '@/contexts';
import type { DemographyColouring } from '@/core/records/demography';
import { Levels } from '@/core/reference';
import { canAskAbout, idsByLevel, type PlaceIds } from '../query/idsByLevel';
import { type MapPlace, useMapPlace } from '../query/mapPlace';
import { useAnalysisQuery } from '../query/useAnalysisQuery';
import { useQueryRadius } from '../query/useQueryRadius';
import { useTabEvent } from '../query/useTabEvent';
import { fetchDemographyRecord } from './api';

export function demographyQuery(place: MapPlace, radius: number | undefined): PlaceIds | undefined {
  if (!canAskAbout(place)) return undefined;
  const ids = idsByLevel(place, { withPolygon: true, withPoint: { radius } });
  return ids.Level === Levels.World ? {} : ids;
}

/** In metres. The trend starts with the same radius. */
const INITIAL_RADIUS = 500;

/** The demography of the map's place. The map is coloured by `type`, and changing `type` sends no request. */
export function useDemography(type: DemographyColouring) {
  const { demographyData, setDemographyData } = useDataContext();
  const [radius] = useQueryRadius(INITIAL_RADIUS);
  const reportTab = useTabEvent('demography');

  const request = useAnalysisQuery({
    query: demographyQuery(useMapPlace(), radius),
    load: fetchDemographyRecord,
    holdsLoader: true,
    onAnswer(record) {
      if (!record.Demography) return;
      setDemographyData({ ...record, Filter: type });
      reportTab();
    },
  });

  // Clears the figures as soon as the map's place changes. Otherwise the map would show the last place's figures until
  // the next answer, which never comes if the request fails.
  const hasNothing = !request.data?.Demography;
  useEffect(() => {
    if (!demographyData) return;
    const { parameter, head } = demographyData.Filter ?? {};
    if (hasNothing) setDemographyData(null);
    else if (parameter !== type.parameter || head !== type.head) setDemographyData({ ...demographyData, Filter: type });
  }, [demographyData, hasNothing, type, setDemographyData]);

  return request;
}
