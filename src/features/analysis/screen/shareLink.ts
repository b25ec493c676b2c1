/*
 * Builds links to the web site's pages about a place. A link consists of the language, the word
 * for analysis, the place, and closing words that depend on the tab. `analysisLink` picks the
 * closing words and translates them, and `areaLink` joins the parts and drops the empty ones, so
 * the helpers may return gaps.
 */
import { getLanguageCodeForShare, slugify, url } from '@/core/links';
import type { AnalysisRouteParams } from '@/core/navigation';
import type { LanguageOption } from '@/core/options';
import { Levels } from '@/core/reference';
import type { LanguageFile } from '@/locales';
import type { MapPlace } from '../query/mapPlace';
import { RealEstate, type TrendStatus } from '../trend/trendOptions';
import { kindOfCategory, statusOfTrendType } from './routeWords';
import type { AnalysisTabValue } from './tabLevels';

type Word = 'analysis' | Exclude<AnalysisTabValue, 'comparable'> | TrendStatus | RealEstate;

/**
 * The nested `Record` makes the compiler demand a translation for every word and language.
 * `routeWords` has its own lists for reading links, so a word changed here must still be
 * recognised there.
 */
const words: Record<Word, Record<LanguageOption['code'], string>> = {
  analysis: { tr: 'analiz', en: 'analysis', es: 'analisis', pt: 'analise' },
  trend: { tr: 'endeks', en: 'index', es: 'indice', pt: 'indice' },
  demography: { tr: 'demografi', en: 'demography', es: 'demografia', pt: 'demografia' },
  vote: { tr: 'secim', en: 'election', es: 'elecciones', pt: 'eleicoes' },
  sale: { tr: 'satilik', en: 'for-sale', es: 'venta', pt: 'para-vender' },
  rent: { tr: 'kiralik', en: 'for-rent', es: 'alquiler', pt: 'para-alugar' },
  [RealEstate.Housing]: { tr: 'konut', en: 'house', es: 'casa', pt: 'casa' },
  [RealEstate.Commercial]: { tr: 'ticari', en: 'commercial', es: 'comercial', pt: 'comercial' },
  [RealEstate.Plot]: { tr: 'arsa', en: 'plot', es: 'parcela', pt: 'lote' },
  [RealEstate.Field]: { tr: 'arazi', en: 'land', es: 'terreno', pt: 'terreno' },
};

export interface SharedAnalysis {
  place: MapPlace;
  tab: AnalysisTabValue;
  trend: { status: TrendStatus; realEstate: RealEstate };
  hasElection: boolean;
  params: AnalysisRouteParams;
}

function placeSegments({ activeLevel, country, city, county, district, block, parcel, point }: MapPlace): string[] {
  // Levels without a crumb give an empty segment, which `areaLink` drops.
  if (activeLevel !== Levels.Point) {
    return [country, city, county, district, block, parcel].map((crumb) => slugify(crumb?.label ?? ''));
  }
  const at = point?.coordinate;
  // The commas replace decimal points only; the semicolon separates the two numbers. Latitude 41.5
  // and longitude -29.25 give `l/41,5;-29,25`.
  return ['l', at ? `${at.latitude};${at.longitude}`.replaceAll('.', ',') : ''];
}

/**
 * Picks the words after the place. A rented commercial property on the trend tab gives
 * `endeks/kiralik/ticari` in Turkish.
 */
function closingWords(t: LanguageFile, { tab, trend, hasElection, params }: SharedAnalysis): (Word | undefined)[] {
  if (tab === 'trend') return [tab, trend.status, trend.realEstate];
  if (tab === 'demography' || (tab === 'vote' && hasElection)) return [tab];

  // Ignores `type`, which the navigator adds to this screen's parameters when the user leaves the screen.
  const hasParams = Object.keys(params).some((name) => name !== 'type');
  // Reached by the comparables tab, and by the elections tab when no election is selected. The
  // words then come from the parameters that the screen was opened with, and a missing `trendtype`
  // counts as sale.
  const choices = hasParams ? [statusOfTrendType(params.trendtype), kindOfCategory(t, params.trendcategory)] : [];
  return [tab === 'vote' ? tab : undefined, ...choices];
}

/** The link to one of the web site's pages about a place. The closing segments say which page. */
export function areaLink(language: LanguageOption, place: MapPlace, closing: (string | undefined)[]): string {
  const opening = [getLanguageCodeForShare(language.value), words.analysis[language.code]];
  // `url` is put directly in front, without a slash in between, so it has to end with one.
  return url + [...opening, ...placeSegments(place), ...closing].filter(Boolean).join('/');
}

/** The web site's page for the same place, tab and choices. */
export function analysisLink(t: LanguageFile, language: LanguageOption, analysis: SharedAnalysis): string {
  // The words follow the link's language, while `t` serves only to recognise labels in the
  // parameters.
  const closing = closingWords(t, analysis).map((word) => word && words[word][language.code]);
  return areaLink(language, analysis.place, closing);
}
