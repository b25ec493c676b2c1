import { HousingType, LandType } from '@/core/options';
import type { PropertyRecord } from '@/core/records/property';
import { Levels, ValuationType } from '@/core/reference';
import { categoryOf } from '../storedProperty';

/** The trend's code for "no constraint" on the age, the floor, the type and the rooms of a home. */
const ANY = 5;

function ageGroupOf(age: number): number {
  if (age > 0 && age <= 4) return 1;
  if (age >= 5 && age < 11) return 2;
  return age >= 11 && age <= 15 ? 3 : ANY;
}

function trendTypeOf(category: number, type: number): number {
  if (category === ValuationType.Housing) return type === HousingType.Flat ? 1 : 3;
  return category === ValuationType.LandPlot && (type === LandType.Field || type === LandType.Vineyard) ? 2 : ANY;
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
    PropertyPriceType: isRent ? 2 : 1,
    PropertyType: trendTypeOf(category, Number(property.Type)),
    Radius: 1000,
    Rooms: isCommercial ? 4 : rooms,
    Static: false,
    Trend: true,
    Types: false,
  };
}
