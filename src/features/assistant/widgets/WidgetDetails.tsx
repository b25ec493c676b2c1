import { StyleSheet } from 'react-native';
import { Fact, sharedStyles, Text, View } from '@/components';
import { useLanguageContext, usePriceText, useThemeContext } from '@/contexts';
import { daysOnMarket } from '@/core/domain/listings';
import type { ChatWidget } from '@/core/records/chatThread';
import { getOrdinal } from '@/core/text';
import { featureFacts, type OptionalFact, returnFacts } from './listingFacts';

interface DetailsProps {
  widget: ChatWidget;
  title: string;
}

export function AgentDetails({ widget, title }: DetailsProps) {
  const { colors } = useThemeContext();
  const { locale } = useLanguageContext().t;
  const priceText = usePriceText();
  const { cityName, countyName, allMarketingTime: days, all_Sale_Median: price, currencyId } = widget;

  return (
    <View style={styles.column}>
      <Text weight="semiBold" numberOfLines={1}>
        {title}
      </Text>
      <Text size={13} color={colors.textLight} numberOfLines={1}>
        {[cityName, countyName].filter(Boolean).join(' / ')}
      </Text>
      <Facts
        facts={[
          [
            'calendar-time',
            days && `${locale.agent_point_p1} ${Math.round(days)} ${locale.valuation_trend_market_tr4}`,
          ],
        ]}
      />
      <Facts facts={[['ticket', price && `${locale.agent_point_p} ${priceText(price, currencyId)}`]]} />
    </View>
  );
}

export function ListingDetails({ widget, title }: DetailsProps) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const priceText = usePriceText();
  const { result, unitPrice } = widget;
  const days = result?.LastActivityDate ? daysOnMarket(result) : undefined;

  return (
    <View style={styles.column}>
      <View style={styles.line}>
        <Text weight="semiBold" numberOfLines={1} style={[sharedStyles.flexGrow1, styles.shrink]}>
          {title}
        </Text>
        {days !== undefined ? (
          <View backgroundColor={colors.backgroundDark} style={styles.tag}>
            <Text weight="medium" size={11} color={colors.textLight}>
              {getOrdinal(days, 'day', language)} {t.locale.list_duration}
            </Text>
          </View>
        ) : null}
      </View>
      <Text weight="semiBold" numberOfLines={1}>
        {priceText(result?.RealtyPrice, result?.CurrencyId)}
        {unitPrice ? (
          <Text size={12} color={colors.textLight}>{`  ${priceText(unitPrice, result?.CurrencyId)}/m²`}</Text>
        ) : null}
      </Text>
      <Facts facts={returnFacts(widget, t, language)} />
      <Facts facts={featureFacts(widget, language)} />
    </View>
  );
}

/**
 * The facts that have a value, in one line. If they do not fit, only the first fact is cut, which is usually the
 * longest.
 */
function Facts({ facts }: { facts: OptionalFact[] }) {
  const known = facts.filter(([, text]) => text);

  if (known.length === 0) return null;
  return (
    <View style={[styles.line, styles.facts]}>
      {known.map(([icon, text], index) => (
        <Fact key={icon} icon={icon} text={`${text}`} size={12} style={index === 0 && styles.shrink} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexShrink: 1, alignSelf: 'stretch', justifyContent: 'space-between', gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  facts: { gap: 5 },
  shrink: { flexShrink: 1 },
  tag: {
    alignSelf: 'flex-start',
    marginTop: -8,
    marginRight: -8,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderBottomLeftRadius: 12,
  },
});
