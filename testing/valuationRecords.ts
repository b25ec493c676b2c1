import type { ValuationRecord } from '@/core/records/valuation';

/** A method's result in lira that passed its checks, and that nobody has chosen. */
export const resultWith = (fields: Partial<ValuationRecord> = {}): ValuationRecord => ({
  ...{ ValuationId: 1, PropertyId: 7, UniqueId: 'a', ValuationMethod: 90, Description: 'Dar Piyasa', IsReport: false },
  ...{ IsSelected: false, IsSelectedRent: false, CurrencyId: 1, CreateDate: '2024-03-10T09:00:00' },
  ...{
    Value: 1_000_000,
    ValueMin: 900_000,
    ValueMax: 1_100_000,
    RentValue: 5000,
    RentValueMin: 4000,
    RentValueMax: 6000,
  },
  ...{ QualityControl: true, QualityControlRent: true, QualityControlScore: 85, QualityControlScoreRent: 70 },
  ...{ YearsOfRoiMin: 15, YearsOfRoiMax: 18, StandardDeviation: 5, StandardDeviationRent: 8 },
  ...fields,
});
