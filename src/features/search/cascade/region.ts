import type { SelectOption } from '@/core/options';

export type RegionOption = SelectOption<number>;

/** The rows of a list as choices. Rows without a name or an id are left out. */
export function regionOptions<Row>(
  rows: readonly Row[] | null | undefined,
  read: (row: Row) => [name: string | null | undefined, id: number | null | undefined],
): RegionOption[] {
  return (rows ?? []).map(read).flatMap(([label, value]) => (label && value ? { label, value } : []));
}

/** A region as the search histories store it. */
export interface StoredRegion {
  name: string;
  id: number;
}

export const toStoredRegion = ({ label, value }: RegionOption): StoredRegion => ({ name: label, id: value });

/** Returns the regions as choices, from the top down, and stops at the first one that is missing. */
export function toRegionPath(regions: readonly (StoredRegion | undefined)[]): RegionOption[] {
  const [first, ...below] = regions;
  return first ? [{ label: first.name, value: first.id }, ...toRegionPath(below)] : [];
}
