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
