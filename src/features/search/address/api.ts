import { endpoints } from '@/core/endpoints';
import { get, post, withQuery } from '@/core/http';
import { mapPlatformKey } from '@/core/mapPlatformKey';
import type { LanguageOption } from '@/core/options';
import { countryFilter, geocodeAddress } from '@/core/placeSearch';
import { Countries, Levels } from '@/core/reference';
import { geocode } from '../geocoder';
import { readPosition } from '../position';
import { geocoderRows } from './geocoderRows';
import { type Prediction, predictionRows } from './predictionRows';
import { type AddressSearchResult, customSort, levelToAddressKey } from './results';

const MOST_PLACES = 5;
/** Of agents, and of valuations. */
const MOST_RECORDS = 2;

export interface AddressQuery {
  text: string;
  language: LanguageOption;
  /** Of the map's place. */
  countryId: number | undefined;
  /** Limits the places in Turkey. */
  bbox: string;
  userId: string | undefined;
}

type Source = (query: AddressQuery, signal?: AbortSignal) => Promise<AddressSearchResult[]>;

interface RegionNames {
  DistrictName?: string;
  CountyName?: string;
  CityName?: string;
}

interface AgentRow extends RegionNames {
  Id: string;
  Name?: string;
  Surname?: string;
  OfficeName?: string;
  CenterLat?: number;
  CenterLon?: number;
}

interface ValuationRow extends RegionNames {
  Id: number;
  Name?: string;
  Latitude?: number;
  Longitude?: number;
}

const joinPresent = (parts: (string | undefined)[], separator = ', ') => parts.filter(Boolean).join(separator);
const regionOf = (row: RegionNames) => joinPresent([row.DistrictName, row.CountyName, row.CityName]);

/** The place search names places without saying where they are, so each is looked up in turn. */
const getPlaceResults: Source = async ({ text, language, countryId }, signal) => {
  const common = {
    language: language.code,
    components: countryFilter(countryId ?? null) ?? 'country:en',
  };
  const answer = await get<{ status?: string; predictions?: Prediction[] }>(
    withQuery(endpoints.geoCode.googleAutoComplete, { key: mapPlatformKey(), ...common, input: text }),
    { signal },
  );
  if (answer?.status !== 'OK') return [];

  const results: AddressSearchResult[] = [];
  for (const { name, level, placeId } of predictionRows(answer.predictions ?? [])) {
    const location = await geocodeAddress({ ...common, address: name, placeId }, signal);
    results.push({ type: levelToAddressKey[level], name, id: level, ...readPosition(location?.lat, location?.lng) });
  }
  return results;
};

const getGeocoderResults: Source = async ({ text, language, bbox }, signal) =>
  geocoderRows(await geocode({ text, results: MOST_PLACES, language, bbox }, { signal }));

const getAgentResults: Source = async ({ text }, signal) => {
  const url = withQuery(endpoints.agents.search, { keyword: text });
  const answer = await get<{ Results?: AgentRow[] }>(url, { useCache: true, signal });
  return (answer?.Results ?? []).slice(0, MOST_RECORDS).map((agent) => ({
    type: 'advisor',
    name: joinPresent([joinPresent([agent.Name, agent.Surname], ' '), agent.OfficeName, regionOf(agent)]),
    id: agent.Id,
    ...readPosition(agent.CenterLat, agent.CenterLon),
  }));
};

/** Never fails: places are worth showing without the user's valuations. */
const getImmovableList: Source = async ({ text, language, userId }, signal) => {
  const body = {
    ActivePageNumber: 1,
    DataLevel: Levels.World,
    ItemSize: MOST_RECORDS,
    OrderBy: 1,
    Search: text,
    Sort: 2,
    UserId: userId,
  };
  try {
    const answer = await post<{ Properties?: ValuationRow[] }>(endpoints.immovable.list, body, { language, signal });
    return (answer?.Properties ?? []).slice(0, MOST_RECORDS).map((valuation) => ({
      type: 'immovable',
      name: joinPresent([valuation.Name, regionOf(valuation)]),
      id: valuation.Id,
      ...readPosition(valuation.Latitude, valuation.Longitude),
    }));
  } catch (error) {
    console.error('Error fetching immovable list:', error);
    return [];
  }
};

/** The places, agents and valuations that match a text, in the order they are shown. */
export const searchAddress: Source = async (query, signal) => {
  const getAddress = query.countryId === Countries.Turkey ? getGeocoderResults : getPlaceResults;
  const found = await Promise.all([getAddress, getAgentResults, getImmovableList].map((ask) => ask(query, signal)));
  return customSort(found.flat());
};
