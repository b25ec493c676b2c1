import { FloorType } from '@/core/options';
import { squareMeters as unit } from '@/core/reference';
import type { TextKey } from '@/locales';
import type { NumberFieldSettings } from '../../form';
import type { HelpKey } from '../../help/helpTables';
import { limits } from '../../limits';
import {
  type AreaField,
  type CommercialValues,
  isDetachedShop,
  isIndependentShop,
  isOffice,
  isWarehouse,
} from '../values';

const { commercial } = limits;

// biome-ignore format: a table
export const areaFields: Record<AreaField, NumberFieldSettings<CommercialValues>> = {
  groundFloorClosedArea: { title: 'step2_helpers_ask_h4', unit, bounds: commercial.entrance, isRequired: true },
  mezzanineArea: { title: 'step2_helpers_dka_h4', unit, bounds: commercial.entrosol },
  normalFloorsAboveArea: { title: 'step2_helpers_dka3_h4', unit, bounds: commercial.floorAreasAboveTheEnterance },
  normalFloorsUnderArea: { title: 'step2_helpers_tbs_h4', unit, bounds: commercial.groundFloor },
  warehouseSpaceArea: { title: 'step2_helpers_dka5_h4', unit, bounds: commercial.warehouse },
  indoorParkingArea: { title: 'step2_helpers_dka6_h4', unit, bounds: commercial.indoor },
  indoorOutsideBuildingArea: { title: 'step2_helpers_tbs_h43', unit, bounds: commercial.buildingArea },
  openFloorTerraceArea: { title: 'step2_helpers_tbs_h441', unit, bounds: commercial.terraceArea },
  openParkingArea: { title: 'step2_helpers_tbs_h431', unit, bounds: commercial.openParkingArea },
  openGardenArea: { title: 'step2_helpers_tbs_h4411', unit, bounds: commercial.openGardenArea },
  numberOfRooms: { title: 'office_rooms', bounds: commercial.room, isRequired: true },
  numberOfHalls: { title: 'office_halls', bounds: commercial.hall, isRequired: true },
  grossArea: { title: 'step2_helpers_gross_h4', unit, bounds: commercial.grossArea, isRequired: true },
  terraceArea: { title: 'step2_terras', unit, bounds: commercial.terraceArea },
  warehouseArea: { title: 'Toplam Kullanılabilir Depo Alanı', unit, bounds: commercial.warehouseArea, isRequired: true },
  warehouseOfficeArea: { title: 'Toplam Kullanılabilir Ofis Alanı', unit, bounds: commercial.warehouseOfficeArea },
  entryHeight: { title: 'Giriş Yüksekliği', bounds: commercial.entryHeight, allowDecimal: true },
  sideCeilingHeight: { title: 'Kenar Tavan Yüksekliği', bounds: commercial.sideCeilingHeight, allowDecimal: true },
  MediumCeilingHeight: { title: 'Orta Tavan Yüksekliği', bounds: commercial.MediumCeilingHeight, allowDecimal: true },
};

interface AreaCard {
  title: TextKey;
  infoKey: HelpKey;
  fields: AreaField[];
}

const card = (title: TextKey, infoKey: HelpKey, ...fields: AreaField[]): AreaCard => ({ title, infoKey, fields });

const openAreas = ['openParkingArea', 'openGardenArea'] as const;
const storage = ['normalFloorsUnderArea', 'warehouseSpaceArea'] as const;
const floors = card(
  'area_information',
  'areaInformation2',
  'groundFloorClosedArea',
  'mezzanineArea',
  'normalFloorsAboveArea',
);

const layouts = {
  singleFloorShop: [card('area_information', 'areaInformation', 'groundFloorClosedArea', ...openAreas)],
  multiStoreyShop: [
    floors,
    card('additional_shop_areas', 'areaInformationAdditional', ...storage),
    card('outdoor_areas', 'areaInformationExternal', 'openFloorTerraceArea', ...openAreas),
  ],
  detachedShop: [
    floors,
    card('additional_shop_areas', 'areaInformationAdditional', ...storage, 'indoorParkingArea'),
    card('outdoor_areas', 'areaInformationExternalDetached', 'indoorOutsideBuildingArea', ...openAreas),
  ],
  office: [
    card('office_configuration', 'officeFeatures', 'numberOfRooms', 'numberOfHalls'),
    card('office_area_info', 'officeAreaInfo', 'grossArea', 'terraceArea'),
  ],
  warehouse: [
    card('area_information', 'warehouseAreaInformation', 'warehouseArea', 'warehouseOfficeArea'),
    card('outdoor_areas', 'warehouseOutdoorAreas', ...openAreas),
    card(
      'building_height_information',
      'warehouseHeightInfo',
      'entryHeight',
      'sideCeilingHeight',
      'MediumCeilingHeight',
    ),
  ],
};

/**
 * The cards that ask for the areas of a property of this type. A stored shop without a floor type has no cards until
 * the user chooses its floor type.
 */
export function areaCards(values: CommercialValues): AreaCard[] {
  if (isOffice(values)) return layouts.office;
  if (isWarehouse(values)) return layouts.warehouse;
  if (isDetachedShop(values)) return layouts.detachedShop;
  if (!isIndependentShop(values) || values.floorType === undefined) return [];
  return values.floorType === FloorType.Single ? layouts.singleFloorShop : layouts.multiStoreyShop;
}
