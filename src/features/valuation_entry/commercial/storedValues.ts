import {
  commercialLandscapeList,
  commercialOfficeTypeList,
  commercialPossibilityList,
  commercialTypeList,
  commercialUnitTypeList,
  OfficeType,
  ShopUnitType,
} from '@/core/options';
import type { PropertyRecord } from '@/core/records/property';
import type { LanguageFile } from '@/locales';
import { fieldText, knownCode, storedCode, storedCodes } from '../form';
import { type CommercialValues, isOffice, isShop, isWarehouse } from './values';

const ON_STREET_LEVEL = 10;
const SIGN_SEEN_FROM_AVENUE = 10;

function storedUnitType({ UnitType, SubType }: PropertyRecord, commercialType: number | undefined, t: LanguageFile) {
  if (isShop({ commercialType })) return knownCode(commercialUnitTypeList(t), UnitType) ?? ShopUnitType.Independent;

  const officeTypes = commercialOfficeTypeList(t);
  const unitType = knownCode(officeTypes, UnitType);
  if (isWarehouse({ commercialType })) return unitType;

  const subType = isOffice({ commercialType }) ? knownCode(officeTypes, SubType) : undefined;
  return subType ?? unitType ?? OfficeType.InPlaza;
}

export function storedCommercialValues(stored: PropertyRecord, t: LanguageFile): CommercialValues {
  const commercialType = knownCode(commercialTypeList(t), stored.Type);
  const usualLevel = isShop({ commercialType }) ? ON_STREET_LEVEL : undefined;
  const usualSign = isOffice({ commercialType }) ? SIGN_SEEN_FROM_AVENUE : undefined;
  const figure = (value: number | null | undefined) => fieldText(value ?? 0);
  // A stored height of 0 becomes an empty field, because the field would refuse 0 as too low.
  const height = (value: number | null | undefined) => fieldText(value || null);

  return {
    commercialType,
    unitType: storedUnitType(stored, commercialType, t),
    floorType: storedCode(stored.PropertyFloorType),
    streetLevel: storedCode(stored.StreetLevel) ?? usualLevel,
    structureCondition: storedCode(stored.StructureCondition),
    heatingSystem: storedCode(stored.HeatType),
    buildingAge: figure(stored.Age),
    floorCount: figure(stored.FloorCount ?? 1),
    floorLocation: figure(stored.FloorNumber),
    groundFloorClosedArea: figure(stored.GroundFloorClosedArea),
    mezzanineArea: figure(stored.Entresol),
    normalFloorsAboveArea: figure(stored.FloorAreasAboveTheEnterance),
    normalFloorsUnderArea: figure(stored.GroundFloorArea),
    warehouseSpaceArea: figure(stored.StoreArea),
    indoorParkingArea: figure(stored.IndoorParkingArea),
    indoorOutsideBuildingArea: figure(stored.ClosedAreaExceptMainBuilding),
    openFloorTerraceArea: figure(stored.OpenFloorTerraceArea),
    openParkingArea: figure(stored.OutdoorParkingArea),
    openGardenArea: figure(stored.OpenWorkArea),
    numberOfRooms: figure(stored.Room),
    numberOfHalls: figure(stored.LivingRoom),
    grossArea: figure(stored.Area),
    terraceArea: figure(stored.ExtraArea),
    warehouseArea: figure(stored.WarehouseStoreArea),
    warehouseOfficeArea: figure(stored.WarehouseOfficeArea),
    entryHeight: height(stored.EntryHeight),
    sideCeilingHeight: height(stored.SideCeilingHeight),
    MediumCeilingHeight: height(stored.MediumCeilingHeight),
    placeFeature: storedCode(stored.PropertyPlaceFeature),
    wayOfOfficialAddress: storedCode(stored.RoadType),
    proximitySea: storedCode(stored.SeaRelationType),
    roadOpenFacadeWidth: figure(stored.FirstFaceWidth),
    otherOpenFacadeWidth: figure(stored.SecondFaceWidth),
    ads: storedCode(stored.AdsCapabilities) ?? usualSign,
    landscapes: storedCodes(commercialLandscapeList(t), stored.Views),
    possibilities: storedCodes(commercialPossibilityList(t), stored.Possibilities),
    Wkt: '',
  };
}
