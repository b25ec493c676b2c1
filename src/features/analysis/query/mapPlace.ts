import { useMapContext } from '@/contexts';
import type { BreadcrumbRecord } from '@/core/geometry';
import type { Levels } from '@/core/reference';

type CrumbName = 'country' | 'city' | 'county' | 'district' | 'districtBlock' | 'block' | 'parcel' | 'point';

/** The part of the map's state that the analyses use. */
export interface MapPlace extends Partial<Record<CrumbName, BreadcrumbRecord>> {
  activeLevel?: Levels;
  /** The id of the first child region that the map shows. */
  firstChildId?: number | string;
  /** The polygon that the user has drawn. */
  polygonWKT?: string;
}

export function useMapPlace(): MapPlace {
  const { activeLevel, country, city, county, district, districtBlock, block, parcel, point, polygons, polygonWKT } =
    useMapContext();
  const firstChildId = polygons[0]?.id;

  return {
    activeLevel,
    country,
    city,
    county,
    district,
    districtBlock,
    block,
    parcel,
    point,
    firstChildId,
    polygonWKT,
  };
}
