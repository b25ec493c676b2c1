import { endpoints } from '@/core/endpoints';
import type { Coordinate } from '@/core/geometry';
import { encodeText, get } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import { geocode, positionOf } from '../geocoder';
import { type LookUpAnswer, nothingIfUnknown } from '../lookUpAnswer';

interface AddressCodeAnswer {
  Location?: { Address?: string | null } | null;
}

const failAs = (line: string) => (error: unknown) => {
  console.error(line, error);
  return null;
};

/** The service gives the address for a national address code, and the geocoder gives the position of that address. */
export async function locateAddressCode(
  code: string,
  language: LanguageOption,
  signal: AbortSignal,
): Promise<LookUpAnswer<Coordinate>> {
  const options = { useCache: true, signal };
  const answer = await get<AddressCodeAnswer>(endpoints.search.uavt + encodeText(code), options)
    .catch(nothingIfUnknown)
    .catch(failAs('Error fetching UAVT data:'));
  if (answer === null) return null;
  const text = answer?.Location?.Address;
  if (!text) return undefined;

  const places = await geocode({ text, results: 1, language }, options).catch(
    failAs('Error fetching Yandex geocode for UAVT:'),
  );
  return places && (places[0] ? positionOf(places[0]) : undefined);
}
