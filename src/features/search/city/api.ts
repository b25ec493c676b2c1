import { endpoints } from '@/core/endpoints';
import { addParameters, get } from '@/core/http';
import { Levels } from '@/core/reference';
import type { RegionList } from '../cascade/useCascade';
import { placeIdsOfPath } from './cityPath';

type Kind = 'City' | 'County' | 'District';

/** The service spells its fields with either first letter. */
type Spelling = Kind | Uncapitalize<Kind>;
type GeographyRow = Partial<Record<`${Spelling}Name`, string> & Record<`${Spelling}Id`, number>>;

interface GeographyList {
  List?: GeographyRow[];
  list?: GeographyRow[];
}

/** `level` is that of the place whose children are listed. */
function childrenOf(level: Levels, name: string, pascal: Kind, camel: Uncapitalize<Kind>): RegionList {
  return {
    name,
    async load(parents, signal) {
      const url = addParameters(endpoints.geo.listById, { ...placeIdsOfPath(parents), level });
      const answer = await get<GeographyList>(url, { useCache: true, signal });
      return (answer?.List ?? answer?.list ?? []).map((row) => ({
        label: row[`${pascal}Name`] ?? row[`${camel}Name`] ?? '',
        value: row[`${pascal}Id`] ?? row[`${camel}Id`] ?? 0,
      }));
    },
  };
}

export const geographyLists: readonly RegionList[] = [
  childrenOf(Levels.Country, 'cities', 'City', 'city'),
  childrenOf(Levels.City, 'counties', 'County', 'county'),
  childrenOf(Levels.County, 'districts', 'District', 'district'),
];
