/*
 * Describes the lists below the country as loaders that the cascade calls one after another. Each
 * loader sends the ids of the choices above it with the level of the lowest one, and turns the
 * rows of the answer into options.
 */
import { endpoints } from '@/core/endpoints';
import { addParameters, get } from '@/core/http';
import { Levels } from '@/core/reference';
import { regionOptions } from '../cascade/region';
import type { RegionList } from '../cascade/useCascade';
import { placeIdsOfPath } from './cityPath';

type Kind = 'City' | 'County' | 'District';

/** The service's field names begin with a capital or with a small letter. */
type Spelling = Kind | Uncapitalize<Kind>;
type GeographyRow = Partial<Record<`${Spelling}Name`, string | null> & Record<`${Spelling}Id`, number | null>>;

interface GeographyList {
  List?: GeographyRow[] | null;
  list?: GeographyRow[] | null;
}

/** `level` is the level of the place whose children are listed. */
function childrenOf(level: Levels, name: string, pascal: Kind, camel: Uncapitalize<Kind>): RegionList {
  return {
    name,
    async load(parents, signal) {
      const url = addParameters(endpoints.geo.listById, { ...placeIdsOfPath(parents), level });
      const answer = await get<GeographyList>(url, { useCache: true, signal, whenEmpty: {} });
      // A `null` answer is passed on as it is, and the cascade then shows an empty list and offers
      // a retry. `??` turns to the other spelling only for a missing or `null` field, so an id of
      // 0 is kept.
      return (
        answer &&
        regionOptions(answer.List ?? answer.list, (row) => [
          row[`${pascal}Name`] ?? row[`${camel}Name`],
          row[`${pascal}Id`] ?? row[`${camel}Id`],
        ])
      );
    },
  };
}

/**
 * The order matters: `descend` takes the entry at `chosen.length - 1`, so a country alone loads
 * the cities and three choices load the districts. Four choices find no entry, which ends the
 * loading.
 */
export const geographyLists: readonly RegionList[] = [
  childrenOf(Levels.Country, 'cities', 'City', 'city'),
  childrenOf(Levels.City, 'counties', 'County', 'county'),
  childrenOf(Levels.County, 'districts', 'District', 'district'),
];
