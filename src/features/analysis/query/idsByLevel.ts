import { DRAWN_POLYGON_LEVEL, type GeographyIdKey, Levels, levelToHeatMapKey } from '@/core/reference';
import type { MapPlace } from './mapPlace';

/**
 * How an endpoint wants a place to be named. By default the place's own ids are sent, and anything below a district is
 * sent as that district.
 */
export interface PlaceNaming {
  /** Adds the first child region, which makes the service answer for all the child regions. */
  withFirstChild?: boolean;
  /** Sends blocks and parcels as themselves, instead of as their district. */
  withBlocks?: boolean;
  /** A point is sent as itself, with this radius in metres. */
  withPoint?: { radius: number | undefined };
  /** If the user has drawn a polygon, it is sent, with `DRAWN_POLYGON_LEVEL` as the level. */
  withPolygon?: boolean;
}

export interface PlaceIds extends Partial<Record<GeographyIdKey, number | string>> {
  Lat?: number;
  Long?: number;
  Radius?: number;
  Level?: number;
  Wkt?: string;
}

const BLOCK_LEVELS: readonly Levels[] = [Levels.BlockDistrict, Levels.Block, Levels.Parcel];
const LEVELS_WITH_CHILDREN: readonly Levels[] = [Levels.Country, Levels.City, Levels.County];
const LEVELS_WITH_BLOCK_CHILDREN: readonly Levels[] = [Levels.District, Levels.BlockDistrict, Levels.Block];

/** Whether the map knows enough about its place to send a request for it. */
export function canAskAbout({ activeLevel, country, city, point, polygonWKT }: MapPlace): boolean {
  if (polygonWKT || activeLevel === Levels.Country) return !!country?.id;
  if (activeLevel === undefined) return false;
  if (activeLevel === Levels.World) return true;
  if (!country?.id || !city?.id) return false;
  return activeLevel !== Levels.Point || !!(point?.coordinate?.latitude && point.coordinate.longitude);
}

/** The part of a query that names the place. Its keys are in the order of the demography endpoint's parameters. */
export function idsByLevel(place: MapPlace, naming: PlaceNaming = {}): PlaceIds {
  const { activeLevel: level, point, polygonWKT } = place;
  const ids = {
    CityId: place.city?.id,
    CountryId: place.country?.id,
    CountyId: place.county?.id,
    DistrictId: place.districtBlock?.id ?? place.district?.id,
  };

  if (naming.withPolygon && polygonWKT) return { ...ids, Level: DRAWN_POLYGON_LEVEL, Wkt: polygonWKT };
  if (level === undefined || level === Levels.World) return { Level: level };
  if (level === Levels.Point) {
    if (!naming.withPoint) return { ...ids, Level: Levels.District };
    const { latitude, longitude } = point?.coordinate ?? {};
    return { ...ids, Lat: latitude, Long: longitude, Radius: naming.withPoint.radius, Level: level };
  }
  if (!naming.withBlocks && BLOCK_LEVELS.includes(level)) return { ...ids, Level: Levels.District };

  const hasChildren =
    LEVELS_WITH_CHILDREN.includes(level) || (naming.withBlocks && LEVELS_WITH_BLOCK_CHILDREN.includes(level));
  const childKey = naming.withFirstChild && hasChildren ? levelToHeatMapKey[level] : undefined;
  return { ...ids, BlockId: place.block?.id, ...(childKey && { [childKey]: place.firstChildId }), Level: level };
}
