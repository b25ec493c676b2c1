import { endpoints } from '@/core/endpoints';
import type { ParcelInfoRecord } from '@/core/geometry';
import { addParameters, encodeText, get, withPath } from '@/core/http';
import type { RegionList } from '../cascade/useCascade';

interface CadastreList {
  features?: { properties: { id: number; text: string } }[];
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
      const answer = await get<CadastreList>(url, { useCache: true, signal });
      return (answer?.features ?? []).map(({ properties }) => ({ label: properties.text, value: properties.id }));
    },
  };
}

export const cadastreLists: readonly RegionList[] = [
  listOf('counties', 'idariYapi/ilceliste'),
  listOf('districts', 'idariYapi/mahalleliste'),
];

export interface ParcelNumber {
  districtId: number;
  /** Parcels in the countryside have none. */
  block: string;
  parcel: string;
}

export async function findParcel({ districtId, block, parcel }: ParcelNumber, signal?: AbortSignal) {
  const url = cadastreUrl('parsel', districtId, block || '0', parcel);
  const answer = await get<ParcelInfoRecord>(url, { useCache: true, silent: true, signal });
  return answer?.properties ? answer : undefined;
}
