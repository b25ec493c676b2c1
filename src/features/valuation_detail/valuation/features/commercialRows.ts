/*
 * Lists the rows that describe a commercial property, in the order in which they are shown.
 * commercialRows starts with what is common to the types and then adds the rows for an office, a
 * warehouse or a shop. A row pairs a label with a field, or with a function that works out the
 * value, and an icon. Conditional rows are spread into the list through when, so they take their
 * place in the order without leaving gaps.
 */
import {
  CommercialType,
  commercialAdList,
  commercialFloorTypeList,
  commercialLandscapeList,
  commercialLevelList,
  commercialPlaceFeatureList,
  commercialPossibilityList,
  commercialProximitySeaList,
  commercialStructureConditionList,
  commercialTypeList,
  commercialUnitTypeList,
  commercialWayOfOfficialAddressList,
  FloorType,
  heatingSystemList,
  ShopUnitType,
} from '@/core/options';
import type { PropertyRecord } from '@/core/records/property';
import { meter } from '@/core/reference';
import type { TextKey } from '@/locales';
import { AREA, LENGTH, many, one, orZero, type Row, when } from './rows';

/**
 * Shared by warehouses and shops; offices do not list them.
 */
const locationRows: Row[] = [
  ['step4_commercial_place', one('PropertyPlaceFeature', commercialPlaceFeatureList), 'hourglass'],
  ['step4_commercial_official', one('RoadType', commercialWayOfOfficialAddressList), 'factory'],
  ['step4_commercial_sea', one('SeaRelationType', commercialProximitySeaList), 'beach'],
];

/**
 * A constant, unlike the rows for warehouses and shops, because none of these rows depends on the
 * property's values.
 */
const officeRows: Row[] = [
  ['office_rooms', 'Room', 'living-room'],
  ['office_halls', 'LivingRoom', 'sleeping'],
  ['step2_helpers_gross_h4', 'Area', 'plan-kopyas', AREA],
  ['step2_terras', 'ExtraArea', 'trees', AREA],
  ['step2_helpers_building_h4', 'Age', 'hourglass'],
  ['step4_ads', one('AdsCapabilities', commercialAdList), 'skyscraper'],
  ['step2_commercial_type_floor_total', 'FloorCount', 'condo'],
];

/**
 * The height is both the condition for the row and its content: 6 gives "6" followed by the unit.
 * It returns a list, so callers must spread it.
 */
const heightRow = (label: TextKey, height: number | null | undefined) =>
  when(height, [label, () => `${height} ${meter}`, 'floor-plan1']);

/**
 * Needs the property itself because the heating, the outdoor areas and the heights get a row only
 * under a condition on their own values. The other rows are listed for every warehouse.
 */
function warehouseRows(warehouse: PropertyRecord): Row[] {
  return [
    ['Toplam Kullanılabilir Depo Alanı', 'WarehouseStoreArea', 'plans', AREA],
    ['Toplam Kullanılabilir Ofis Alanı', 'WarehouseOfficeArea', 'plans', AREA],
    ['step2_helpers_building_h4', 'Age', 'hourglass'],
    ['Yapının Durumu', one('StructureCondition', commercialStructureConditionList), 'brick'],
    // Uses the Turkish list of heating systems in every country, as the form does for warehouses.
    ...when(warehouse.HeatType, ['valuation_housing_heat', one('HeatType', (t) => heatingSystemList(t)), 'heater']),
    ...locationRows,
    ...when(warehouse.OutdoorParkingArea, ['step2_helpers_tbs_h431', 'OutdoorParkingArea', 'plans', AREA]),
    ...when(warehouse.OpenWorkArea, ['step2_helpers_tbs_h4411', 'OpenWorkArea', 'plans', AREA]),
    ...heightRow('Giriş Yüksekliği', warehouse.EntryHeight),
    ...heightRow('Kenar Tavan Yüksekliği', warehouse.SideCeilingHeight),
    ...heightRow('Orta Tavan Yüksekliği', warehouse.MediumCeilingHeight),
  ];
}

/**
 * Rows for a shop, which depend on whether it is detached and, if it is independent, on its number
 * of floors. The ids go through Number before they are compared, so one stored as a numeric string
 * matches as well.
 */
