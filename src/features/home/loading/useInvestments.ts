import { useEffect, useEffectEvent, useState } from 'react';
import { useDataContext, useMapContext, useMapReader, useUserContext } from '@/contexts';
import type { MapPosition } from '@/contexts/map/mapPosition';
import type { GeoProperties } from '@/core/geometry';
import { listingMarkers } from '@/core/listings';
import type { ComparableRecord } from '@/core/records/listing';
import { Levels } from '@/core/reference';
import { useLatestRequest } from '@/core/requests';
import { searchInvestments } from '../investment/api';
import { investmentQuery } from './api';
import { type Area, type Found, widen } from './widening';

/** The sections load whenever `isReady` turns true, and whenever `key` changes while it is. */
export interface Round {
  isReady: boolean;
  key: string;
}

const DISTRICT_DEPTH: readonly (Levels | undefined)[] = [
  Levels.District,
  Levels.BlockDistrict,
  Levels.Block,
  Levels.Parcel,
  Levels.Point,
];

function placeOnMap({ country, city, county, district }: MapPosition): GeoProperties {
  return {
    CountryId: country?.id,
    CityId: city?.id,
    CountyId: county?.id,
    DistrictId: district?.id,
    Country: country?.label,
    City: city?.label,
    County: county?.label,
    District: district?.label,
  };
}

/** Opportunities around the device, or in the district that the map has gone down to. It tells the map of them too. */
export function useInvestments({ isReady, key }: Round, devicePlace: GeoProperties | undefined) {
  const { user, isAdmin } = useUserContext();
  const { setInvestmentData } = useDataContext();
  const { activeLevel, updateMarkers, setIsThematicLoading } = useMapContext();
  const readMap = useMapReader();
  const latest = useLatestRequest();
  const [{ found, isLoading }, setState] = useState<{ found?: Found<ComparableRecord>; isLoading: boolean }>({
    isLoading: true,
  });
  const isMapAtDistrict = DISTRICT_DEPTH.includes(activeLevel);

  // While the investment tab is in front, the map shows its query and its rows.
  const hasMap = () => readMap().activeTab.value !== 'investment';

  async function ask(area: Area, signal: AbortSignal) {
    const query = investmentQuery(area, isAdmin ? user?.information.id.value : undefined);
    if (hasMap()) setInvestmentData(query);
    return (await searchInvestments(query, { signal }))?.Data ?? [];
  }

  function show(answer: Found<ComparableRecord>) {
    setState({ found: answer, isLoading: false });
    if (answer.queryLevel !== Levels.District || !hasMap()) return;
    setIsThematicLoading(false);
    updateMarkers({ group: 'investment', markers: listingMarkers(answer.rows) }, { replace: true });
  }

  const getInvestments = useEffectEvent((source: 'device' | 'map') => {
    const place = source === 'map' ? placeOnMap(readMap()) : devicePlace;
    setState({ isLoading: true });
    void latest.run((signal) => widen(place, (area) => ask(area, signal), { enough: 1, signal }), { onAnswer: show });
  });

  useEffect(() => {
    if (isReady) getInvestments('device');
  }, [isReady, key]);

  // When both start at once, this load supersedes the one above.
  useEffect(() => {
    if (isReady && isMapAtDistrict) getInvestments('map');
  }, [isReady, isMapAtDistrict]);

  return { found, isLoading: isLoading || !isReady };
}
