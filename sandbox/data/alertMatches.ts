import { Level, placeByIds } from '../geography';
import type { StoredAlert } from './alerts';
import { convert } from './currencyRates';
import { flagCodes } from './listing/types';
import { type Listing, listingsAround, listingsIn, listingsInPolygon } from './listings';
import { DAY } from './time';

const LIRA = 1;
const ANY_CLASS = 5;
/** The `PropertyType` that stands for every type, by category. Land has none. */
const anyType: Record<number, number> = { 1: 4, 2: 5 };

function listingsOfRegion(alert: StoredAlert): Listing[] {
  if (alert.Wkt) return listingsInPolygon(alert.Wkt);
  if (alert.Level === Level.Point) {
    return listingsAround({ latitude: Number(alert.Lat), longitude: Number(alert.Lon) }, (alert.Distance ?? 0) * 1000);
  }
  const { CountryId: countryId, CityId: cityId, CountyId: countyId, DistrictId: districtId } = alert;
  const district = placeByIds({ countryId, cityId, countyId, districtId });
  return district ? listingsIn(district) : [];
}

/** Classes count from 1. Each bound is the highest value of its class, and the last class has none. */
const classOf = (value: number, bounds: number[]) => 1 + bounds.filter((bound) => value > bound).length;

function fitsBuilding({ PropertyCategory, Rooms = ANY_CLASS, BuildYear = ANY_CLASS }: StoredAlert, listing: Listing) {
  if (!listing.building) return true;
  const { rooms, age } = listing.building;
  const roomClass = classOf(rooms, PropertyCategory === 1 ? [1, 2, 3] : [1, 5]);
  return [ANY_CLASS, roomClass].includes(Rooms) && [ANY_CLASS, classOf(age, [4, 10, 15])].includes(BuildYear);
}

function hasFlagged(alert: StoredAlert, codeOfFlag: Record<string, number>, codes: number[]): boolean {
  return Object.entries(codeOfFlag).every(([flag, code]) => !Reflect.get(alert, flag) || codes.includes(code));
}

function fits(alert: StoredAlert, listing: Listing): boolean {
  const { category, filterCode } = listing.type;
  const price = convert(listing.price, listing.currency, LIRA);
  return (
    alert.PropertyCategory === category &&
    [undefined, anyType[category], filterCode].includes(alert.PropertyType) &&
    alert.PropertyPriceType === (listing.isForRent ? 2 : 1) &&
    (!alert.ListingType || alert.ListingType === listing.lister.source) &&
    (!alert.ListingActive || alert.ListingActive === (listing.isActive ? 1 : 2)) &&
    listing.area >= alert.AreaMin &&
    listing.area <= alert.AreaMax &&
    price >= alert.PriceMin &&
    price <= alert.PriceMax &&
    Date.now() - Date.parse(`${listing.createdAt}Z`) >= alert.MinDuration * DAY &&
    fitsBuilding(alert, listing) &&
    hasFlagged(alert, flagCodes.attributes, listing.attributes) &&
    hasFlagged(alert, flagCodes.views, listing.views)
  );
}

/** The ids of the listings in an alert's region that meet its criteria, the latest updated first. */
export function findMatches(alert: StoredAlert): number[] {
  return listingsOfRegion(alert)
    .filter((listing) => fits(alert, listing))
    .sort((a, b) => b.updatedAt.localeCompare(a.updatedAt))
    .map(({ id }) => id);
}
