import { areaOf, type Bounds, boundsOf, interiorPoint, type Outline, type Point } from './shapes';

/** The service's level codes. A place is at one of World to Parcel; the last three only occur in requests. */
export const Level = {
  World: 10,
  Country: 9,
  City: 1,
  County: 2,
  District: 3,
  Block: 7,
  Parcel: 8,
  /** A district shown with its blocks. */
  BlockDistrict: 6,
  Point: 0,
  DrawnPolygon: 4,
} as const;

export const Country = { Turkey: 1, Spain: 2, Portugal: 3 } as const;

/** Places are built once for each process and shared by its sandboxes, so nothing may change one. */
export interface Place {
  readonly level: number;
  /** Unique within its level. */
  readonly id: number;
  /** For a block or a parcel, its number. */
  readonly name: string;
  readonly parent: Place | undefined;
  readonly outline: Outline;
  readonly bounds: Bounds;
  /** Always inside the outline. */
  readonly center: Point;
  /** In square metres. */
  readonly area: number;
}

export function createPlace(details: Pick<Place, 'level' | 'id' | 'name' | 'parent' | 'outline'>): Place {
  const { outline } = details;
  return { ...details, bounds: boundsOf(outline), center: interiorPoint(outline), area: areaOf(outline) };
}

/** The place itself or its ancestor at that level; `undefined` when the place lies above it. */
export function ancestorAt(place: Place | undefined, level: number): Place | undefined {
  return !place || place.level === level ? place : ancestorAt(place.parent, level);
}

export function isWithin(place: Place, ancestor: Place): boolean {
  return ancestorAt(place, ancestor.level) === ancestor;
}

/** How most records of the service name their place. Levels below the place get 0 and an empty name. */
export function placeFields(place: Place) {
  const [country, city, county, district] = [Level.Country, Level.City, Level.County, Level.District].map((level) =>
    ancestorAt(place, level),
  );
  return {
    CountryId: country?.id ?? 0,
    CountryName: country?.name ?? '',
    CityId: city?.id ?? 0,
    CityName: city?.name ?? '',
    CountyId: county?.id ?? 0,
    CountyName: county?.name ?? '',
    DistrictId: district?.id ?? 0,
    DistrictName: district?.name ?? '',
  };
}
