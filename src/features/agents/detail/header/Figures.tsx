/*
 * Shows the market figures of the agent's first region for one kind of property at a time. The
 * chosen kind, `saleMedian`, lives in the profile state: a pill sets it, and its `key…` fields
 * then name the region and count fields to read. The pill of the current kind is disabled.
 */
import { StyleSheet, View } from 'react-native';
import { PillButton, Text } from '@/components';
import { useLanguageContext, usePriceText, useThemeContext } from '@/contexts';
import { marketingTimeBand } from '@/core/domain/agents';
import { offeredOptions } from '../regions';
import type { AgentProfileState } from '../useAgentProfile';

/** The kinds of property that the agent sells in their first region, and the figures of the chosen kind. */
export function Figures({ profile }: { profile: AgentProfileState }) {
  const { regions, comparables, saleMedian, setSaleMedian } = profile;
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();
  const priceText = usePriceText();
  const region = regions[0]?.properties;
  // There is nothing to show until the profile has both a region and a chosen kind, and the reads
  // below rely on both.
  if (!region || !saleMedian) return null;

  const days = region[saleMedian.keyTime];
  // A missing or zero price hides its line, and a negative one shows "-". The conditions below end
  // in `null` instead of using `&&`, since a bare 0 outside a `Text` is an error in React Native.
  const price = region[saleMedian.keyMedian];
  // The number of sales comes from `comparables` and not from the region, so this line can be
  // absent while the other two are shown.
  const sales = comparables?.count?.[saleMedian.keyCount];

  return (
    <>
      <View style={styles.pills}>
        {offeredOptions(region).map((option) => (
          <PillButton
            key={option.category}
            title={t.locale[option.label]}
            size="small"
            icon={false}
            lineColor={colors.tavorinBlue}
            disabled={option === saleMedian}
            onPress={() => setSaleMedian(option)}
          />
        ))}
      </View>
      {days ? <Figure label={t.locale.opportunity_pill43} value={marketingTimeBand(t, days)} /> : null}
      {price ? (
        <Figure label={t.locale.opportunity_pill44} value={price > 0 ? priceText(price, region.CurrencyId) : '-'} />
      ) : null}
      {sales ? (
        <Figure label={t.locale.last_3_months} value={sales > 0 ? `${sales} ${t.locale.transactions}` : '-'} />
      ) : null}
    </>
  );
}

function Figure({ label, value }: { label: string; value: string }) {
  const { colors } = useThemeContext();

  return (
    <Text color={colors.textLight}>
      {label}: <Text weight="semiBold">{value}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({ pills: { flexDirection: 'row', flexWrap: 'wrap' } });
