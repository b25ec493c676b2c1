import { useEffect, useEffectEvent } from 'react';
import { useLanguageContext, useMapContext, useMapReader, useUserContext } from '@/contexts';
import { Levels } from '@/core/reference';
import { memory } from '@/platform/memory';
import { system } from '@/platform/system';
import { placeIdsOf } from '@/services/geography';
import { setVisitHistory } from '../api';

/** The trail from the world down to a county. */
const CRUMBS_OF_COUNTY = 4;

const levelsWithAddress: readonly (Levels | undefined)[] = [Levels.Point, Levels.Parcel, Levels.Block];

/** What a mounted map does whenever its place changes: it names the place, reports the visit and lets old data go. */
export function usePlaceUpkeep(): void {
  const { t, language } = useLanguageContext();
  const { fingerPrint } = useUserContext();
  const { breadcrumbs, activeLevel, point, setAddress, setName, setMarkers, setPolygons } = useMapContext();
  const readMap = useMapReader();

  useEffect(() => {
    setAddress(levelsWithAddress.includes(activeLevel) ? point?.label : t.locale.selected_location);
    setName(point?.name);
  }, [activeLevel, point, t, setAddress, setName]);

  const reportVisit = useEffectEvent(() => {
    if (activeLevel === undefined) return;
    const coordinate = readMap().activeCoordinate;
    void setVisitHistory({ fingerPrint, ids: placeIdsOf(breadcrumbs), coordinate, level: activeLevel }, language);
  });
  useEffect(() => {
    reportVisit();
    if (breadcrumbs.length <= CRUMBS_OF_COUNTY) setMarkers(undefined);
  }, [breadcrumbs, setMarkers]);

  useEffect(() => {
    if (!system.isIOS) return;
    return memory.onWarning(function handleMemoryWarning() {
      setPolygons([]);
      setMarkers(undefined);
    });
  }, [setPolygons, setMarkers]);
}
