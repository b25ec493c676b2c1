import { useEffect, useEffectEvent, useState } from 'react';
import { useLanguageContext, useMapNavigation, useMapReader, useThemeContext } from '@/contexts';
import type { ParcelInfoRecord } from '@/core/geometry';
import { dialogs } from '@/platform/dialogs';
import { haptics } from '@/platform/haptics';
import { toRegionPath } from '../cascade/region';
import { useCascade } from '../cascade/useCascade';
import { useSearchHistory } from '../history/useSearchHistory';
import { useArrival } from '../useArrival';
import { useLookUp } from '../useLookUp';
import { cadastreLists, findParcel } from './api';
import { parcelCityList } from './parcelCityList';
import { hasMoved, pointInParcel, successorOf } from './parcelPosition';
import {
  getLastParcel,
  type ParcelItem,
  type ParcelQuery,
  parcelHistory,
  parcelItemOf,
  storeLastParcel,
} from './parcelQuery';

const FAILURE_LINE = 'Error during parcel search:';

export function useParcelSearch() {
  const { t } = useLanguageContext();
  const { theme } = useThemeContext();
  const readMap = useMapReader();
  const { goToPoint } = useMapNavigation();
  const { arriveAt, closeAndMove } = useArrival();
  const { lookUp, isSearching } = useLookUp({ failureLine: FAILURE_LINE, missType: 'warning' });
  const cascade = useCascade(parcelCityList, cadastreLists);
  const history = useSearchHistory(parcelHistory);
  const [block, setBlock] = useState('');
  const [parcel, setParcel] = useState('');
  const [City, County, District] = cascade.chosen;

  /** Fills in the last search. A region that the cadastre no longer lists stays empty, as do the regions below it. */
  const restore = useEffectEvent((last: Partial<ParcelQuery>) => {
    const stored = [last.City, last.County, last.District];
    cascade.fill((depth, options) => options?.find(({ value }) => value === stored[depth]?.value));
    setBlock(last.Block ?? '');
    setParcel(last.Parcel ?? '');
  });
  useEffect(() => {
    void getLastParcel().then((last) => last && restore(last));
  }, []);

  function handleHistorySelect(item: ParcelItem) {
    const path = toRegionPath([item.city, item.county, item.district]);
    cascade.fill((depth) => path[depth]);
    setBlock(item.block);
    setParcel(item.parcel);
  }

  async function remember() {
    if (!City || !County || !District || !block || !parcel) return;
    const query = { City, County, District, Block: block, Parcel: parcel };
    await storeLastParcel(query);
    await history.logSearch(parcelItemOf(query));
  }

  function announceMove(moved: ParcelInfoRecord) {
    // Unlike `showParcel`, this does not pass the found parcel to the map. The map is still at another point, and would
    // show the old parcel's details there. Once it has moved, the map looks up the new parcel itself.
    const follow = () => closeAndMove(() => goToPoint(pointInParcel(successorOf(moved))));

    dialogs.alert(
      t.locale.p_contiuneDelete_1,
      `${moved.properties?.gittigiParselSebep} ${t.locale.redirecting_to_new_parcel}`,
      [{ text: t.locale.ok, onPress: follow }],
      { userInterfaceStyle: theme },
    );
  }

  async function showParcel(found: ParcelInfoRecord) {
    if (hasMoved(found)) return announceMove(found);
    const position = pointInParcel(found);
    const outcome = await arriveAt(position);
    // If the service has no data for the exact position, the map shows the district and has no point. The parcel's
    // details are then not passed to the map, because they belong to a point.
    if (outcome === 'arrived' && readMap().point) readMap().setParcelInfo(found);
    await remember();
  }

  function onSearch() {
    haptics.trigger('impactLight');
    return lookUp(
      async (signal) => District && findParcel({ districtId: District.value, block, parcel }, signal),
      showParcel,
    );
  }

  return { cascade, block, setBlock, parcel, setParcel, isSearching, onSearch, history, handleHistorySelect };
}
