import type { BreadcrumbRecord, Coordinate, GeoMap } from '@/core/geometry';
import { currencyOfCountry, type LanguageOption } from '@/core/options';
import { Countries, Levels } from '@/core/reference';
import type { TextKey } from '@/locales';
import { getYandexAddress } from './address';
import { failureLines, getLocationGeoMap } from './api';
import { type LevelRequest, loadLevel, type MoveOutcome, showLevel, startLoading, storeBreadcrumbs } from './loadLevel';
import type { MapHandle } from './mapHandle';
import { goToGeoMap } from './pointPlaces';
import { crumbAt, districtLevel, levelToPlaceId, type PlaceIds, pointCrumb, trailTo } from './trail';

// No move ever rejects. A move that is given no place does nothing.

type MaybeCoordinate = Coordinate | null | undefined;

interface BlockChoice {
  /** Whether to show a district's blocks. By default, only signed-in users see them. */
  withBlocks?: boolean;
}

type LevelOptions = BlockChoice & Partial<Pick<LevelRequest, 'failureLines'>>;

/** The service wants a point even for the world; any will do. */
const WORLD_QUERY = { Lat: 41.015137, Long: 28.97953, Level: Levels.World, subGeometries: true };

export function goToWorld(map: MapHandle, { doNotStore = false } = {}): Promise<MoveOutcome> {
  return loadLevel(map, {
    cacheKey: { level: Levels.World },
    query: WORLD_QUERY,
    failureLines: failureLines('goToWorld'),
    trailOf: (geoMap) => [crumbAt(geoMap, Levels.World, map.t)],
    doNotStore,
  });
}

const countryNames: Readonly<Record<number, TextKey>> = {
  [Countries.Turkey]: 'Türkiye',
  [Countries.Spain]: 'España',
  [Countries.Portugal]: 'Portugal',
};

export async function goToCountry(map: MapHandle, countryId: number | null | undefined): Promise<MoveOutcome> {
  if (!countryId) return 'nowhere';

  function trailOf(geoMap: GeoMap) {
    const country = crumbAt(geoMap, Levels.Country, map.t);
    const name = countryNames[country.id];
    return [crumbAt(geoMap, Levels.World, map.t), name ? { ...country, label: map.t.locale[name] } : country];
  }

  return loadLevel(map, {
    cacheKey: { level: Levels.Country, id: countryId },
    query: { CountryId: countryId, Level: Levels.Country, subGeometries: true },
    failureLines: failureLines('goToCountry'),
    trailOf,
  });
}

async function goToLevelAround(
  map: MapHandle,
  coordinate: MaybeCoordinate,
  level: Levels,
  request: Pick<LevelRequest, 'failureLines' | 'onShow'>,
): Promise<MoveOutcome> {
  if (!coordinate?.latitude || !coordinate.longitude) return 'nowhere';

  const { latitude, longitude } = coordinate;
  return loadLevel(map, {
    ...request,
    cacheKey: { level, lat: latitude, lng: longitude },
    query: { Lat: latitude, Long: longitude, Level: level, subGeometries: true },
    trailOf: (geoMap) => trailTo(geoMap, level, level === Levels.BlockDistrict, map.t),
  });
}

/** `withCurrency` switches to the currency of the city's country. */
export function goToCity(
  map: MapHandle,
  coordinate: MaybeCoordinate,
  { withCurrency = false } = {},
): Promise<MoveOutcome> {
  return goToLevelAround(map, coordinate, Levels.City, {
    failureLines: failureLines('goToCity'),
    onShow({ breadcrumbs: [, country] }) {
      const currency = withCurrency && currencyOfCountry(country?.id);
      if (currency) map.setCurrency(currency);
    },
  });
}

export function goToCounty(map: MapHandle, coordinate: MaybeCoordinate): Promise<MoveOutcome> {
  return goToLevelAround(map, coordinate, Levels.County, { failureLines: failureLines('goToCounty') });
}

export function goToDistrict(
  map: MapHandle,
  coordinate: MaybeCoordinate,
  { withBlocks = map.withBlocks }: BlockChoice = {},
): Promise<MoveOutcome> {
  return goToLevelAround(map, coordinate, districtLevel(withBlocks), { failureLines: failureLines('goToDistrict') });
}

