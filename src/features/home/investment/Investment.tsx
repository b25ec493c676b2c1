import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { AnimatedActionButton, ComparableCard, PlaceList, sharedStyles, useTabActions } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { investmentTabList } from '@/core/actions';
import { addEventTools, userParameters } from '@/core/analytics';
import { useScreenParams } from '@/core/navigation';
import { bottomTab } from '@/core/options';
import { useStateAbout } from '@/core/useStateAbout';
import { MainHeader } from '@/features/search';
import { BY_INVESTMENT_SCORE, orderOptions } from './investmentFilter';
import { useInvestmentFilter } from './useInvestmentFilter';
import { useInvestments } from './useInvestments';

/** The investment opportunities of the place that the map shows. */
export function Investment() {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();
  const { user, isLogin, location } = useUserContext();
  const actions = useTabActions('investment');
  const { seeAllAt } = useScreenParams('Investment');
  const [sort, setSort] = useStateAbout(seeAllAt, () => BY_INVESTMENT_SCORE);
  const [filter, setFilter] = useInvestmentFilter(seeAllAt);
  const list = useInvestments(filter, sort);

  const reportView = useEffectEvent(() => addEventTools('investment_list_view', userParameters(user)));
  useEffect(() => void reportView(), []);

  return (
    <View testID="investments" style={sharedStyles.flex1}>
      <MainHeader title={bottomTab(t, 'investment').label} />
      <PlaceList
        list={list}
        tabs={{
          list: orderOptions(t),
          searchType: { value: sort },
          setSearchType: ({ value }) => setSort(value),
          lineColor: colors.tavorinRed,
        }}
        filter={{ options: filter, setOptions: setFilter, sort: false }}
        placeholder="valuationCard"
        noDataText={t.locale.not_investment_yet}
        renderRow={(listing) => <ComparableCard item={listing} listMode />}
      />
      <AnimatedActionButton {...investmentTabList(t, colors, actions, isLogin, location)} />
    </View>
  );
}
