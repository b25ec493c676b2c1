import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useLanguageContext, useMapContext, useMapNavigation, useMapReader, useUserContext } from '@/contexts';
import { Levels } from '@/core/reference';
import { memory } from '@/platform/memory';
import { system } from '@/platform/system';
import { placeIdsOf } from '@/services/geography';
import { setVisitHistory } from '../api';

/** The number of breadcrumbs from the world down to a county. */
const CRUMBS_OF_COUNTY = 4;

const levelsWithAddress: readonly (Levels | undefined)[] = [Levels.Point, Levels.Parcel, Levels.Block];

/** What a mounted map does whenever its place changes: it names the place, reports the visit and lets old data go. */
export function usePlaceUpkeep(): void {
  const { t, language } = useLanguageContext();
  const { fingerPrint } = useUserContext();
  const { breadcrumbs, activeLevel, point, setAddress, setName, setMarkers, setPolygons } = useMapContext();
  const readMap = useMapReader();
  const { goToCrumb, goToPoint } = useMapNavigation();
  const isFocused = useIsFocused();

  useEffect(() => {
    setAddress(levelsWithAddress.includes(activeLevel) ? point?.label : t.locale.selected_location);
    setName(point?.name);
  }, [activeLevel, point, t, setAddress, setName]);

  const reportVisit = useEffectEvent(() => {
    if (activeLevel === undefined) return;
    const coordinate = readMap().activeCoordinate;
    void setVisitHistory({ fingerPrint, ids: placeIdsOf(breadcrumbs), coordinate, level: activeLevel }, language);
    if (breadcrumbs.length <= CRUMBS_OF_COUNTY) setMarkers(undefined);
  });
  // Leaves out the labels: a point's label arrives later, and must not count as another visit.
  const place = JSON.stringify(breadcrumbs.map(({ id, level, coordinate }) => [id, level, coordinate]));
  useEffect(() => reportVisit(), [place]);

  // If the map has no regions, for instance after a memory warning, it is blank. The regions are then loaded again as
  // soon as the map's screen is focused.
  const readRegionsAgain = useEffectEvent(() => {
    const { polygons, polygonsLoaded } = readMap();
    const last = breadcrumbs.at(-1);
    if (!last || !polygonsLoaded || polygons.length > 0) return;
    void (last.coordinate ? goToPoint(last.coordinate) : goToCrumb(last));
  });
  useEffect(() => {
    if (isFocused) readRegionsAgain();
  }, [isFocused]);

  const handleMemoryWarning = useEffectEvent(() => {
    setPolygons([]);
    setMarkers(undefined);
    if (isFocused) readRegionsAgain();
  });
  useEffect(() => (system.isIOS ? memory.onWarning(() => handleMemoryWarning()) : undefined), []);
}
