import type { AnalysisRouteParams } from '@/core/navigation';
import type { SelectOption } from '@/core/options';
import { Countries, Levels } from '@/core/reference';
import type { LanguageFile } from '@/locales';

/** A tab's identity everywhere: in route parameters, in the map's `activeSubTab` and in shared links. */
export type AnalysisTabValue = NonNullable<AnalysisRouteParams['activeTab']>;
export type AnalysisTab = SelectOption<AnalysisTabValue>;

type Level = Levels | undefined;

const isAboveCities = (level: Level) => level === Levels.World || level === Levels.Country;

/** All the tabs that Turkey has. Those without data at this level are disabled. */
const analysisTabList = ({ locale }: LanguageFile, level: Level): AnalysisTab[] => [
  { value: 'trend', label: locale.index },
  { value: 'demography', label: locale.layout_menu2, isDisabled: level === Levels.World },
  { value: 'vote', label: locale.layout_menu3, isDisabled: isAboveCities(level) },
  { value: 'comparable', label: locale.layout_menu51, isDisabled: level !== Levels.Point },
];

/** Outside Turkey there are no election results. */
const analysisTabListInternational = (t: LanguageFile, level: Level) =>
  analysisTabList(t, level).filter(({ value }) => value !== 'vote');

/** The tabs that the screen shows. For a country or the whole world, the disabled tabs are left out. */
export function levelToAnalysisTabList(level: Level, t: LanguageFile, countryId: number | undefined): AnalysisTab[] {
  const tabs = (countryId === Countries.Turkey ? analysisTabList : analysisTabListInternational)(t, level);
  return isAboveCities(level) ? tabs.filter(({ isDisabled }) => !isDisabled) : tabs;
}

/** Returns the tab. If it is for comparables or elections and the map's place has none, returns the trend tab. */
export function tabAtLevel(tab: AnalysisTabValue, level: Level, countryId: number | undefined): AnalysisTabValue {
  const hasElections = !isAboveCities(level) && countryId === Countries.Turkey;
  const isOut = (tab === 'comparable' && level !== Levels.Point) || (tab === 'vote' && !hasElections);
  return isOut ? 'trend' : tab;
}

/**
 * Another screen may have named a tab in the map's `activeSubTab`, which is passed as `remembered`. Returns that tab,
 * or the trend tab if `remembered` is empty. Returns `undefined` if `remembered` names no tab that can be shown here:
 * the CRM hub keeps the names of its own tabs in `activeSubTab` too.
 */
export function restoredTab(tabs: readonly AnalysisTab[], remembered: string): AnalysisTabValue | undefined {
  return remembered ? tabs.find(({ value, isDisabled }) => value === remembered && !isDisabled)?.value : 'trend';
}
