import { FloorType, OfficeType, ShopUnitType, VACANT_USAGE } from '@/core/options';
import type { CommercialPropertyRecord } from '@/core/records/property';
import { ValuationType } from '@/core/reference';
import type { EditedPropertyContext } from '../edit/definition';
import { decimalNumber, wholeNumber } from '../form';
import type { NewPropertyContext } from '../wizard/definition';
import { type CommercialValues, isOffice, isShop, isWarehouse } from './values';

const SECOND_HAND = 20;

/** Returns the value for a warehouse, and `null` for other types: the service accepts it for warehouses only. */
const ofWarehouse = <Value>(values: CommercialValues, value: Value) => (isWarehouse(values) ? value : null);

function choiceFields(values: CommercialValues) {
  const { unitType, possibilities } = values;
  const has = (facility: number) => ofWarehouse(values, possibilities.includes(facility));
  // In `UnitType`, a detached office or warehouse is sent as "independent", which is a unit type of shops.
  const otherUnitType = unitType === OfficeType.Detached ? ShopUnitType.Independent : null;

  return {
    PropertyCategory: ValuationType.Commercial,
    Type: values.commercialType,
    UnitType: isShop(values) ? unitType : otherUnitType,
    SubType: isOffice(values) ? unitType : otherUnitType,
    PropertyFloorType: isWarehouse(values) ? FloorType.Single : values.floorType,
    StreetLevel: isWarehouse(values) ? null : values.streetLevel,
    PropertyPlaceFeature: values.placeFeature,
    RoadType: values.wayOfOfficialAddress,
    SeaRelationType: values.proximitySea,
    AdsCapabilities: values.ads ?? null,
    HeatType: ofWarehouse(values, values.heatingSystem ?? null),
    BuildingCondition: ofWarehouse(values, values.structureCondition),
    AttributeTruckManeuveringArea: has(360),
    AttributeIndustrialSpiralDoor: has(370),
    AttributeFireExtinguishingSystem: has(380),
    AttributeLoadingRamp: has(390),
    Possibilities: possibilities,
    Views: values.landscapes,
    Faces: [],
    BathRoom: 1,
  };
}

/** The functions that turn the text of each sort of number field into the number for the request. */
type NumberReaders = Record<'count' | 'area' | 'outdoorArea' | 'width' | 'height', (text: string) => number | null>;

function numberFields(values: CommercialValues, { count, area, outdoorArea, width, height }: NumberReaders) {
  return {
    Room: count(values.numberOfRooms),
    LivingRoom: count(values.numberOfHalls),
    Age: count(values.buildingAge),
    FloorCount: count(values.floorCount),
    FloorNumber: count(values.floorLocation),
    Area: area(values.grossArea),
    Entresol: area(values.mezzanineArea),
    FloorAreasAboveTheEnterance: area(values.normalFloorsAboveArea),
    GroundFloorArea: area(values.normalFloorsUnderArea),
    StoreArea: area(values.warehouseSpaceArea),
    IndoorParkingArea: area(values.indoorParkingArea),
    OpenFloorTerraceArea: area(values.openFloorTerraceArea),
    WarehouseStoreArea: area(values.warehouseArea),
    ClosedAreaExceptMainBuilding: outdoorArea(values.indoorOutsideBuildingArea),
    OutdoorParkingArea: outdoorArea(values.openParkingArea),
    OpenWorkArea: outdoorArea(values.openGardenArea),
    FirstFaceWidth: width(values.roadOpenFacadeWidth),
    SecondFaceWidth: width(values.otherOpenFacadeWidth),
    EntryHeight: ofWarehouse(values, height(values.entryHeight)),
    SideCeilingHeight: ofWarehouse(values, height(values.sideCeilingHeight)),
    MediumCeilingHeight: ofWarehouse(values, height(values.MediumCeilingHeight)),
  };
}

export function newCommercialRecord(
  values: CommercialValues,
  { common, locale }: NewPropertyContext,
): CommercialPropertyRecord {
  const decimal = (text: string) => decimalNumber(text, locale, 0);
  const officeArea = ofWarehouse(values, decimal(values.warehouseOfficeArea));

  return {
    ...common,
    ...choiceFields(values),
    ...numberFields(values, {
      count: (text) => wholeNumber(text, 0),
      area: decimal,
      outdoorArea: decimal,
      width: decimal,
      height: (text) => decimal(text) || null,
    }),
    GroundFloorClosedArea: decimalNumber(values.groundFloorClosedArea, locale, null),
    ExtraArea: officeArea ?? decimal(values.terraceArea),
    WarehouseOfficeArea: officeArea,
    UsageStatus: VACANT_USAGE,
    StructureCondition: ofWarehouse(values, values.structureCondition) ?? SECOND_HAND,
    Wkt: values.Wkt,
  };
}

export function editedCommercialRecord(
  values: CommercialValues,
  { common, stored, locale }: EditedPropertyContext,
): CommercialPropertyRecord {
  const whole = (text: string) => wholeNumber(text, null);
  const decimal = (text: string) => decimalNumber(text, locale, null);
  const officeArea = whole(values.warehouseOfficeArea);

  return {
    ...common,
    ...choiceFields(values),
    ...numberFields(values, {
      count: whole,
      area: whole,
      outdoorArea: (text) => wholeNumber(text, 0),
      width: decimal,
      height: decimal,
    }),
    Type: values.commercialType ?? stored.Type,
    GroundFloorClosedArea: whole(values.groundFloorClosedArea),
    ExtraArea: isWarehouse(values) ? officeArea : whole(values.terraceArea),
    WarehouseOfficeArea: officeArea,
    OfficeArea: ofWarehouse(values, officeArea),
    UsageStatus: stored.UsageStatus,
    StructureCondition: ofWarehouse(values, values.structureCondition) ?? stored.StructureCondition,
    SalesStatementDate: null,
    Wkt: '',
  };
}
