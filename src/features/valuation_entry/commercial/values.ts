import { CommercialType, FloorType, OfficeType, ShopUnitType } from '@/core/options';

/** The fields of the area cards. */
export type AreaField =
  | 'groundFloorClosedArea'
  | 'mezzanineArea'
  | 'normalFloorsAboveArea'
  | 'normalFloorsUnderArea'
  | 'warehouseSpaceArea'
  | 'indoorParkingArea'
  | 'indoorOutsideBuildingArea'
  | 'openFloorTerraceArea'
  | 'openParkingArea'
  | 'openGardenArea'
  | 'numberOfRooms'
  | 'numberOfHalls'
  | 'grossArea'
  | 'terraceArea'
  | 'warehouseArea'
  | 'warehouseOfficeArea'
  | 'entryHeight'
  | 'sideCeilingHeight'
  | 'MediumCeilingHeight';

/** A shop, an office or a warehouse, as the wizard and the edit form both hold it. A hidden field keeps its value. */
export interface CommercialValues extends Record<AreaField, string> {
  commercialType: number | undefined;
  /** A `ShopUnitType` for a shop, else an `OfficeType`. */
  unitType: number | undefined;
  floorType: number | undefined;
  streetLevel: number | undefined;
  structureCondition: number | undefined;
  heatingSystem: number | undefined;
  buildingAge: string;
  floorCount: string;
  floorLocation: string;
  placeFeature: number | undefined;
  wayOfOfficialAddress: number | undefined;
  proximitySea: number | undefined;
  roadOpenFacadeWidth: string;
  otherOpenFacadeWidth: string;
  ads: number | undefined;
  landscapes: number[];
  possibilities: number[];
  /** The shape of the street at the property's coordinate, in WKT. */
  Wkt: string;
}

/** The values of a new form. Some choices start with the first option of their list, and the others are empty. */
export function newCommercialValues(): CommercialValues {
  return {
    commercialType: CommercialType.Shop,
    unitType: ShopUnitType.Independent,
    floorType: FloorType.Single,
    streetLevel: 10,
    structureCondition: 10,
    heatingSystem: undefined,
    buildingAge: '',
    floorCount: '',
    floorLocation: '',
    groundFloorClosedArea: '',
    mezzanineArea: '',
    normalFloorsAboveArea: '',
    normalFloorsUnderArea: '',
    warehouseSpaceArea: '',
    indoorParkingArea: '',
    indoorOutsideBuildingArea: '',
    openFloorTerraceArea: '',
    openParkingArea: '',
    openGardenArea: '',
    numberOfRooms: '',
    numberOfHalls: '',
    grossArea: '',
    terraceArea: '',
    warehouseArea: '',
    warehouseOfficeArea: '',
    entryHeight: '',
    sideCeilingHeight: '',
    MediumCeilingHeight: '',
    placeFeature: 10,
    wayOfOfficialAddress: 10,
    proximitySea: 30,
    roadOpenFacadeWidth: '',
    otherOpenFacadeWidth: '',
    ads: undefined,
    landscapes: [],
    possibilities: [],
    Wkt: '',
  };
}

type Typed = Pick<CommercialValues, 'commercialType'>;

export const isShop = ({ commercialType }: Typed) => commercialType === CommercialType.Shop;
export const isOffice = ({ commercialType }: Typed) => commercialType === CommercialType.Office;
export const isWarehouse = ({ commercialType }: Typed) => commercialType === CommercialType.Warehouse;

export const isIndependentShop = (values: CommercialValues) =>
  isShop(values) && values.unitType === ShopUnitType.Independent;
export const isDetachedShop = (values: CommercialValues) => isShop(values) && values.unitType === ShopUnitType.Detached;

/** Replaces a unit type that the property's type doesn't have. Offices and warehouses have the same ones. */
export function withUnitType(given: Partial<CommercialValues>): Partial<CommercialValues> {
  const unitTypes: number[] = Object.values(
    isShop({ commercialType: CommercialType.Shop, ...given }) ? ShopUnitType : OfficeType,
  );
  return { ...given, unitType: unitTypes.find((code) => code === given.unitType) ?? unitTypes[0] };
}
