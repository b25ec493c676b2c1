import { decimalToInteger, formatPiece } from '@/core/format';
import type { TrendRegionRow } from '@/core/records/trend';
import { squareMeters } from '@/core/reference';
import { type Notation, todaysPrice } from './notation';
import type { TrendSelection } from './trendFilter';
import { isLand, sideOf } from './trendOptions';

export interface AverageRow {
  label: string;
  value: string;
  unit: string;
}

/** The place's own figures, in the order of the card. Land has no buildings and no rent to tell of. */
export function averagesTableList(
  row: TrendRegionRow,
  { realEstate, status }: TrendSelection,
  notation: Notation,
): AverageRow[] {
  const { locale } = notation.t;
  const { side, priceWord } = sideOf(status.value, notation.t);

  const plain = (label: string, value: number | string | null | undefined, unit: string) => ({
    label,
    value: String(value ?? ''),
    unit,
  });
  function price(label: string, amount: number | null | undefined, per = `/${squareMeters}`) {
    const { figure, symbol } = todaysPrice(notation, row, amount);
    return plain(`${label} ${priceWord}`, figure, symbol + per);
  }

  const unitPrice = price(locale.value_unit, row[`UnitPriceFor${side}`]);
  const range = [
    price(locale.value_unitmin, row[`MinUnitPriceFor${side}`]),
    price(locale.value_unitmax, row[`MaxUnitPriceFor${side}`]),
  ];
  const market = [
    plain(`${locale.value_average_2} ${locale.value_stock}`, row[`ListingPeriodFor${side}`], locale.day),
    plain(locale.value_stock_count, formatPiece(row[`CountFor${side}`], notation.language), locale.Adet),
  ];
  const stockChange = plain(locale.value_stock_change, decimalToInteger(row[`StockChange${side}`]), '%');
  if (isLand(realEstate.value)) return [unitPrice, ...range, ...market, stockChange];

  return [
    unitPrice,
    plain(locale.value_gross_area, row[`ComparableAreaFor${side}`], squareMeters),
    price(locale.value_average_2, row[`PriceFor${side}`], ''),
    plain(locale.value_yield, row.Yield ? row.Yield.toFixed(2) : 0, '%'),
    plain(locale.value_return_time, row.Amortization, locale.yıl),
    ...range,
    plain(locale.value_age, row[`AverageAgeFor${side}`], locale.yıl),
    ...market,
    plain(locale.value_change2212, decimalToInteger(row[`StockRatio${side}`]), '%'),
    stockChange,
  ];
}
