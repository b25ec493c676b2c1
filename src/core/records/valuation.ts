/** One method's result for a property. Amounts are in `CurrencyId`; rents are monthly. */
export interface ValuationRecord {
  ValuationId: number;
  PropertyId: number;
  UniqueId: string;
  /** 80 is the summary, which repeats the method that the service chose. */
  ValuationMethod: number;
  /** On the summary: the methods chosen. Without one for rent, that of the sale value counts. */
  OriginalMethod?: number | null;
  OriginalMethodRent?: number | null;
  /** The method's name, in Turkish. */
  Description: string;
  IsReport: boolean;
  IsSelected: boolean;
  IsSelectedRent: boolean;
  Value: number;
  ValueMin: number;
  ValueMax: number;
  RentValue: number;
  RentValueMin: number;
  RentValueMax: number;
  CurrencyId: number;
  CreateDate: string;
  /** Whether the result passed the service's consistency checks, and its score from 0 to 100. */
  QualityControl: boolean;
  QualityControlRent: boolean;
  QualityControlScore: number;
  QualityControlScoreRent: number;
  /** The years in which the rent pays the value back. */
  YearsOfRoiMin: number;
  YearsOfRoiMax: number;
  /** Percentages. */
  StandardDeviation: number;
  StandardDeviationRent: number;
}

/** A past result. */
export interface ValuationHistoryEntry
  extends Pick<
    ValuationRecord,
    'IsSelected' | 'IsSelectedRent' | 'Value' | 'ValueMin' | 'RentValue' | 'RentValueMin' | 'CurrencyId'
  > {
  Date: string;
}

export interface ValuationHistoryAnswer {
  /** The latest last. */
  History?: ValuationHistoryEntry[] | null;
}

/** A listing that a method compared the property with. */
export interface MethodComparable {
  /** 1 for sale, 2 for rent. */
  PropertyPriceTypeId: number;
  /** In the currency of the method's result. */
  AdjustedPrice: number;
  Lat: number | string;
  Long: number | string;
  /** In metres. */
  Distance?: number | null;
  /** Days on the market. */
  Time?: number | null;
  DistrictName?: string | null;
  BrutArea?: number | null;
  /** A name, which may be a dictionary key. */
  PropertyType?: string | null;
  /** The rest is housing's. The service spells the bathrooms either way. */
  Bahtroom?: number | null;
  Bathroom?: number | null;
  Age?: number | null;
  FloorSegment?: string | number | null;
}

/** A report that was ordered for a property. */
export interface ReportRecord {
  TasinmazDegeriId: number | string;
  /** 100 is ready, 40 failed and 10 being prepared. It may come as a text. */
  Status: number | string;
  /** May be a dictionary key. */
  Name: string;
  CreateDate: string;
}
