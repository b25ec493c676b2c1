import type { LanguageFile } from '@/locales';
import { endpoints } from '../endpoints';
import { get, sortByKeys, withQuery } from '../http';
import type { OptionValue, SelectOption } from '../options';

/** The place and kind of property whose room types are asked for. For a city, `CountyId` and `DistrictId` are empty. */
export interface RoomTypeQuery {
  Level: number | undefined;
  PropertyCategory: OptionValue | undefined;
  PropertyType: OptionValue | undefined;
  CountryId: number | '';
  CityId: number | '';
  CountyId: number | '';
  DistrictId: number | '';
  /** 1 when the filter for comparables asks, 2 when any other filter does. */
  Source: 1 | 2;
}

/** The values are the service's texts: "3v1" is three rooms and a living room, "6v" is six and more. */
export interface RoomTypeOptions {
  Rooms: SelectOption<string>[];
  BathRooms: SelectOption<string>[];
}

function toOptions(types: unknown, labelOf: (type: string) => string): SelectOption<string>[] {
  if (!Array.isArray(types)) return [];
  return types.filter((type) => typeof type === 'string').map((value) => ({ label: labelOf(value), value }));
}

/** The room and bathroom types that the service knows for an area. Both lists are empty when it cannot say. */
export async function generatedRoomList(query: RoomTypeQuery, t: LanguageFile): Promise<RoomTypeOptions> {
  const andMore = (type: string) => `${type.split('v')[0]} ${t.locale.and_more}`;
  try {
    const url = withQuery(endpoints.comparable.getRoomTypes, sortByKeys(query));
    const answer = await get<{ Rooms?: unknown; BathRooms?: unknown }>(url, { useCache: true });
    return {
      Rooms: toOptions(answer?.Rooms, (type) => (type.split('v')[1] ? type.replace('v', '+') : andMore(type))),
      BathRooms: toOptions(answer?.BathRooms, (type) => (type.includes('v') ? andMore(type) : type)),
    };
  } catch (error) {
    console.error('Failed to generate room list:', error);
    return { Rooms: [], BathRooms: [] };
  }
}
