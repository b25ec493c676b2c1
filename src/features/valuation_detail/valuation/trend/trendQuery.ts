import { PriceType } from '@/core/domain/listings';
import { HousingType } from '@/core/options';
import type { PropertyRecord } from '@/core/records/property';
import { Levels, ValuationType } from '@/core/reference';
import { categoryOf, isFarmland } from '../storedProperty';

/** In the trend query, this code stands for any age, any floor, any type or any number of rooms. */
const ANY = 5;

function ageGroupOf(age: number): number {
  if (age > 0 && age <= 4) return 1;
  if (age >= 5 && age < 11) return 2;
  return age >= 11 && age <= 15 ? 3 : ANY;
}

function trendTypeOf(property: PropertyRecord): number {
  if (categoryOf(property) === ValuationType.Housing) return Number(property.Type) === HousingType.Flat ? 1 : 3;
  return isFarmland(property) ? 2 : ANY;
}

/** Asks for the monthly prices of similar properties within a kilometre. */
export function trendQueryOf(property: PropertyRecord, isRent: boolean) {
  const category = categoryOf(property);
  const isCommercial = category === ValuationType.Commercial;
  const rooms = Number(property.Room) === 1 ? 1 : ANY;

  return {
    BuildYear: isCommercial ? ANY : ageGroupOf(Number(property.Age)),
    Details: true,
    FloorNumber: ANY,
    HeatType: 3,
    Lat: property.Latitude,
    Level: Levels.Point,
    Long: property.Longitude,
    PropertyCategory: isCommercial || category === ValuationType.LandPlot ? category : ValuationType.Housing,
    PropertyPriceType: isRent ? PriceType.Rent : PriceType.Sale,
    PropertyType: trendTypeOf(property),
    Radius: 1000,
    Rooms: isCommercial ? 4 : rooms,
    Static: false,
    Trend: true,
    Types: false,
  };
}