function shopRows({ UnitType, PropertyFloorType }: PropertyRecord): Row[] {
  const isDetached = Number(UnitType) === ShopUnitType.Detached;
  // Stays undefined unless the unit is independent, so a floor type left on a detached shop has no
  // effect on the rows.
  const floors = Number(UnitType) === ShopUnitType.Independent ? Number(PropertyFloorType) : undefined;
  // This row and the next are kept in constants because both layouts below use them.
  const groundFloor: Row = ['step2_helpers_ask_h4', 'GroundFloorClosedArea', 'floor-plan1', AREA];
  const parking: Row = ['step2_helpers_tbs_h431', 'OutdoorParkingArea', 'plan-kopyas', AREA];

  // The two conditions cannot both hold, since a detached shop has no floors value, so the ground
  // floor and the parking never appear twice. An independent shop on a single floor gets just
  // those two, a detached one or one with several floors gets the long list, and any other unit
  // gets neither. The long list ends with the indoor parking for a detached shop and with the
  // terrace for several floors.
  return [
    ['step2_helpers_tbs_h44111', 'OpenWorkArea', 'trees', AREA],
    ['step3_ilinci_label', orZero('SecondFaceWidth'), 'floor-plan', LENGTH],
    ['step3_ana_cephe_label', orZero('FirstFaceWidth'), 'store', LENGTH],
    ...locationRows,
    ['step2_helpers_tka_h4', one('UnitType', commercialUnitTypeList), 'home-insurance'],
    ...when(floors === FloorType.Single, groundFloor, parking),
    ...when(
      isDetached || floors === FloorType.Several,
      groundFloor,
      ['step2_helpers_dka_h4', 'Entresol', 'floor-plan1', AREA],
      ['step2_helpers_dka3_h4', 'FloorAreasAboveTheEnterance', 'floor-plan1', AREA],
      ['step2_helpers_dka5_h4', 'StoreArea', 'floor-plan1', AREA],
      ['step2_helpers_tbs_h4', 'GroundFloorArea', 'floor-plan1', AREA],
      parking,
      ['step2_helpers_tbs_h43', 'ClosedAreaExceptMainBuilding', 'plan-kopyas', AREA],
      ['step2_helpers_tbs_h4411', 'OpenWorkArea', 'plan-kopyas', AREA],
      isDetached
        ? ['step2_helpers_dka6_h4', 'IndoorParkingArea', 'plan-kopyas', AREA]
        : ['step2_helpers_tbs_h441', 'OpenFloorTerraceArea', 'plan-kopyas', AREA],
    ),
  ];
}

export function commercialRows(property: PropertyRecord): Row[] {
  // Converted once, so that every comparison below is between numbers even if the record holds the
  // type as a string.
  const type = Number(property.Type);
  // Undefined for anything but a shop, so a UnitType left on an office or a warehouse cannot bring
  // in the rows about floors.
  const shopUnit = type === CommercialType.Shop ? Number(property.UnitType) : undefined;

  // The arguments of when are evaluated before its condition is looked at, so warehouseRows and
  // shopRows run for every commercial property, offices included. Both must therefore cope with a
  // record that lacks their fields. The street level is left out for warehouses even if the record
  // has one.
  return [
    ['step2_helpers_type_commercial_h4', one('Type', commercialTypeList), 'skyscraper'],
    ...when(shopUnit === ShopUnitType.Independent, [
      'step2_commercial_type_floor',
      one('PropertyFloorType', commercialFloorTypeList),
      'skyscraper',
    ]),
    ...when(shopUnit === ShopUnitType.Detached, ['step2_commercial_type_floor_total', orZero('FloorCount'), 'condo']),
    ['step4_help_h4', many('Possibilities', commercialPossibilityList), 'company'],
    ['step3_view_label_commercial', many('Views', commercialLandscapeList), 'curtain'],
    ...when(property.StreetLevel && type !== CommercialType.Warehouse, [
      'shop_level',
      one('StreetLevel', commercialLevelList),
      'appartment',
    ]),
    ...when(type === CommercialType.Office, ...officeRows),
    ...when(type === CommercialType.Warehouse, ...warehouseRows(property)),
    ...when(type === CommercialType.Shop, ...shopRows(property)),
  ];
}
