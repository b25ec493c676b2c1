type Figure = number | null;
type Code = number | null;

/** The fields of a property of any category. Land and plots have `null` in the fields about a building. */
export interface CommonPropertyFields {
  Name?: string | null;
  Address?: string | null;
  /** In a stored property, the coordinates may be decimal texts. */
  Latitude?: number | string | null;
  Longitude?: number | string | null;
  CreatorId?: string | null;
  /** A `ValuationType`. */
  PropertyCategory?: number | null;
  /** The kind within the category. */
  Type?: number | null;
  /** Like every area, in square metres. */
  Area?: Figure;
  ExtraArea?: Figure;
  Room?: Figure;
  LivingRoom?: Figure;
  BathRoom?: Figure;
  Age?: Figure;
  FloorCount?: Figure;
  /** Negative below ground. */
  FloorNumber?: Figure;
  HeatType?: Code;
  UsageStatus?: Code;
  StructureCondition?: Code;
  AdsCapabilities?: Code;
  Faces?: number[] | null;
  Views?: number[] | null;
  Possibilities?: number[] | null;
  ContactIds?: number[] | null;
  HasStatementValue?: boolean | null;
  SalesStatementDate?: string | null;
  OnlyValuation?: boolean | null;
  /** The street shape of a commercial property; empty for the others. */
  Wkt?: string | null;
}

export interface HousingFields {
  ApartmentType?: Code;
  EnergyCertificationType?: Code;
  /** `null` if the user typed a name instead of choosing a complex from the list. */
  ComplexId?: number | null;
  ComplexName?: string | null;
  /** The garden. A new valuation sends it as the text that was typed. */
  TotalOpenArea?: number | string | null;
  IsRent?: boolean | null;
}

export interface CommercialFields {
  UnitType?: Code;
  SubType?: Code;
  PropertyFloorType?: Code;
  StreetLevel?: Code;
  PropertyPlaceFeature?: Code;
  RoadType?: Code;
  SeaRelationType?: Code;
  BuildingCondition?: Code;
  GroundFloorClosedArea?: Figure;
  /** The mezzanine. */
  Entresol?: Figure;
  FloorAreasAboveTheEnterance?: Figure;
  /** The floors below the entrance. */
  GroundFloorArea?: Figure;
  StoreArea?: Figure;
  IndoorParkingArea?: Figure;
  ClosedAreaExceptMainBuilding?: Figure;
  OpenFloorTerraceArea?: Figure;
  OutdoorParkingArea?: Figure;
  OpenWorkArea?: Figure;
  WarehouseStoreArea?: Figure;
  WarehouseOfficeArea?: Figure;
  OfficeArea?: Figure;
  /** Heights and widths are in metres. */
  EntryHeight?: Figure;
  SideCeilingHeight?: Figure;
  MediumCeilingHeight?: Figure;
  FirstFaceWidth?: Figure;
  SecondFaceWidth?: Figure;
  AttributeTruckManeuveringArea?: boolean | null;
  AttributeIndustrialSpiralDoor?: boolean | null;
  AttributeFireExtinguishingSystem?: boolean | null;
  AttributeLoadingRamp?: boolean | null;
}

/** What land and plots have in common. */
export interface GroundFields {
  /** What stands on the land. This is not the `StructureCondition` of a building. */
  StructuralConditions?: Code;
  /** Also stored as 0 or 1. */
  IsShareHolding?: boolean | number | null;
  OwnedShareArea?: number | string | null;
  TotalShareArea?: number | string | null;
}

export interface LandFields extends GroundFields {
  Slope?: Code;
  /** Distances are in kilometres. */
  DistanceToTheNearestAsphaltRoad?: Figure;
  DistanceToTheNearestResidentialArea?: Figure;
  DistanceToTheNearestWaterSupply?: Figure;
  /** Crop codes, which may be stored as texts. */
  CurrentPeriodProductionType?: Code | string;
  PreviousPeriodProductionType?: Code | string;
  TwoPeriodAgoProductionType?: Code | string;
}

export interface PlotFields extends GroundFields {
  /** The greatest building height, in metres. */
  HMax?: Figure;
  MaxFloor?: Figure;
  /** The share of the plot that a building may cover. */
  TAKS?: Figure;
  /** The ratio of all floors' area to the plot's. */
  KAKS?: Figure;
}

interface Queued extends CommonPropertyFields {
  /** `null` for a new property. */
  Id: number | null;
}

export type HousingPropertyRecord = Queued & HousingFields;
export type CommercialPropertyRecord = Queued & CommercialFields;
export type LandPropertyRecord = Queued & LandFields;
export type PlotPropertyRecord = Queued & PlotFields;

/** A property of any category, as the valuation queue receives it. */
export interface QueuedProperty extends Queued, HousingFields, CommercialFields, LandFields, PlotFields {
  TotalRoomCount?: Figure;
  TotalClosedArea?: Figure;
  OtherFloorArea?: Figure;
  FacesCount?: Figure;
}

/** A property as the service stores it. If it is sent to the queue unchanged, the service values it again. */
export interface PropertyRecord extends QueuedProperty {
  Id: number;
  CreateDate?: string | null;
  IsValuated?: boolean | null;
  CountryId?: number | null;
  CountryName?: string | null;
  CityId?: number | null;
  CityName?: string | null;
  CountyId?: number | null;
  CountyName?: string | null;
  DistrictId?: number | null;
  DistrictName?: string | null;
  Note?: string | null;
  /** The attachments, as a JSON text. */
  Files?: string | null;
  /** The code of the period after which the service values it again by itself. */
  ValuationPeriod?: Code;
  /** Shown in place of the valuation while `HasStatementValue` is set. */
  SaleStatementValue?: Figure;
  RentStatementValue?: Figure;
  /** The price or rent that was really paid, as the owner reported it. */
  SalesValue?: Figure;
  RentValue?: Figure;
  StatementDate?: string | null;
  StatusChangeDate?: string | null;
}

/** The valuation queue's answer, both when it is sent a property and at each poll. */
export interface ValuationQueueAnswer {
  PropertyId?: number | null;
  IsValuated?: boolean | null;
}

/** The street at a commercial property's point. */
export interface StreetBufferAnswer {
  /** A reference system and a geometry in WKT, with ";" between them. */
  ShapeGeometryBuffer?: string | null;
}