/**
 * Shows a place by its ids. Even the world needs a country id here. For a block or parcel, the trail ends at the
 * district.
 */
export async function goToLevel(
  map: MapHandle,
  { countryId, cityId, countyId, districtId }: PlaceIds,
  wantedLevel: Levels | null | undefined,
  { withBlocks = map.withBlocks, ...options }: LevelOptions = {},
): Promise<MoveOutcome> {
  if (!countryId || !wantedLevel) return 'nowhere';

  const level = wantedLevel === Levels.District ? districtLevel(withBlocks) : wantedLevel;
  const ids: PlaceIds = { countryId, cityId, countyId, districtId };
  const idKey = levelToPlaceId[level];
  return loadLevel(map, {
    cacheKey: { level, countryId, id: idKey && ids[idKey] },
    query: { ...ids, subGeometries: true, level },
    failureLines: options.failureLines ?? failureLines('goToLevel'),
    trailOf: (geoMap) => trailTo(geoMap, level, withBlocks, map.t),
  });
}

type AddressLookUp = ReturnType<typeof getYandexAddress>;

/**
 * Returns the trail, with an address for its last crumb if that is a point without one. The address comes from an
 * outside geocoder, and is empty if none is found.
 */
export async function withAddress(
  trail: BreadcrumbRecord[],
  language: LanguageOption,
  lookUp?: AddressLookUp,
): Promise<BreadcrumbRecord[]> {
  const point = trail.at(-1);
  if (!point?.coordinate || point.name !== undefined) return trail;
  const found = await (lookUp ?? getYandexAddress(point.coordinate, language));
  const above = trail.slice(0, -1);
  return [...above, pointCrumb(point.coordinate, found ?? { address: '', name: '' }, above)];
}

/** Adds the address to the point at a trail's end, if the map shows that point when the address arrives. */
export async function nameShownPoint(
  { language, shownPoint, setBreadcrumbs }: Pick<MapHandle, 'language' | 'shownPoint' | 'setBreadcrumbs'>,
  trail: BreadcrumbRecord[],
  lookUp?: AddressLookUp,
): Promise<void> {
  const named = await withAddress(trail, language, lookUp);
  if (named === trail || shownPoint()?.coordinate !== trail.at(-1)?.coordinate) return;
  setBreadcrumbs(named);
  await storeBreadcrumbs(named);
}

/**
 * Asks the service for the region that holds the point, and shows the point as soon as it has answered. The point's
 * address comes from an outside geocoder, and follows later. If the service finds no region, the district around the
 * point is requested and shown instead.
 */
export async function goToPoint(
  map: MapHandle,
  place: MaybeCoordinate,
  { withBlocks = map.withBlocks }: BlockChoice = {},
): Promise<MoveOutcome> {
  if (!place) return 'nowhere';

  // A new record, so that choosing the same point again counts as a new point.
  const coordinate = { latitude: place.latitude, longitude: place.longitude };
  const isLatest = startLoading(map);
  const address = getYandexAddress(coordinate, map.language);
  const geoMap = await getLocationGeoMap(coordinate);
  if (!isLatest()) return 'overtaken';
  if (geoMap === null) {
    map.setPolygonsLoaded(true);
    return 'failed';
  }

  const places = geoMap && goToGeoMap(geoMap, coordinate, map.t);
  if (!places) {
    const outcome = await goToDistrict(map, coordinate, { withBlocks });
    // For a latitude or longitude of 0, `goToDistrict` does nothing, so the loading state has to be ended here.
    if (isLatest()) map.setPolygonsLoaded(true);
    return outcome;
  }

  const { world, country, city, county, district, blockDistrict, point, polygons } = places;
  const breadcrumbs = [world, country, city, county, withBlocks ? blockDistrict : district, point];
  showLevel(map, { polygons, breadcrumbs });
  await storeBreadcrumbs(breadcrumbs);

  void nameShownPoint(map, breadcrumbs, address);
  return 'arrived';
}
