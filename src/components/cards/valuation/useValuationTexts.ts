import { useLanguageContext, usePriceText, useThemeContext } from '@/contexts';
import { formatDate, formatDateString } from '@/core/format';
import type { ValuationListItem } from '@/core/records/valuationList';
import { NUMERIC_DATE } from '../propertyCardStyles';
import { spokenFigures } from '../spokenFigures';
import { contactBadges } from './ValuationBadges';
import { categoryKey, valuationFigures, valueRange } from './valuationFacts';

/** What a valuation's card shows beside its name. */
export function useValuationTexts(item: ValuationListItem, isRent: boolean, inCallout: boolean) {
  const { isSmallPhone } = useThemeContext();
  const { t, language } = useLanguageContext();
  const priceText = usePriceText();

  const range = valueRange(item, isRent);
  const state = item.IsValuated ? t.locale.valuation_error_nodata_p1 : `${t.locale.valuation_ready}...`;
  const date = item.FinalValuation?.CreateDate ?? item.CreateDate;
  const texts = {
    category: t.locale[categoryKey(item)],
    value: range ? `${priceText(range.min, range.currencyId)} - ${priceText(range.max, range.currencyId)}` : state,
    place: [item.DistrictName, item.CountyName, item.CityName].filter(Boolean).join(', '),
    date: date ? formatDateString(formatDate(date), language, NUMERIC_DATE) : '',
  };
  const figures = valuationFigures(item, !isSmallPhone && !inCallout);
  const contacts = contactBadges(item.Contacts ?? [], t);
  const reportCount = item.ReportStatus?.[0]?.Count ?? 0;

  return {
    ...texts,
    change: range?.change,
    figures,
    contacts,
    reportCount,
    /** All of it in its order, for screen readers. */
    spoken: [
      ...Object.values(texts),
      ...spokenFigures(figures, t),
      ...contacts.map(({ text }) => text),
      reportCount > 0 && `${t.locale.valuation_report}: ${reportCount}`,
    ]
      .filter(Boolean)
      .join(', '),
  };
}

export type ValuationTexts = ReturnType<typeof useValuationTexts>;
