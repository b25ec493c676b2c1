import { View } from 'react-native';
import { AnimatedActionButton, PlaceList, sharedStyles, useTabActions, ValuationCard } from '@/components';
import { useLanguageContext, useMapContext, useOnSignOut, useThemeContext, useUserContext } from '@/contexts';
import { valuationTabList } from '@/core/actions';
import { PriceType } from '@/core/domain/listings';
import { showMessage } from '@/core/messages';
import { useScreenParams } from '@/core/navigation';
import { bottomTab } from '@/core/options';
import { useStateAbout } from '@/core/useStateAbout';
import { FilterContactField } from '@/features/contacts';
import { MainHeader } from '@/features/search';
import { valuationsRealEstateList } from './options';
import { useValuations } from './useValuations';
import { choicesOf, NOTHING_CHOSEN, valuationFilter, valuationListFilter, withKind } from './valuationFilter';

/** The user's own valued properties in the place that the map shows. */
export function Valuations() {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();
  const { isLogin, location } = useUserContext();
  const { country } = useMapContext();
  const actions = useTabActions('valuation');

  const { seeAllAt } = useScreenParams('Valuations');
  const [choices, setChoices] = useStateAbout(seeAllAt, () => NOTHING_CHOSEN);
  useOnSignOut(() => setChoices(NOTHING_CHOSEN));

  const { kind } = choices;
  const subject = { countryId: country?.id, isLogin };
  const filter = valuationFilter(t, choices, subject);
  const list = useValuations(valuationListFilter(kind, filter));

  const showFailure = () => showMessage({ message: t.locale.support_error, type: 'default' });

  return (
    <View testID="valuations" style={sharedStyles.flex1}>
      <MainHeader title={bottomTab(t, 'valuations').label} />
      <PlaceList
        list={list}
        tabs={{
          list: valuationsRealEstateList(t),
          searchType: { value: kind },
          setSearchType: ({ value }) => setChoices(withKind(choices, value)),
          lineColor: colors.tavorinRed,
        }}
        filter={{
          options: filter,
          setOptions: (applied) => setChoices(choicesOf(kind, applied)),
          ContactField: FilterContactField,
          // `roomKind` is not set, so the filter fetches no room options: this list has its own codes for room counts.
          rules: { defaults: valuationFilter(t, { ...NOTHING_CHOSEN, kind }, subject) },
        }}
        placeholder="valuationCard"
        noDataText={
          isLogin ? `${t.locale.portfolio_error1} ${t.locale.portfolio_error2}` : t.locale.portfolio_error_nologin
        }
        renderRow={(item) => (
          <ValuationCard item={item} isRent={choices.priceType === PriceType.Rent} onDeleteFailed={showFailure} />
        )}
      />
      <AnimatedActionButton {...valuationTabList(t, colors, actions, isLogin, location)} />
    </View>
  );
}
