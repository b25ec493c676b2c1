import type { IconName } from '@/core/icons';
import { getLanguageCodeForShare, slugify } from '@/core/links';
import { LandType } from '@/core/options';
import type { ValuationListItem } from '@/core/records/valuationList';
import { squareMeters, ValuationType } from '@/core/reference';
import { settings } from '@/core/settings';
import type { TextKey } from '@/locales';

const LAND_TYPES: number[] = [LandType.Field, LandType.Vineyard];

export function categoryKey({ PropertyCategory, Type }: ValuationListItem): TextKey {
  if (PropertyCategory === ValuationType.Housing) return 'valuation_res';
  if (PropertyCategory === ValuationType.Commercial) return 'proCommercial';
  return PropertyCategory === ValuationType.LandPlot && LAND_TYPES.includes(Type ?? 0)
    ? 'valuation_land'
    : 'valuation_plot';
}

export interface ValueRange {
  min: number;
  max: number;
  currencyId: number | null | undefined;
  /** Whether the value has risen or fallen since the previous result. The property's page shows the same arrow. */
  change: 'up' | 'down' | undefined;
}

/** Returns undefined until the property is valued, or if its result lacks a figure or failed the service's checks. */
export function valueRange(item: ValuationListItem, isRent: boolean): ValueRange | undefined {
  const { IsValuated, FinalValuation: final, PreviousValuation: previous } = item;
  if (!IsValuated || !final) return undefined;
  if (!(isRent ? (final.RentQualityControl ?? final.QualityControlRent) : final.QualityControl)) return undefined;

  const [min, max] = isRent ? [final.RentValueMin, final.RentValueMax] : [final.ValueMin, final.ValueMax];
  if (typeof min !== 'number' || typeof max !== 'number') return undefined;
  const values = isRent ? [final.RentValue, previous?.RentValue] : [final.Value, previous?.Value];
  const minima = [min, isRent ? previous?.RentValueMin : previous?.ValueMin];
  // If either value is missing, the lower ends of the two ranges show the direction instead.
  const [latest, before] = values.every((value) => typeof value === 'number') ? values : minima;
  const difference = latest && before ? latest - before : 0;
  const direction = difference > 0 ? 'up' : 'down';
  return {
    min,
    max,
    currencyId: final.CurrencyId,
    change: difference ? direction : undefined,
  };
}

/** The figures on a card's last line. */
export function valuationFigures({ Room, LivingRoom, BathRoom, Area }: ValuationListItem, withBathrooms: boolean) {
  const figures: [IconName, number | false | null | undefined, unit?: string][] = [
    ['room', Room],
    ['couch', LivingRoom],
    ['bath', withBathrooms && BathRoom],
    ['ruler-combined', Area, ` ${squareMeters}`],
  ];
  return figures.flatMap(([icon, value, unit = '']) => (value ? { icon, text: `${value}${unit}` } : []));
}

/** Returns a valuation's link, which always leads to the production site, whatever the build's environment. */
export function valuationLink({ Id, Address }: ValuationListItem, language: number): string {
  return [
    settings.productionWebsiteUrl,
    getLanguageCodeForShare(language),
    'properties',
    Id,
    slugify(Address ?? ''),
  ].join('/');
}

/** Whether a row is a divider, for lists that have dividers among their cards. */
export const isDivider = (row: object) => 'type' in row && row.type === 'divider';
