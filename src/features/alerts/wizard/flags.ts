import type { AlertFacilityFlag, AlertViewFlag } from '@/core/records/alert';

/** Converts a field's chosen options to the flags of the record, one for each option, and back. */
function flagTable<Flag extends string>(rows: readonly (readonly [value: number, flag: Flag])[]) {
  return {
    toFlags: (chosen: readonly number[]) =>
      Object.fromEntries(rows.map(([value, flag]) => [flag, chosen.includes(value)])),

    toChosen: (record: Partial<Record<Flag, boolean | null>>) =>
      rows.filter(([, flag]) => record[flag]).map(([value]) => value),
  };
}

/** The flags for the options of `alertLandscapeList`. */
export const viewFlags = flagTable<AlertViewFlag>([
  [50, 'ViewCity'],
  [60, 'ViewNature'],
  [70, 'ViewLake'],
  [80, 'ViewSea'],
]);

/** The flags for the options of `alertPossibilitiesList`. */
export const facilityFlags = flagTable<AlertFacilityFlag>([
  [0, 'AttributeEstateHousing'],
  [1, 'AttributeSwimmingPoolOutdoor'],
  [2, 'AttributeSwimmingPoolIndoor'],
  [3, 'AttributeParkingAreaOutdoor'],
  [4, 'AttributeParkingAreaIndoor'],
  [5, 'AttributeElevator'],
  [6, 'AttributeGenerator'],
  [7, 'AttributeSecurity'],
]);
