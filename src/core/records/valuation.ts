/** One method's result for a property. Amounts are in `CurrencyId`; rents are monthly. */
export interface ValuationRecord {
  ValuationId: number;
  PropertyId: number;
  UniqueId?: string | null;
  /** 80 is the summary, which repeats the result of the method that the service chose. */
  ValuationMethod?: number | null;
  /** The method that the service chose. Only the summary has this field and the next. */
  OriginalMethod?: number | null;
  /** The method that the service chose for the rent. If it is missing, `OriginalMethod` applies to the rent too. */
  OriginalMethodRent?: number | null;
  /** The method's name, in Turkish. */
  Description?: string | null;
  IsReport?: boolean | null;
  IsSelected?: boolean | null;
  IsSelectedRent?: boolean | null;
  Value?: number | null;
  ValueMin?: number | null;
  ValueMax?: number | null;
  RentValue?: number | null;
  RentValueMin?: number | null;
  RentValueMax?: number | null;
  CurrencyId?: number | null;
  CreateDate?: string | null;
  /** Whether the result passed the service's consistency checks, and its score from 0 to 100. */
  QualityControl?: boolean | null;
  QualityControlRent?: boolean | null;
  QualityControlScore?: number | null;
  QualityControlScoreRent?: number | null;
  /** The years in which the rent pays the value back. */
  YearsOfRoiMin?: number | null;
  YearsOfRoiMax?: number | null;
  /** Percentages. */
  StandardDeviation?: number | null;
  StandardDeviationRent?: number | null;
}

/** A past result. */
export interface ValuationHistoryEntry
  extends Pick<
    ValuationRecord,
    'IsSelected' | 'IsSelectedRent' | 'Value' | 'ValueMin' | 'RentValue' | 'RentValueMin' | 'CurrencyId'
  > {
  Date?: string | null;
}

export interface ValuationHistoryAnswer {
  /** From the oldest to the latest. */
  History?: ValuationHistoryEntry[] | null;
}

/** A listing that a method compared the property with. */
export interface MethodComparable {
  /** 1 for sale, 2 for rent. */
  PropertyPriceTypeId?: number | null;
  /** In the currency of the method's result. */
  AdjustedPrice?: number | null;
  Lat?: number | string | null;
  Long?: number | string | null;
  /** In metres. */
  Distance?: number | null;
  /** Days on the market. */
  Time?: number | null;
  DistrictName?: string | null;
  BrutArea?: number | null;
  /** The type's name, which may be a text key of the language files. */
  PropertyType?: string | null;
  /** Only housing has the remaining fields. The bathrooms come as `Bahtroom` or as `Bathroom`. */
  Bahtroom?: number | null;
  Bathroom?: number | null;
  Age?: number | null;
  FloorSegment?: string | number | null;
}

/** A report that was ordered for a property. */
export interface ReportRecord {
  TasinmazDegeriId: number | string;
  /** 100 is ready, 40 failed and 10 being prepared. It may come as a text. */
  Status?: number | string | null;
  /** The report's name, which may be a text key of the language files. */
  Name?: string | null;
  CreateDate?: string | null;
}
