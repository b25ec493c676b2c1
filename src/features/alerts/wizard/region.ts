import { meterToKilometer } from '@/core/format';
import type { BreadcrumbRecord } from '@/core/geometry';
import type { AlertRegion, ReceivedAlert } from '@/core/records/alert';
import { DRAWN_POLYGON_LEVEL, Levels } from '@/core/reference';
import type { MapRegion } from '../list/listQuery';

/** In metres. */
const DEFAULT_RADIUS = 150;

const ALERT_LEVELS: readonly (number | null | undefined)[] = [Levels.Point, Levels.District, Levels.BlockDistrict];

interface Drawing {
  isPolygonDrawingMode: boolean;
  polygonWKT?: string;
}

/** Why the wizard cannot go on: an alert needs a point, a district, or a confirmed polygon within a country. */
export function regionComplaint(level: number | null | undefined, { isPolygonDrawingMode, polygonWKT }: Drawing) {
  if (isPolygonDrawingMode && !polygonWKT) return 'finish_drawing';
  const isFit = isPolygonDrawingMode ? level !== Levels.World : ALERT_LEVELS.includes(level);
  return isFit ? undefined : 'not_selected';
}

export interface ChosenPlace extends MapRegion {
  point?: BreadcrumbRecord;
  districtBlock?: BreadcrumbRecord;
  polygonWKT?: string;
}

/**
 * The region of a new alert. If a polygon is drawn while the map shows a whole city, for instance, the region has
 * neither a county nor a district.
 */
export function regionOnMap(place: ChosenPlace): AlertRegion {
  const { activeLevel, country, city, county, point, polygonWKT } = place;
  const district = place.districtBlock ?? place.district;
  const isPoint = activeLevel === Levels.Point;
  const trail = [district, county, city, country].flatMap((crumb) => crumb?.label ?? []);
  const level = isPoint ? Levels.Point : Levels.District;

  return {
    Address: isPoint ? point?.label : trail.join(', '),
    CityId: city?.id,
    CountryId: country?.id,
    CountyId: county?.id,
    Distance: meterToKilometer(place.radius || DEFAULT_RADIUS),
    DistrictId: district?.id,
    Lat: point?.coordinate?.latitude,
    Level: polygonWKT ? DRAWN_POLYGON_LEVEL : level,
    Lon: point?.coordinate?.longitude,
    Wkt: polygonWKT ?? '',
  };
}

export const storedPolygon = ({ ShapeGeography }: ReceivedAlert) => ShapeGeography?.split(';')[1] ?? '';

/**
 * A polygon's numbers as one text, to compare two polygons. The service may return the same polygon with other spacing.
 */
const ringOf = (wkt: string) => (wkt.match(/[\d.-]+/g) ?? []).map(Number).join();

/**
 * Returns the confirmed polygon if the user has changed it, else `undefined`. The user has to confirm an unchanged
 * polygon too, but it must not replace an area that another device has saved for the alert since.
 */
export const changedPolygon = (opened: ReceivedAlert, confirmed = '') =>
  ringOf(confirmed) === ringOf(storedPolygon(opened)) ? undefined : confirmed;

/** The level of a stored alert's region. If the service leaves it out, the region counts as a district. */
export const storedLevel = ({ Datalevel, Level }: ReceivedAlert) => Datalevel ?? Level ?? Levels.District;

/** The region of an edited alert. It stays as stored, wherever the map has moved, unless the polygon was changed. */
export function editedRegion(alert: ReceivedAlert, polygonWKT: string | undefined): AlertRegion {
  const Wkt = polygonWKT || storedPolygon(alert);

  return {
    Address: alert.Address ?? undefined,
    CityId: alert.CityId ?? undefined,
    CountryId: alert.CountryId ?? undefined,
    CountyId: alert.CountyId ?? undefined,
    Distance: alert.Distance ?? undefined,
    DistrictId: alert.DistrictId ?? undefined,
    Lat: alert.Lat ?? undefined,
    Level: Wkt ? DRAWN_POLYGON_LEVEL : (alert.Datalevel ?? alert.Level ?? undefined),
    Lon: alert.Lon ?? undefined,
    Wkt,
  };
}
