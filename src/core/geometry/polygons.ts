import type { GeoFeature, GeoMap, Geometry, ParcelInfoRecord, Ring } from './geoJson';
import type { Coordinate, PolygonRecord } from './types';

function getCoordinates(ring: Ring | undefined): Coordinate[] {
  // Indexed, not destructured: this runs for every point of a level, and destructuring goes through an iterator.
  return ring?.map((position) => ({ latitude: position[1], longitude: position[0] })) ?? [];
}

/** A region's six geography ids in one text. */
function uniqueIdGenerator({ properties }: Pick<GeoFeature, 'properties'>): string {
  const ids = ['CountryId', 'CityId', 'CountyId', 'DistrictId', 'BlockId', 'ParcelId'] as const;
  return ids.map((key) => properties?.[key] || 0).join('');
}

/**
 * The outlines to draw for a geometry. Lines and points have none. Holes are left out, except in a `Polygon` inside a
 * collection: the points of its holes are joined to those of its outer edge, as one line.
 */
function outlinesOf(geometry: Geometry): (Ring | undefined)[] {
  switch (geometry.type) {
    case 'Polygon':
      return [geometry.coordinates?.[0]];
    case 'MultiPolygon':
      return geometry.coordinates?.map((rings) => rings[0]) ?? [];
    case 'GeometryCollection':
      return (geometry.geometries ?? []).flatMap((member) => {
        if (member.type !== 'Polygon') return outlinesOf(member);
        return member.coordinates ? [member.coordinates.flat()] : [];
      });
    default:
      return [];
  }
}

/** The regions of a geography answer. A malformed feature is skipped, so that the rest of the level still shows. */
export function geoMapToPolygons(geoMap: GeoMap | null | undefined): PolygonRecord[] {
  const polygons: PolygonRecord[] = [];
  for (const feature of geoMap?.features ?? []) {
    if (!feature?.geometry) continue;
    try {
      const name = feature.properties?.description?.toString();
      const id = feature.id ?? 0;
      const uniqueId = uniqueIdGenerator(feature);
      for (const outline of outlinesOf(feature.geometry)) {
        polygons.push({ coordinates: getCoordinates(outline), id, original: name, label: name, uniqueId });
      }
    } catch (error) {
      console.error('error', error);
    }
  }
  return polygons;
}

/**
 * A parcel as one polygon, in which the points of all its rings are joined as one line. Empty if the cadastre has no
 * drawing of the parcel.
 */
export function blockParcelToPolygons(parcel: ParcelInfoRecord | null | undefined): PolygonRecord[] {
  const geometry = parcel?.geometry;
  if (!parcel || (geometry?.type !== 'Polygon' && geometry?.type !== 'MultiPolygon')) return [];
  const rings = geometry.type === 'Polygon' ? geometry.coordinates : geometry.coordinates?.flat();
  const coordinates = getCoordinates(rings?.flat());
  return coordinates.length > 0 ? [{ coordinates, id: parcel.properties?.parselId ?? 0 }] : [];
}

/** A district as one polygon, in which the points of all its rings are joined as one line. */
export function coordinateToPolygons({ geometry, properties }: GeoFeature): PolygonRecord[] {
  if (geometry?.type !== 'Polygon') return [];
  return [{ coordinates: getCoordinates(geometry.coordinates?.flat()), id: properties?.DistrictId ?? 0 }];
}
