import { endpoints } from '@/core/endpoints';
import { get, withQuery } from '@/core/http';
import { mapPlatformKey } from '@/core/mapPlatformKey';
import { countryFilter } from '@/core/placeSearch';
import type { LanguageCodes } from '@/locales';

export interface PlaceSuggestion {
  place_id: string;
  /** The whole text of the place. */
  description: string;
  main_text: string;
  secondary_text: string;
}

interface AutocompleteAnswer {
  status?: string;
  predictions?: {
    place_id: string;
    description: string;
    structured_formatting?: { main_text?: string; secondary_text?: string };
  }[];
}

export interface PlaceQuery {
  text: string;
  language: LanguageCodes;
  /** The device's country. If it is Turkey, Spain or Portugal, the search covers only that country, else the world. */
  countryId: number | null;
}

/** Returns an empty list if the service finds nothing or fails. */
export async function fetchPlaceSuggestions(
  { text, language, countryId }: PlaceQuery,
  signal?: AbortSignal,
): Promise<PlaceSuggestion[]> {
  const url = withQuery(endpoints.geoCode.googleAutoComplete, {
    key: mapPlatformKey(),
    language,
    input: text,
    components: countryFilter(countryId),
  });

  try {
    const answer = await get<AutocompleteAnswer>(url, { useCache: true, signal });
    if (answer?.status !== 'OK') return [];
    return (answer.predictions ?? []).map(({ place_id, description, structured_formatting: parts }) => ({
      place_id,
      description,
      main_text: parts?.main_text || description,
      secondary_text: parts?.secondary_text ?? '',
    }));
  } catch (error) {
    console.error('Error fetching location suggestions:', error);
    return [];
  }
}
