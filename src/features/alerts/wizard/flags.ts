import type { SelectOption } from '@/core/options';
import type { AlertFacilityFlag, AlertViewFlag } from '@/core/records/alert';
import type { LanguageFile, TextKey } from '@/locales';

/** A multiple choice that the record holds as one flag for each option. */
function flagTable<Flag extends string>(rows: readonly (readonly [label: TextKey, value: number, flag: Flag])[]) {
  return {
    options: (t: LanguageFile): SelectOption<number>[] => rows.map(([key, value]) => ({ label: t.locale[key], value })),

    toFlags: (chosen: readonly number[]) =>
      Object.fromEntries(rows.map(([, value, flag]) => [flag, chosen.includes(value)])),

    toChosen: (record: Partial<Record<Flag, boolean | null>>) =>
      rows.filter(([, , flag]) => record[flag]).map(([, value]) => value),
  };
}

export const viewFlags = flagTable<AlertViewFlag>([
  ['propertyManzaraCity', 50, 'ViewCity'],
  ['propertyManzaraNature', 60, 'ViewNature'],
  ['propertyManzaraLake', 70, 'ViewLake'],
  ['propertyManzaraSea', 80, 'ViewSea'],
]);

export const facilityFlags = flagTable<AlertFacilityFlag>([
  ['Site İçerisinde', 0, 'AttributeEstateHousing'],
  ['Havuz', 1, 'AttributeSwimmingPoolOutdoor'],
  ['Kapalı Havuz', 2, 'AttributeSwimmingPoolIndoor'],
  ['outdoor_parking', 3, 'AttributeParkingAreaOutdoor'],
  ['Kapalı Otopark', 4, 'AttributeParkingAreaIndoor'],
  ['Asansör', 5, 'AttributeElevator'],
  ['Jeneratör', 6, 'AttributeGenerator'],
  ['Güvenlik', 7, 'AttributeSecurity'],
]);
