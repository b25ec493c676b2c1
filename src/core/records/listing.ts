/** The service sends a position as a number or as decimal text. */
type Degrees = number | string;

/** What a search row and the detail of a listing have in common. */
export interface ListingSummary {
  Title?: string | null;
  /** The listing's path on the public web site. */
  URL?: string | null;
  OwnerLogo?: string | null;
  /** A `FromWho` code. */
  FromWhoInt?: number | null;

  Price?: number | null;
  /** The price to use if there is one; otherwise use `Price`. */
  RealtyPrice?: number | null;
  AdjustedPrice?: number | null;
  /** A `Currencies` code. */
  CurrencyId?: number | null;
  /** 1 for sale, 2 for rent. */
  PropertyPriceTypeId?: number | null;

  /** A `ValuationType` code. */
  PropertyCategory?: number | null;
  PropertyTypeId?: number | null;
  Area?: number | null;
  /** The area to use if there is one; otherwise use `Area`. */
  ComparableArea?: number | null;
  Bathroom?: number | null;
  /** The same count under the service's other spelling. */
  Bahtroom?: number | null;
  /** The building height limit, in metres. */
  Gabari?: number | null;
  /** The floor area ratio. */
  Kaks?: number | null;

  CreateDate?: string | null;
  UpdateDate?: string | null;
  /** When the advert was last seen online. */
  LastActivityDate?: string | null;
  ListingActive?: boolean | null;

  CityName?: string | null;
  CountyName?: string | null;
  DistrictName?: string | null;
  Latitude?: Degrees | null;
  Longitude?: Degrees | null;
}

/** A row of the comparable and investment searches. */
export interface ComparableRecord extends ListingSummary {
  TavorinId: number;
  Image?: string | null;
  /** The type of property within its `PropertyCategory`, as the filters code it. */
  PropertyType?: number | null;
  Room?: number | string | null;
  TotalRooms?: number | string | null;
  LivingRoom?: number | string | null;
  /** From 0 to 100; rows of the investment search have it. */
  InvestmentTotalPoint?: number | null;
  /** The longitude under the service's other spelling. Use it if there is one; otherwise use `Longitude`. */
  Longtitude?: Degrees | null;
}

export interface ComparableSearchResult {
  Data?: ComparableRecord[] | null;
  /** How many listings match. The comparable search ignores the request's `FromWhoInt` in this count. */
  TotalCount?: number | null;
  /** 0 or absent on the first page means that nothing was found. */
  ItemCount?: number | null;
  FromWhos?: { FromWhoInt?: number | null; Count?: number | null }[] | null;
  DefaultCurrencyId?: number | null;
}

/** The value range that the service has calculated for a listing. A listing that has one is an investment listing. */
export interface ListingValuation {
  SaleValueMin?: number | null;
  SaleValueMax?: number | null;
  RentValue?: number | null;
  RentValueMin?: number | null;
  RentValueMax?: number | null;
  /** In per cent. */
  Yield?: number | null;
  /** In years. */
  Amortization?: number | null;
  ValuationDate?: string | null;
  /** The currency of the amounts. If it is missing, they are in the listing's currency. */
  CurrencyId?: number | null;
}

export interface InvestmentAnalysisRecord {
  /** These five are scores from 0 to 100. */
  InvestmentTotalPoint?: number | null;
  InvestmentPriceAnalysisPoint?: number | null;
  RegionalAnalysisTotalPoint?: number | null;
  InvestmentLocationAnalysisPoint?: number | null;
  InvestmentStructuralConditionPoint?: number | null;

  /** These four are signed percentages against similar properties. */
  InvestYield?: number | null;
  InvestUnitPriceSale?: number | null;
  InvestPriceComparison?: number | null;
  InvestUnitPriceRent?: number | null;

  RegionalAnalysisCountyPoint?: number | null;
  RegionalAnalysisDistrictPoint?: number | null;
  RegionalAnalysisCityPoint?: number | null;

