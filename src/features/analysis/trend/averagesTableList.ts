import { decimalToFloat, formatPiece } from '@/core/format';
import type { TrendRegionRow } from '@/core/records/trend';
import { squareMeters } from '@/core/reference';
import { figureText, type Notation, todaysPrice } from './notation';
import type { TrendSelection } from './trendFilter';
import { isLand, sideOf } from './trendOptions';

type Figure = number | null | undefined;

export interface AverageRow {
  label: string;
  value: string;
  unit: string;
}

/** The place's own figures, in the order of the card. Land has no figures about buildings or rent. */
export function averagesTableList(
  row: TrendRegionRow,
  { realEstate, status }: TrendSelection,
  notation: Notation,
): AverageRow[] {
  const { locale } = notation.t;
  const { side, ...titles } = sideOf(status.value, notation.t);

  const plain = (figure: number) => figureText(notation, figure);
  function line(label: string, figure: Figure, unit: string, write = plain): AverageRow {
    return typeof figure === 'number' ? { label, value: write(figure), unit } : { label, value: '-', unit: '' };
  }
  function price(label: string, amount: Figure, per = `/${squareMeters}`) {
    const { figure, symbol } = todaysPrice(notation, row, amount);
    return line(label, amount, symbol + per, () => figure);
  }
  const ratio = (label: string, figure: Figure) => line(label, figure, '%', (share) => decimalToFloat(share));

  const unitPrice = price(titles.averageUnitPrice, row[`UnitPriceFor${side}`]);
  const range = [
    price(titles.minimumUnitPrice, row[`MinUnitPriceFor${side}`]),
    price(titles.maximumUnitPrice, row[`MaxUnitPriceFor${side}`]),
  ];
  const market = [
    line(locale.mean_marketing_duration, row[`ListingPeriodFor${side}`], locale.day),
    line(locale.value_stock_count, row[`CountFor${side}`], locale.Adet, (count) =>
      formatPiece(count, notation.language),
    ),
  ];
  const stockChange = ratio(locale.value_stock_change, row[`StockChange${side}`]);
  if (isLand(realEstate.value)) return [unitPrice, ...range, ...market, stockChange];

  return [
    unitPrice,
    line(locale.value_gross_area, row[`ComparableAreaFor${side}`], squareMeters),
    price(titles.meanPrice, row[`PriceFor${side}`], ''),
    line(locale.value_yield, row.Yield, '%', (percent) => (percent ? figureText(notation, percent, 2) : '0')),
    line(locale.value_return_time, row.Amortization, locale.yıl),
    ...range,
    line(locale.value_age, row[`AverageAgeFor${side}`], locale.yıl),
    ...market,
    ratio(locale.value_change2212, row[`StockRatio${side}`]),
    stockChange,
  ];
}
