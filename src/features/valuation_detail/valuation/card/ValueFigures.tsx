/*
 * Lays out the figures of one valuation: the headline price with its trend, date and price per
 * square metre, then the cells, the score and the earthquake hazard. cardPrices decides which
 * price leads for a visitor or a signed-in user, and sideOf gives the score and currency for sale
 * or rent. Parts whose data is missing are left out, whereas a price that is not known keeps its
 * place and shows a placeholder. The small components at the end only draw what they are given,
 * apart from the hazard, which works out its own rating.
 */
import { StyleSheet } from 'react-native';
import { Divider, Icon, sharedStyles, Text, Tooltip, TouchableOpacity, View } from '@/components';
import { useLanguageContext, usePriceText, useThemeContext, useUserContext } from '@/contexts';
import { formatTime } from '@/core/format';
import { safeOpenURL } from '@/core/links';
import type { PropertyRecord } from '@/core/records/property';
import type { ValuationRecord } from '@/core/records/valuation';
import { Countries, squareMeters } from '@/core/reference';
import { getRiskScore } from '@/services/geography';
import { sideOf } from '../results';
import { cardPrices, type PeriodPrice } from './cardRules';

interface ValueFiguresProps {
  property: PropertyRecord;
  /**
   * Without a result, the date and the years of return are left out.
   */
  result: ValuationRecord | undefined;
  isRent: boolean;
  /**
   * Undefined means that no arrow is drawn.
   */
  direction: 'up' | 'down' | undefined;
  /** The peak ground acceleration at the property, once it is known. */
  acceleration: number | undefined;
}

/** What the card shows of a usable valuation. */
export function ValueFigures({ property, result, isRent, direction, acceleration }: ValueFiguresProps) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { isLogin } = useUserContext();
  const priceText = usePriceText();
  // Signing in swaps the first two prices: a signed-in user sees "value_per3" in the headline and
  // "value_per1" in the first cell, a visitor the reverse. The upper price stays in the last cell
  // for both.
  const { main, second, upper, perSquareMetre } = cardPrices(property, result, { isRent, isLogin });
  // The currency of the chosen side is applied to every price on the card, including one that the
  // owner has stated on the property.
  const { score, currencyId } = sideOf(result, isRent);
  // Used only when the headline amount is 0. The comparison with false is strict, so a property
  // whose IsValuated is null or undefined gets the dash and not the text about a valuation in
  // progress.
  const noValue = property.IsValuated === false ? `${t.locale.valuation_ready}...` : '-';

  // An amount of 0 means unknown, so the cell keeps its caption and shows a dash. Prices are
  // compact here because up to three cells share the row; the headline has the full form.
  const priceCell = ({ amount, period }: PeriodPrice) => (
    <Cell caption={t.locale[period]} figure={amount ? priceText(amount, currencyId, { isCompact: true }) : '-'} />
  );

  // The !! before the date and the years matters: React Native fails on a bare string or number
  // outside a Text, which an empty date or a 0 would otherwise become. The years need both ends of
  // the range. A score of 0 hides its row, but an acceleration of 0 is a known figure and is
  // shown, which is why that test is against undefined.
  return (
    <>
      <View style={styles.headline}>
        <View style={styles.line}>
          <Text testID="main-price" type="top" numberOfLines={1} adjustsFontSizeToFit style={styles.price}>
            {main.amount ? priceText(main.amount, currencyId) : noValue}
          </Text>
          {direction && (
            <View
              testID={`value-${direction}`}
              backgroundColor={direction === 'up' ? colors.green : colors.red}
              style={styles.direction}
            >
              <Icon name={`arrow-${direction}`} size={14} color={colors.alwaysWhite} />
            </View>
          )}
        </View>
        <Text color={colors.textLight}>{t.locale[main.period]}</Text>
        {perSquareMetre !== undefined && (
          <Text type="h6">{`${priceText(perSquareMetre, currencyId)}/${squareMeters}`}</Text>
        )}
        {!!result?.CreateDate && (
          <View style={styles.line}>
            <Icon name="calendar" size={14} color={colors.textLight} />
            <Text type="d1" color={colors.textLight}>
              {formatTime(language, result.CreateDate, 'LL')}
            </Text>
          </View>
        )}
      </View>

      <View style={styles.cells}>
        {priceCell(second)}
        {!!result?.YearsOfRoiMin && !!result.YearsOfRoiMax && (
          <Cell
            caption={t.locale.value_depreciation}
            figure={`${result.YearsOfRoiMin} - ${result.YearsOfRoiMax} ${t.locale.years}`}
          />
        )}
        {priceCell(upper)}
      </View>

      {score > 0 && <Score score={score} />}
      {Number(property.CountryId) === Countries.Turkey && acceleration !== undefined && (
        <Hazard acceleration={acceleration} />
      )}
      <Divider />
      <Text size={11} color={colors.textLight}>
        {t.locale.valuation_estimation}
      </Text>
    </>
  );
}

/**
 * The cells of a row share its width and stretch to the same height. The caption keeps to the top
 * and the figure to the bottom, so the figures line up even when one caption wraps onto more lines
 * than its neighbours.
 */
function Cell({ caption, figure }: { caption: string; figure: string }) {
  const { colors } = useThemeContext();

  return (
    <View backgroundColor={colors.background} style={styles.cell}>
      <Text size={12} color={colors.textLight} style={sharedStyles.textAlignCenter}>
        {caption}
      </Text>
      <Text size={14} weight="semiBold" style={sharedStyles.textAlignCenter}>
        {figure}
      </Text>
    </View>
  );
}

/**
 * The parent renders this only for a score above 0; 72, for example, reads "72/100". The figure
 * and the icon together are what opens the explanation.
 */
function Score({ score }: { score: number }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <View style={styles.fact}>
      <Text type="d1" color={colors.textLight}>
        {t.locale.valuation_type_quality}
      </Text>
      <Tooltip options={[{ label: t.locale.valuation_point_desc, size: 14, weight: 'regular' }]} style={styles.line}>
        <Text size={14} weight="semiBold">{`${score}/100`}</Text>
        <Icon name="info" size={14} color={colors.textLight} />
      </Tooltip>
    </View>
  );
}

function Hazard({ acceleration }: { acceleration: number }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  // The link, the rating and the colour of the swatch come from one lookup, so they always
  // describe the same acceleration.
  const { url, rate, color } = getRiskScore(acceleration, t);

  return (
    <View style={styles.fact}>
      <Text type="d1" color={colors.textLight} style={styles.factName}>
        {t.locale.layout_valuation_list0}
      </Text>
      <TouchableOpacity role="link" onPress={() => safeOpenURL(t, url)} style={styles.line}>
        <View backgroundColor={color} borderColor={colors.border} style={styles.swatch} />
        <Text size={14} weight="semiBold">{`${acceleration} (${rate})`}</Text>
      </TouchableOpacity>
    </View>
  );
}

/**
 * A long price or hazard label may shrink, which leaves room in its row for the arrow or the
 * figure beside it.
 */
const styles = StyleSheet.create({
  headline: { alignItems: 'center', gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  price: { flexShrink: 1 },
  direction: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  cells: { flexDirection: 'row', gap: 6 },
  cell: {
    flex: 1,
    justifyContent: 'space-between',
    gap: 6,
    paddingVertical: 10,
    paddingHorizontal: 5,
    borderRadius: 10,
  },
  fact: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  factName: { flexShrink: 1 },
  swatch: { width: 12, height: 12, borderRadius: 2, borderWidth: StyleSheet.hairlineWidth },
});
