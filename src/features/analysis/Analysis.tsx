import { View } from 'react-native';
import { sharedStyles } from '@/components';
import { useLanguageContext } from '@/contexts';
import { bottomTab } from '@/core/options';
import { MainHeader } from '@/features/search';
import { headerHeightOf, StickyHeader } from './header/StickyHeader';
import { AnalysisActions } from './screen/AnalysisActions';
import { useAnalysisChoices } from './screen/choices';
import { tabRegistry } from './screen/tabRegistry';
import { useActiveTab } from './screen/useActiveTab';
import { HeaderHeightContext } from './screen/useAnalysisScroll';
import { useRouteRequests } from './screen/useRouteRequests';

/** Analyses the place that the map shows. Each tab sends its own requests. */
export function Analysis() {
  const { t } = useLanguageContext();
  const { tabs, activeTab, selectTab } = useActiveTab();
  const choices = useAnalysisChoices(activeTab);
  useRouteRequests(selectTab, choices);

  const { Content, Rows } = tabRegistry[activeTab];
  const hasFoldingRow = activeTab === 'comparable' || (activeTab === 'trend' && choices.trend.hasKindRow);

  return (
    <View testID="analysis" style={sharedStyles.flex1}>
      <MainHeader title={bottomTab(t, 'analysis').label} />
      <View style={sharedStyles.flex1}>
        <StickyHeader tabs={tabs} activeTab={activeTab} selectTab={selectTab}>
          <Rows {...choices} />
        </StickyHeader>
        <HeaderHeightContext value={headerHeightOf(hasFoldingRow)}>
          <Content {...choices} />
        </HeaderHeightContext>
      </View>
      {activeTab !== 'comparable' && <AnalysisActions tab={activeTab} choices={choices} />}
    </View>
  );
}
