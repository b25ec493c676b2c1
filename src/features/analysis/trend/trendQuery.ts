import type { TrendRecord } from '@/core/records/trend';
import { Countries, Levels, ValuationType } from '@/core/reference';
import { idsByLevel } from '../query/idsByLevel';
import type { MapPlace } from '../query/mapPlace';
import type { TrendSelection } from './trendFilter';
import { isLand, type RealEstate } from './trendOptions';

const ALL_FLOORS = 5;
const ALL_HEATING = 3;

export const categoryOf = (kind: RealEstate) => (isLand(kind) ? ValuationType.LandPlot : kind);

export type TrendQuery = ReturnType<typeof trendQuery>;

/** The query names neither sale nor rent: the answer holds both. */
export function trendQuery(place: MapPlace, selection: TrendSelection, radius: number) {
  const isTurkey = place.country?.id === Countries.Turkey;

  return {
    BuildYear: selection.buildYear,
    Details: true,
    FloorNumber: ALL_FLOORS,
    HeatType: ALL_HEATING,
    PropertyCategory: isTurkey ? categoryOf(selection.realEstate.value) : ValuationType.Housing,
    PropertyType: selection.category.value,
    Rooms: selection.rooms,
    Static: true,
    Trend: true,
    Types: true,
    Wkt: '',
    ...idsByLevel(place, { withFirstChild: true, withBlocks: true, withPoint: { radius }, withPolygon: true }),
  };
}

/** Whether an answer holds enough for the sub-tabs. For the whole world there are only the tables of countries. */
export function hasTrendData(trend: TrendRecord, level: Levels | undefined, { status }: TrendSelection): boolean {
  if (level === Levels.World) return !!trend.Static?.length;
  const unitPrice = status.value === 'sale' ? 'UnitPriceForSale' : 'UnitPriceForRent';
  return !!trend.General?.[0] && !!trend.Trend?.some((row) => Number(row[unitPrice]));
}
