import { Animation, NoData, Panel } from '@/components';
import { useLanguageContext, useMapContext } from '@/contexts';
import { Levels } from '@/core/reference';
import { useQueryRadius } from '../query/useQueryRadius';
import { AnalysisPage } from '../screen/AnalysisPage';
import type { AnalysisChoices } from '../screen/choices';
import { subTabRegistry } from './subTabRegistry';
import { TrendFilterModal } from './TrendFilterModal';
import { hasTrendData } from './trendQuery';
import { useTrend } from './useTrend';

const INITIAL_RADIUS = 500;
const LOADER_MS = 18_000;

/**
 * How prices, rents, yields and stock develop at the map's place. The sub-tabs share one answer of the service. Only
 * the investment scores and the registered sales are loaded by their own sub-tabs.
 */
export function Trend({ trend: choices }: AnalysisChoices) {
  const { selection, subTab } = choices;
  const { t } = useLanguageContext();
  const { activeLevel } = useMapContext();
  const [radius, setRadius] = useQueryRadius(INITIAL_RADIUS);
  const { data: trend, ...progress } = useTrend(selection, radius, choices.filterRevision);
  const SubTab = subTabRegistry[subTab];

  const content =
    trend && hasTrendData(trend, activeLevel, selection) ? (
      <SubTab trend={trend} selection={selection} />
    ) : (
      <NoData backButton text={t.locale.value_error} />
    );

  return (
    <>
      <AnalysisPage progress={progress} hasAnswer={!!trend} layoutKey={`${selection.realEstate.value} ${subTab}`}>
        {progress.isLoading ? (
          <Panel>
            <Animation title={t.locale.trend_data_get} type="trend" loadingDuration={LOADER_MS} />
          </Panel>
        ) : (
          content
        )}
      </AnalysisPage>
      <TrendFilterModal
        choices={choices}
        radius={activeLevel === Levels.Point ? radius : undefined}
        setRadius={setRadius}
      />
    </>
  );
}
