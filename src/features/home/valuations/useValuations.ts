import { useEffect } from 'react';
import { type PlacePageRequest, usePlaceList } from '@/components';
import { useDataContext, useMapContext, useUserContext, useValuationsRevision } from '@/contexts';
import { addEventTools, placeParameters } from '@/core/analytics';
import { listingMarkers } from '@/core/domain/listings';
import { ALL_ROOMS } from '@/core/options';
import type { ValuationListFilter } from '@/core/records/valuationListFilter';
import { fetchValuationList, onValuationsChanged } from '@/services/valuationList';

export function useValuations(filter: ValuationListFilter) {
  const { user, isLogin, retryUser } = useUserContext();
  const { setValuationData } = useDataContext();
  const { country, city, county, district, point } = useMapContext();
  const revision = useValuationsRevision();
  const userId = user?.information.id.value ?? '';

  async function getValuations({ place, page, pageSize, ...options }: PlacePageRequest) {
    setValuationData({ ...filter, Rooms: filter.Rooms ?? ALL_ROOMS });
    const answer = await fetchValuationList(
      {
        ActivePageNumber: page,
        DataLevel: place.level,
        UserId: userId,
        ItemSize: pageSize,
        ...filter,
        CountryId: place.countryId,
        CityId: place.cityId,
        CountyId: place.countyId,
        DistrictId: place.districtId,
      },
      options,
    );
    return answer && { rows: answer.Properties, total: answer.TotalCount };
  }

  const list = usePlaceList({
    tab: 'valuations',
    key: [filter, userId],
    revision,
    enabled: isLogin,
    loadPage: getValuations,
    idOf: ({ Id }) => Id,
    markersOf: (rows) => ({ group: 'valuation', markers: listingMarkers(rows) }),
    onLoaded: (_page, rowCount) =>
      addEventTools('valuation_tab', {
        ...placeParameters({ country, city, county, district, point }),
        item_count: rowCount,
        user_id: userId,
      }),
  });

  const { setRows } = list;
  useEffect(
    () =>
      onValuationsChanged(({ deletedId }) => deletedId && setRows((rows) => rows.filter(({ Id }) => Id !== deletedId))),
    [setRows],
  );

  // A user whose own record could not be read may have valuations all the same. So the list shows a failure, and its
  // retry reads the record.
  return retryUser ? { ...list, hasFailed: true, reload: () => void retryUser() } : list;
}
