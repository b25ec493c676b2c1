import type { SelectOption } from '@/core/options';

export type RegionOption = SelectOption<number>;

/** A region as the histories keep it. */
export interface StoredRegion {
  name: string;
  id: number;
}

export const toStoredRegion = ({ label, value }: RegionOption): StoredRegion => ({ name: label, id: value });

/** The regions as choices, from the top down to the first that is missing. */
export function toRegionPath(regions: readonly (StoredRegion | undefined)[]): RegionOption[] {
  const [first, ...below] = regions;
  return first ? [{ label: first.name, value: first.id }, ...toRegionPath(below)] : [];
}
