import { endpoints } from '@/core/endpoints';
import type { Coordinate } from '@/core/geometry';
import { encodeText, get } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import { geocode, positionOf } from '../geocoder';
import { LookUpFailure } from '../useLookUp';

interface AddressCodeAnswer {
  Location?: { Address?: string };
}

const failAs = (line: string) => (cause: unknown) => Promise.reject(new LookUpFailure(line, { cause }));

/** The service knows the address that a national address code stands for, and the geocoder where that is. */
export async function locateAddressCode(
  code: string,
  language: LanguageOption,
  signal: AbortSignal,
): Promise<Coordinate | undefined> {
  const options = { useCache: true, signal };
  const answer = await get<AddressCodeAnswer>(endpoints.search.uavt + encodeText(code), options).catch(
    failAs('Error fetching UAVT data:'),
  );
  const text = answer?.Location?.Address;
  if (!text) return undefined;

  const [place] = await geocode({ text, results: 1, language }, options).catch(
    failAs('Error fetching Yandex geocode for UAVT:'),
  );
  return place && positionOf(place);
}
