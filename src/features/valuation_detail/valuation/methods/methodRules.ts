import type { ValuationRecord } from '@/core/records/valuation';
import type { LanguageFile, TextKey } from '@/locales';
import { SUMMARY_METHOD, sideOf } from '../results';

const LISTED_METHODS = [90, 100, 110, 30, 120, 140, 130, 200];
const MODEL = 'Modelleme';
const LEADING = ['Dar Piyasa', 'Derin Piyasa', 'Yaygın Piyasa', MODEL];

const headings = new Map<string, TextKey>([
  ['Derin Piyasa', 'valuation_trend_market_tr9'],
  ['Dar Piyasa', 'valuation_trend_market'],
  ['Yaygın Piyasa', 'valuation_trend_market_tr10'],
  ['Piyasa Analizi', 'PİYASA ANALİZİ'],
  ['Çarpan Analizi', 'ÇARPAN ANALİZİ'],
  ['Alan Analizi', 'ÇERÇEVE ANALİZİ'],
  ['Çerçeve Analizi', 'ÇERÇEVE ANALİZİ'],
  ['Mahalle Analizi', 'MAHALLE ANALİZİ'],
  ['Konum Analizi', 'KONUM ANALİZİ'],
  ['Gelir Paylaşımı', 'GELİR PAYLAŞIMI'],
]);

export function getHeading({ Description }: ValuationRecord, t: LanguageFile): string {
  return Description === MODEL
    ? 'TAVORIN AI'
    : t.locale[headings.get(Description ?? '') ?? 'valuation_trend_market_tr15'];
}

/** The four leading methods come first, in a fixed order. The others follow in the service's order. */
export function listedMethods(results: readonly ValuationRecord[]): ValuationRecord[] {
  const rank = ({ Description }: ValuationRecord) =>
    Description && LEADING.includes(Description) ? LEADING.indexOf(Description) : LEADING.length;
  return results
    .filter(({ IsReport, ValuationMethod }) => !IsReport && LISTED_METHODS.includes(ValuationMethod ?? 0))
    .sort((a, b) => rank(a) - rank(b));
}

export interface MethodStanding {
  /** "suggested" marks the service's own choice after the owner has chosen another method. */
  mark?: 'selected' | 'suggested';
  canBeChosen: boolean;
}

/** Until the owner chooses a method, the service's choice counts as selected. The summary entry names that choice. */
export function standingOf(
  method: ValuationRecord,
  results: readonly ValuationRecord[],
  isRent: boolean,
): MethodStanding {
  const summary = results.find(({ ValuationMethod }) => ValuationMethod === SUMMARY_METHOD);
  const isDefault = method.ValuationMethod === ((isRent && summary?.OriginalMethodRent) || summary?.OriginalMethod);
  const hasChosen = results.some((result) => result !== summary && sideOf(result, isRent).isSelected);
  const { isSelected, passes } = sideOf(method, isRent);

  if (hasChosen ? isSelected : isDefault) return { mark: 'selected', canBeChosen: false };
  return { mark: isDefault ? 'suggested' : undefined, canBeChosen: passes };
}
