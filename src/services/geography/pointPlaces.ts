import { type Coordinate, type GeoMap, geoMapToPolygons } from '@/core/geometry';
import { Levels } from '@/core/reference';
import type { LanguageFile } from '@/locales';
import type { PointAddress } from './address';
import { crumbAt, pointCrumb } from './trail';

/** Despite its name it moves nothing: it reads the crumbs and the polygons of a point out of the point's geography. */
export function goToGeoMap(geoMap: GeoMap, coordinate: Coordinate | undefined, t: LanguageFile, found?: PointAddress) {
  if (!coordinate) return undefined;

  const at = (level: Levels) => crumbAt(geoMap, level, t);
  const above = {
    world: at(Levels.World),
    country: at(Levels.Country),
    city: at(Levels.City),
    county: at(Levels.County),
    district: at(Levels.District),
  };
  return {
    ...above,
    blockDistrict: at(Levels.BlockDistrict),
    point: pointCrumb(coordinate, found, Object.values(above)),
    polygons: geoMapToPolygons(geoMap),
  };
}
