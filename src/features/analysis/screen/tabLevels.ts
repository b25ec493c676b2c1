import type { AnalysisRouteParams } from '@/core/navigation';
import type { SelectOption } from '@/core/options';
import { Countries, Levels } from '@/core/reference';
import type { LanguageFile } from '@/locales';

/** A tab's identity everywhere: in route parameters, in the map's `activeSubTab` and in shared links. */
export type AnalysisTabValue = NonNullable<AnalysisRouteParams['activeTab']>;
export type AnalysisTab = SelectOption<AnalysisTabValue>;

type Level = Levels | undefined;

const isAboveCities = (level: Level) => level === Levels.World || level === Levels.Country;

export function levelToAnalysisTabList(level: Level, t: LanguageFile, countryId: number | undefined): AnalysisTab[] {
  const trend: AnalysisTab = { value: 'trend', label: t.locale.index };
  const demography: AnalysisTab = { value: 'demography', label: t.locale.layout_menu2 };
  if (isAboveCities(level)) return level === Levels.World ? [trend] : [trend, demography];

  const vote: AnalysisTab[] = countryId === Countries.Turkey ? [{ value: 'vote', label: t.locale.layout_menu3 }] : [];
  return [
    trend,
    demography,
    ...vote,
    { value: 'comparable', label: t.locale.layout_menu51, isDisabled: level !== Levels.Point },
  ];
}

/** A tab that the map's place has nothing for gives way to the trend. */
export function tabAtLevel(tab: AnalysisTabValue, level: Level, countryId: number | undefined): AnalysisTabValue {
  const hasElections = !isAboveCities(level) && countryId === Countries.Turkey;
  const isOut = (tab === 'comparable' && level !== Levels.Point) || (tab === 'vote' && !hasElections);
  return isOut ? 'trend' : tab;
}

/** Other screens name the tab to show through the map's `activeSubTab`, which the CRM hub also uses for its own. */
export function restoredTab(tabs: readonly AnalysisTab[], remembered: string): AnalysisTabValue | undefined {
  return remembered ? tabs.find(({ value, isDisabled }) => value === remembered && !isDisabled)?.value : 'trend';
}
