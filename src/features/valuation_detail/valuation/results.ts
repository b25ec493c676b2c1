import type { ValuationRecord } from '@/core/records/valuation';
import type { Colors } from '@/core/theme/palette';

/** The `ValuationMethod` of the summary entry, which repeats the result of the method that the service has chosen. */
export const SUMMARY_METHOD = 80;

/** Reads either the sale or the rent fields of a current or past result, and returns them under common names. */
export function sideOf(result: Partial<ValuationRecord> | undefined, isRent: boolean) {
  const { CurrencyId: currencyId, ...fields } = result ?? {};
  const pick = <Value>(sale: Value, rent: Value) => (isRent ? rent : sale);

  return {
    currencyId,
    isSelected: pick(fields.IsSelected, fields.IsSelectedRent) ?? false,
    value: pick(fields.Value, fields.RentValue) ?? 0,
    min: pick(fields.ValueMin, fields.RentValueMin) ?? 0,
    max: pick(fields.ValueMax, fields.RentValueMax) ?? 0,
    passes: pick(fields.QualityControl, fields.QualityControlRent) ?? false,
    score: pick(fields.QualityControlScore, fields.QualityControlScoreRent) ?? 0,
    deviation: pick(fields.StandardDeviation, fields.StandardDeviationRent),
  };
}

/**
 * The entries that are selected for the sale value or for the rent. If none is selected for the rent, returns those for
 * the sale.
 */
export function selectedOf<Entry extends Partial<ValuationRecord>>(
  entries: readonly Entry[],
  isRent: boolean,
): Entry[] {
  const selected = entries.filter((entry) => sideOf(entry, isRent).isSelected);
  return isRent && selected.length === 0 ? selectedOf(entries, false) : selected;
}

export const selectedResult = (results: readonly ValuationRecord[], isRent = false) => selectedOf(results, isRent)[0];

/** What the property would sell or let for; 0 while that is not known. */
export const estimateOf = (results: readonly ValuationRecord[], isRent: boolean) =>
  sideOf(selectedResult(results, isRent), isRent).value;

export const modeColor = (colors: Colors, isRent: boolean) => (isRent ? colors.tavorinBlue : colors.tavorinRed);
