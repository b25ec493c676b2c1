import { formatLocaleNumber } from '@/core/format';
import type { LanguageOption } from '@/core/options';
import { squareMeters } from '@/core/reference';
import type { LanguageFile } from '@/locales';
import type { Figure } from './comparedFigures';
import type { FavoriteItemCard } from './favoriteItemCard';

export interface PropertyInfoRow {
  label: string;
  value?: string | number;
  /** Draws a gauge in place of the value. */
  score?: number;
  /** The row is marked if the card leads in this figure. */
  figure?: Figure;
  /** Draws the row semi-bold while it is not marked. A marked row is always bold. */
  isHighlight?: boolean;
  /** If the card leads in this figure, the row also takes the brand colour. */
  isKeyFigure?: boolean;
}

export function getTableData(item: FavoriteItemCard, { locale }: LanguageFile, { isoCode }: LanguageOption) {
  const key = { isHighlight: true, isKeyFigure: true };
  const { InvestYield, BuildingAge, Area } = item;

  const primary: PropertyInfoRow[] = [
    { ...key, label: locale.Fiyat, value: item.FormattedPrice, figure: 'Price' },
    {
      ...key,
      label: locale.thematic_unitprice,
      value: item.FormattedPricePerSquareMeter,
      figure: 'PricePerSquareMeter',
    },
    {
      ...key,
      label: locale.investment_yield,
      value:
        InvestYield === undefined ? '' : `%${formatLocaleNumber(InvestYield, isoCode, { minimumFractionDigits: 2 })}`,
      figure: 'InvestYield',
    },
    {
      label: locale.location,
      value: [item.DistrictName, item.CountyName, item.CityName].map((name) => name || '-').join(', '),
    },
  ];
  const investment: PropertyInfoRow[] = [
    { label: locale.investment_score, score: item.InvestmentScore, figure: 'InvestmentScore', isHighlight: true },
  ];
  const details: PropertyInfoRow[] = [
    { label: locale.alarm_bruarea, value: Area && `${Area} ${squareMeters}`, figure: 'Area' },
    {
      label: locale.YAŞ,
      value: BuildingAge === undefined ? '' : `${BuildingAge} ${locale.years}`,
      figure: 'BuildingAge',
    },
    { label: locale.step2_room, value: item.Room, figure: 'Room' },
    { label: locale.step2_livingroom, value: item.LivingRoom, figure: 'LivingRoom' },
    { label: locale.step2_bathroom, value: item.Bathroom },
  ];
  const point = (label: string, figure: Figure): PropertyInfoRow => ({ label, score: item[figure], figure });
  const analysis = [
    point(locale.LocationAnalysis, 'LocationAnalysisPoint'),
    point(locale.PriceAnalysis, 'PriceAnalysisPoint'),
    point(locale.step3_structural_label, 'StructuralConditionPoint'),
    point(locale.investment_region, 'RegionalAnalysisTotalPoint'),
  ];
  return { primary, investment, details, analysis };
}
