import type { SelectOption } from '@/core/options';
import type { CadastralUnit } from '@/core/records/homesAtPoint';
import { fillPlaceholders, type LanguageFile } from '@/locales';
import type { Building } from '../api';

const BASEMENT = 'Bodrum';
const GROUND_FLOOR = 'Zemin';

/** Reads the number of a floor from its name in the cadastre. An attic has no number, and gives `undefined`. */
export function selectFloor(floor: string | null | undefined): number | undefined {
  if (!floor || floor.includes(GROUND_FLOOR)) return 0;
  if (floor.includes(BASEMENT)) return -Number.parseInt(floor, 10) || 0;
  return Number.isNaN(Number(floor)) ? undefined : Number(floor);
}

/** The number of floors, with the ground floor but without basements. 0 if all units are in basements or attics. */
export function floorCountOf(units: readonly CadastralUnit[]): number {
  return units.reduce((count, { kat }) => Math.max(count, (selectFloor(kat) ?? -1) + 1), 0);
}

export function buildingOption(building: Building, t: LanguageFile): SelectOption<string> {
  const { id, blok, bagimsizBolumSayisi, zeminKmdurum } = building;
  const label = fillPlaceholders(t.locale.building_block, {
    block: blok ?? '',
    count: bagimsizBolumSayisi ?? 0,
    status: zeminKmdurum ? ` - ${zeminKmdurum}` : '',
  });
  return { label: label.trim(), value: id };
}

// Without the slash, flat 12 on floor 1 and flat 2 on floor 11 would be the same option.
const unitKey = ({ no, kat }: CadastralUnit) => `${kat}/${no}`;

export function unitOption(unit: CadastralUnit, t: LanguageFile): SelectOption<string> {
  const { no, kat, nitelik } = unit;
  const label = `${t.locale.Daire} ${no ?? ''} ${t.locale.layout_valuation_bb_list3} ${kat ?? ''} ${nitelik ? `-${nitelik}` : ''}`;
  return { label: label.trim(), value: unitKey(unit) };
}

/** What the cadastre knows of the place, and of the building and the flat that were chosen there. */
export function cadastralValues(
  buildings: Building[] | undefined,
  apartmentUnits: CadastralUnit[] | undefined,
  chosenUnit: string | undefined,
) {
  const floorCount = floorCountOf(apartmentUnits ?? []);
  const unit = apartmentUnits?.find((each) => unitKey(each) === chosenUnit);

  return {
    buildings,
    apartmentUnits,
    buildingFloors: floorCount > 0 ? String(floorCount) : undefined,
    floorLocation: unit && String(selectFloor(unit.kat) ?? 0),
  };
}
