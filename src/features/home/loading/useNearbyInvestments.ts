import { useEffect, useEffectEvent } from 'react';
import { useDataContext, useMapContext, useMapReader, useUserContext } from '@/contexts';
import { listingMarkers } from '@/core/domain/listings';
import type { GeoProperties } from '@/core/geometry';
import { Levels } from '@/core/reference';
import { useStateAbout } from '@/core/useStateAbout';
import { searchInvestments } from '../investment/api';
import { investmentQuery } from './api';
import { placeOnMap } from './useMapPlace';
import { type Reading, type Round, useSection } from './useSection';
import { type Area, widen } from './widening';

/**
 * The district that the map shows, or the last one that it has shown since the sections became ready. The map's guided
 * tour doesn't count.
 */
function useDistrictOnMap({ isReady }: Round): GeoProperties | undefined {
  const map = useMapContext();
  const [place, setPlace] = useStateAbout<GeoProperties | undefined>(isReady, () => undefined);
  const shown = placeOnMap(map);
  const isNew = shown?.DistrictId !== undefined && shown.DistrictId !== place?.DistrictId;
  if (isNew && isReady && !map.isMapTourOn) setPlace(shown);
  return place;
}

/**
 * The investments around the device, or in the last district that the map has shown. If the device's place isn't
 * known, they are those of the place on the map. The map is coloured by the same search, and shows their pins.
 */
export function useNearbyInvestments(
  round: Round,
  devicePlace: GeoProperties | undefined,
  mapPlace: GeoProperties | undefined,
) {
  const { user, isAdmin } = useUserContext();
  const { setInvestmentData } = useDataContext();
  const { activeTab, district, updateMarkers } = useMapContext();
  const readMap = useMapReader();
  const districtOnMap = useDistrictOnMap(round);
  const place = devicePlace ? (districtOnMap ?? devicePlace) : mapPlace;

  function queryFor(area: Area, isSilent = false) {
    const query = investmentQuery(area, isAdmin ? user?.information.id.value : undefined);
    // `investmentData` may hold the investment tab's own search, by which the map is coloured on that tab. So this
    // query doesn't replace that search while the tab is selected. A silent reload never replaces it, so that the map
    // is still coloured by the tab's search when the user returns there.
    if (!isSilent && readMap().activeTab.value !== 'investment') setInvestmentData(query);
    return query;
  }

  // Colours the map by the same filter from the start, without waiting for the device's position.
  const colourMap = useEffectEvent(() => void queryFor({ Level: Levels.World }));
  useEffect(() => colourMap(), []);

  async function ask(area: Area, reading: Reading) {
    const answer = await searchInvestments(queryFor(area, reading.silent), { ...reading, clearCache: reading.silent });
    return answer?.rows ?? null;
  }

  const section = useSection(round, { place }, (_, reading) =>
    widen(place, (area) => ask(area, reading), { enough: 1, signal: reading.signal }),
  );

  // The map gets the pins only while it shows the investments' district. Elsewhere they would lie outside of it.
  const found = section.data;
  const isOnMap = district && found?.queryLevel === Levels.District && found.place?.DistrictId === district.id;
  const pinned = isOnMap ? found.rows : undefined;
  const isInFront = activeTab.value === 'home';
  useEffect(() => {
    if (isInFront) updateMarkers({ group: 'investment', markers: listingMarkers(pinned ?? []) }, { replace: true });
  }, [isInFront, pinned, updateMarkers]);

  return section;
}
