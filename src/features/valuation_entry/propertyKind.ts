import { LandType } from '@/core/options';
import type { PropertyRecord } from '@/core/records/property';
import { ValuationType } from '@/core/reference';

/** Each kind has a wizard, an edit form and a table of help. */
export type PropertyKind = 'housing' | 'commercial' | 'land' | 'plot';

const LAND_TYPES: number[] = Object.values(LandType);

export function kindOfProperty({ PropertyCategory, Type }: PropertyRecord): PropertyKind {
  const category = Number(PropertyCategory);
  if (category === ValuationType.Housing) return 'housing';
  if (category !== ValuationType.LandPlot) return 'commercial';
  return LAND_TYPES.includes(Number(Type)) ? 'land' : 'plot';
}
