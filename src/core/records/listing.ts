/** The service sends a position as a number or as decimal text. */
type Degrees = number | string;

/** What a search row and the detail of a listing have in common. */
export interface ListingSummary {
  Title?: string;
  /** The listing's path on the public web site. */
  URL?: string;
  OwnerLogo?: string | null;
  /** A `FromWho` code. */
  FromWhoInt?: number;

  Price?: number;
  /** Read in preference to `Price`. */
  RealtyPrice?: number | null;
  AdjustedPrice?: number | null;
  /** A `Currencies` code. */
  CurrencyId?: number;
  /** 1 for sale, 2 for rent. */
  PropertyPriceTypeId?: number;

  /** A `ValuationType` code. */
  PropertyCategory?: number;
  PropertyTypeId?: number;
  Area?: number;
  /** Read in preference to `Area`. */
  ComparableArea?: number | null;
  Bathroom?: number | null;
  /** The same count under the service's other spelling. */
  Bahtroom?: number | null;
  /** The building height limit, in metres. */
  Gabari?: number | null;
  /** The floor area ratio. */
  Kaks?: number | null;

  CreateDate?: string;
  UpdateDate?: string;
  /** When the advert was last seen online. */
  LastActivityDate?: string;
  ListingActive?: boolean;

  CityName?: string;
  CountyName?: string;
  DistrictName?: string;
  Latitude?: Degrees;
  Longitude?: Degrees;
}

/** A row of the comparable and investment searches. */
export interface ComparableRecord extends ListingSummary {
  TavorinId: number;
  Image?: string | null;
  /** The category within `PropertyCategory`, as the filters code it. */
  PropertyType?: number;
  Room?: number | string | null;
  TotalRooms?: number | string | null;
  LivingRoom?: number | string | null;
  /** From 0 to 100; rows of the investment search have it. */
  InvestmentTotalPoint?: number | null;
  /** The service's other spelling, read in preference to `Longitude`. */
  Longtitude?: Degrees;
}

export interface ComparableSearchResult {
  Data?: ComparableRecord[];
  /** The listings that match, from all sources together. */
  TotalCount?: number;
  /** 0 or absent on the first page means that nothing was found. */
  ItemCount?: number;
  FromWhos?: { FromWhoInt: number; Count: number }[];
  DefaultCurrencyId?: number;
}

/** The service's value range of a listing. Having one makes it an investment listing. */
export interface ListingValuation {
  SaleValueMin?: number;
  SaleValueMax?: number;
  RentValue?: number;
  RentValueMin?: number;
  RentValueMax?: number;
  /** In per cent. */
  Yield?: number | null;
  /** In years. */
  Amortization?: number;
  ValuationDate?: string;
  /** The listing's own when absent. */
  CurrencyId?: number;
}

export interface InvestmentAnalysisRecord {
  /** These five are scores from 0 to 100. */
  InvestmentTotalPoint?: number;
  InvestmentPriceAnalysisPoint?: number;
  RegionalAnalysisTotalPoint?: number;
  InvestmentLocationAnalysisPoint?: number;
  InvestmentStructuralConditionPoint?: number;

  /** These four are signed percentages against similar properties. */
  InvestYield?: number;
  InvestUnitPriceSale?: number;
  InvestPriceComparison?: number;
  InvestUnitPriceRent?: number;

  RegionalAnalysisCountyPoint?: number;
  RegionalAnalysisDistrictPoint?: number;
  RegionalAnalysisCityPoint?: number;

  /** These six are above 0 when the amenity is near. */
  InvestTransportation?: number;
  InvestSchool?: number;
  InvestHealth?: number;
  InvestGreenAreas?: number;
  InvestSportsFacilities?: number;
  InvestEntertainment?: number;

  /** Signed years. */
  InvestAge?: number;
  /** A signed number of facilities. */
  InvestFacilities?: number;
  /** These two are signed percentages. */
  InvestArea?: number;
  InvestUsageStatus?: number;
}

/** The facades, views and facilities that the valuation wizards fill their forms from. */
export type ListingFlag =
  | `Frontage${'North' | 'South' | 'East' | 'West'}`
  | `View${'City' | 'Nature' | 'Lake' | 'Sea' | 'Bosporus'}`
  | `Attribute${'MainRoad' | 'WideRoad' | 'EstateHousing' | 'SportComplex' | 'PlayGround' | 'Elevator' | 'Generator'}`
  | `Attribute${'GateKeeper' | 'Security' | 'HeatIsolation' | 'AirCondition' | 'FirePlace'}`
  | `Attribute${'ParkingArea' | 'SwimmingPool'}${'Outdoor' | 'Indoor'}`;

/** The answer of `listingDetail`, and of the search by a listing's web address. */
export interface ComparableDetailRecord extends ListingSummary, Partial<Record<ListingFlag, boolean>> {
  TavorinId?: number | string;
  PropertyId?: number;
  ComparableId?: number;

  Description?: string;
  /** The advert on its source portal. */
  ListingUrl?: string;
  /** A list, or one text of addresses separated by ";". */
  Images?: string | string[] | null;

  /** The price of a square metre, under two spellings. */
  unitPrice?: number | null;
  UnitPrice?: number | null;
  RealityPrice?: number;
  /** `PropertyPriceTypeId` under a second name. */
  propertyPriceType?: number;

  CountryId?: number;
  CityId?: number;
  CountyId?: number;
  DistrictId?: number;
  CountryName?: string;
  /** The search by web address gives the position under these names. */
  Lat?: Degrees;
  Lon?: Degrees;

  /** The lister's display name. */
  Owner?: string | null;
  /** The lister's personal name. */
  OwnerName?: string | null;
  OwnerTel?: string[] | null;
  OwnerTelMain?: string | null;

  /** The type's name, in Turkish. */
  PropertyType?: string;
  /** The type as the valuation wizards code it. */
  Type?: number;
  Room?: number;
  LivingRoom?: number;
  TotalRooms?: number;
  BathRoom?: number;
  ExtraArea?: number;
  FloorCount?: number;
  /** 0 is the ground floor. */
  FloorNumber?: number | null;
  /** `FloorNumber` and `FloorCount` under second names. */
  Floor?: number;
  TotalFloors?: number;
  Age?: number;
  BuildYear?: number;
  /** 2: the building is from `BuildYear` or before. */
  BuildYearType?: number;
  AttributeDuplex?: boolean;
  AttributeBankCredit?: boolean;
  Attributes?: number[] | null;
  Views?: number[] | null;
  /** The heating's code, under two names. */
  HeatType?: number;
  Heating?: number;
  /** 1 the owner lives there, 2 a tenant, 3 vacant. */
  UsageStatus?: number;

  Valuation?: ListingValuation | null;
  InvestmentAnalysis?: InvestmentAnalysisRecord | null;
  InvestmentScore?: number;
}

export interface PriceHistoryPoint {
  Date: string;
  /** In the listing's currency. */
  Price: number;
}
