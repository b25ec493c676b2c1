import { endpoints } from '@/core/endpoints';
import type { ParcelInfoRecord } from '@/core/geometry';
import { addParameters, encodeText, get, withPath } from '@/core/http';
import { regionOptions } from '../cascade/region';
import type { RegionList } from '../cascade/useCascade';
import { type LookUpAnswer, nothingIfUnknown } from '../lookUpAnswer';
import { canBeShown } from './parcelPosition';

interface CadastreList {
  features?: { properties?: { id?: number | null; text?: string | null } | null }[] | null;
}

/**
 * The service decodes `id` and opens it as a path of the cadastre. So each value is encoded twice: as one segment of
 * that path, and again as query text.
 */
function cadastreUrl(subject: string, ...values: (string | number)[]): string {
  const id = withPath(subject, ...values)
    .split('/')
    .map(encodeText)
    .join('/');
  return addParameters(endpoints.blockParcel.app, { id });
}

function listOf(name: string, subject: string): RegionList {
  return {
    name,
    async load(parents, signal) {
      const url = cadastreUrl(subject, parents.at(-1)?.value ?? 0);
      const answer = await get<CadastreList>(url, { useCache: true, signal, whenEmpty: {} });
      return answer && regionOptions(answer.features, ({ properties }) => [properties?.text, properties?.id]);
    },
  };
}

export const cadastreLists: readonly RegionList[] = [
  listOf('counties', 'idariYapi/ilceliste'),
  listOf('districts', 'idariYapi/mahalleliste'),
];

export interface ParcelNumber {
  districtId: number;
  /** The number of the block. Parcels in the countryside have none. */
  block: string;
  parcel: string;
}

export async function findParcel(
  { districtId, block, parcel }: ParcelNumber,
  signal?: AbortSignal,
): Promise<LookUpAnswer<ParcelInfoRecord>> {
  const url = cadastreUrl('parsel', districtId, block || '0', parcel);
  const answer = await get<ParcelInfoRecord>(url, { useCache: true, signal }).catch(nothingIfUnknown);
  return answer && (answer.properties && canBeShown(answer) ? answer : undefined);
}
