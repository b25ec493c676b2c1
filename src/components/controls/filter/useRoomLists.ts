import { useState } from 'react';
import { useLanguageContext, useMapContext } from '@/contexts';
import { generatedRoomList, type RoomTypeQuery } from '@/core/filters';
import { Levels } from '@/core/reference';
import { useRequest } from '@/core/requests';

export type RoomKind = Pick<RoomTypeQuery, 'PropertyCategory' | 'PropertyType' | 'Source'>;

const DEBOUNCE_MS = 300;

/** The levels below a district. The service knows room types only down to a district. */
const BELOW_DISTRICT: readonly Levels[] = [Levels.Point, Levels.Parcel, Levels.Block, Levels.BlockDistrict];

/** Returns the room and bathroom options for a kind of property at the place on the map. */
export function useRoomLists(kind: RoomKind | undefined) {
  const { t } = useLanguageContext();
  const { activeLevel = Levels.Country, country, city, county, district, districtBlock } = useMapContext();
  const [hasAnswered, setHasAnswered] = useState(false);

  const query: RoomTypeQuery | undefined = kind && {
    ...kind,
    Level: BELOW_DISTRICT.includes(activeLevel) ? Levels.District : activeLevel,
    CountryId: country?.id ?? '',
    CityId: city?.id ?? '',
    CountyId: county?.id ?? '',
    DistrictId: districtBlock?.id ?? district?.id ?? '',
  };

  const { data, isLoading } = useRequest(async () => (query ? generatedRoomList(query, t) : null), {
    key: query,
    enabled: !!query,
    debounce: hasAnswered ? DEBOUNCE_MS : 0,
    keepPreviousData: true,
    onSuccess: () => setHasAnswered(true),
  });
  return { lists: data, isLoading };
}