  /** These six are above 0 when the amenity is near. */
  InvestTransportation?: number | null;
  InvestSchool?: number | null;
  InvestHealth?: number | null;
  InvestGreenAreas?: number | null;
  InvestSportsFacilities?: number | null;
  InvestEntertainment?: number | null;

  /** How many years older than similar properties it is; negative if it is younger. */
  InvestAge?: number | null;
  /** How many more facilities than similar properties it has; negative if it has fewer. */
  InvestFacilities?: number | null;
  /** These two, again, are signed percentages against similar properties. */
  InvestArea?: number | null;
  InvestUsageStatus?: number | null;
}

/** The facades, views and facilities that the valuation wizards fill their forms from. */
export type ListingFlag =
  | `Frontage${'North' | 'South' | 'East' | 'West'}`
  | `View${'City' | 'Nature' | 'Lake' | 'Sea' | 'Bosporus'}`
  | `Attribute${'MainRoad' | 'WideRoad' | 'EstateHousing' | 'SportComplex' | 'PlayGround' | 'Elevator' | 'Generator'}`
  | `Attribute${'GateKeeper' | 'Security' | 'HeatIsolation' | 'AirCondition' | 'FirePlace'}`
  | `Attribute${'ParkingArea' | 'SwimmingPool'}${'Outdoor' | 'Indoor'}`;

/** The answer of `listingDetail`, and of the search by a listing's web address. */
export interface ComparableDetailRecord extends ListingSummary, Partial<Record<ListingFlag, boolean | null>> {
  TavorinId?: number | string | null;
  PropertyId?: number | null;
  ComparableId?: number | null;

  Description?: string | null;
  /** The advert on its source portal. */
  ListingUrl?: string | null;
  /** A list, or one text of addresses separated by ";". */
  Images?: string | string[] | null;

  /** The price of a square metre, under two spellings. */
  unitPrice?: number | null;
  UnitPrice?: number | null;
  RealityPrice?: number | null;
  /** `PropertyPriceTypeId` under a second name. */
  propertyPriceType?: number | null;

  CountryId?: number | null;
  CityId?: number | null;
  CountyId?: number | null;
  DistrictId?: number | null;
  CountryName?: string | null;
  /** The search by web address gives the position under these names. */
  Lat?: Degrees | null;
  Lon?: Degrees | null;

  /** The lister's display name. */
  Owner?: string | null;
  /** The lister's personal name. */
  OwnerName?: string | null;
  OwnerTel?: string[] | null;
  OwnerTelMain?: string | null;

  /** The type's name, in Turkish. */
  PropertyType?: string | null;
  /** The type as the valuation wizards code it. */
  Type?: number | null;
  Room?: number | null;
  LivingRoom?: number | null;
  TotalRooms?: number | null;
  BathRoom?: number | null;
  ExtraArea?: number | null;
  FloorCount?: number | null;
  /** 0 is the ground floor. */
  FloorNumber?: number | null;
  /** `FloorNumber` and `FloorCount` under second names. */
  Floor?: number | null;
  TotalFloors?: number | null;
  Age?: number | null;
  BuildYear?: number | null;
  /** 2 means that the building was built in `BuildYear` or earlier. */
  BuildYearType?: number | null;
  AttributeDuplex?: boolean | null;
  AttributeBankCredit?: boolean | null;
  Attributes?: number[] | null;
  Views?: number[] | null;
  /** The heating's code, under two names. */
  HeatType?: number | null;
  Heating?: number | null;
  /** 1 the owner lives there, 2 a tenant, 3 vacant. */
  UsageStatus?: number | null;

  Valuation?: ListingValuation | null;
  InvestmentAnalysis?: InvestmentAnalysisRecord | null;
  InvestmentScore?: number | null;
}

/** An entry that comes without its date or its price is dropped when the answer is read. */
export interface PriceHistoryPoint {
  Date: string;
  /** In the listing's currency. */
  Price: number;
}
