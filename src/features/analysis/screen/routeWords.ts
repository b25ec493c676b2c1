/*
 * Reads the words of a link's parameters and turns them into the property kind, the sale or rent
 * status and the demography choice that they name. Unknown words lead to housing and to sale.
 */
import type { AnalysisRouteParams } from '@/core/navigation';
import type { LanguageFile } from '@/locales';
import { RealEstate, type TrendStatus, trendRealEstateList } from '../trend/trendOptions';

const { Housing, Commercial, Plot, Field } = RealEstate;

/**
 * A `Map` finds only its own entries, whereas a plain object would also answer to inherited names
 * such as `constructor`.
 */
const kindNames = new Map<string, RealEstate>([
  ['house', Housing],
  ['commercial', Commercial],
  ['plot', Plot],
  ['arsa', Plot],
  ['land', Field],
  ['arazi', Field],
]);

/** The words that name each kind of property in a link, in the order in which they are tried. */
const kindWords: [kind: RealEstate, words: string[]][] = [
  [Housing, ['house', 'casa', 'konut']],
  [Commercial, ['ticari', 'comercial', 'commercial']],
  [Plot, ['arsa', 'plot', 'lote', 'parcela']],
  [Field, ['arazi', 'land', 'terreno']],
];

const SALE_WORDS = ['for-sale', 'venta', 'para-vender', 'satilik'];
const RENT_WORDS = ['kiralik', 'para-alugar', 'alquiler', 'for-rent'];
const DEMOGRAPHY_WORDS = ['demography', 'demografia', 'demografi'];

const holdsAny = (text: string, words: string[]) =>
  words.some((word) => text.toLowerCase().includes(word.toLowerCase()));

/** The kind of property that a link's last segment names. */
export function kindOfCategory(t: LanguageFile, trendcategory = ''): RealEstate | undefined {
  const labelsOf = (kind: RealEstate) =>
    trendRealEstateList(t).flatMap((option) => (option.value === kind ? option.label : []));
  // The first kind with a match wins, so `arsa-ticari` gives `Commercial`, which is tried before
  // `Plot`.
  return kindWords.find(([kind, words]) => holdsAny(trendcategory, [...labelsOf(kind), ...words]))?.[0];
}

export function getInitialRealEstateSelection(
  t: LanguageFile,
  { realEstateType = '', trendcategory }: AnalysisRouteParams,
): RealEstate {
  // The exact name comes first, then the words in the category, then housing.
  return kindNames.get(realEstateType.toLowerCase()) ?? kindOfCategory(t, trendcategory) ?? Housing;
}

export function statusOfTrendType(trendtype = ''): TrendStatus {
  // Sale words take precedence: `satilik-kiralik` holds both and gives `sale`.
  return !holdsAny(trendtype, SALE_WORDS) && holdsAny(trendtype, RENT_WORDS) ? 'rent' : 'sale';
}

/**
 * Unlike the other checks, this one needs the whole word in lower case.
 */
export const namesDemography = (indexparam = '') => DEMOGRAPHY_WORDS.includes(indexparam);
