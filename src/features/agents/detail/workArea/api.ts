import { endpoints } from '@/core/endpoints';
import { get, withQuery } from '@/core/http';
import type { AgentRegionProperties } from '@/core/records/agent';
import type { TrendRecord } from '@/core/records/trend';
import { Levels, ValuationType } from '@/core/reference';
import { withEveryMonth } from '@/features/analysis';

/** The codes for any type and any number of rooms. They differ between the kinds of property. */
const wholeMarket = {
  [ValuationType.Housing]: { PropertyType: 4, Rooms: 5 },
  [ValuationType.Commercial]: { PropertyType: 5, Rooms: 4 },
  [ValuationType.LandPlot]: { PropertyType: 1, Rooms: 5 },
};

/** The address for the sale trend of a region's county, for any age, floor and heating. */
export function areaTrendAddress(region: AgentRegionProperties, category: ValuationType): string {
  return withQuery(endpoints.trend.dynamicTrend, {
    BuildYear: 5,
    CityId: region.CityId,
    CountryId: region.CountryId,
    CountyId: region.CountyId,
    Details: true,
    DistrictId: region.DistrictId,
    FloorNumber: 5,
    HeatType: 3,
    Level: Levels.County,
    PropertyCategory: category,
    PropertyPriceType: 1,
    ...wholeMarket[category],
    Static: false,
    Trend: true,
    Types: true,
    Wkt: '',
  });
}

export async function fetchAreaTrend(address: string, signal: AbortSignal) {
  const answer = await get<TrendRecord>(address, { signal, silent: true, useCache: true });
  return answer && withEveryMonth(answer);
}
