/*
 * Draws one valuation method as a card, from its badge and score down to the button that chooses
 * it. The card keeps no state: `standing` says how it is marked and whether it can be chosen,
 * sideOf takes the figures for sale or for rent from the method, and taps go back to the parent
 * through the two callbacks. Sale and rent also differ in the accent colour and the button's
 * variant.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import {
  Button,
  Divider,
  Icon,
  Panel,
  ProgressBar,
  sharedStyles,
  Text,
  TouchableOpacity,
  View,
  withOpacity,
} from '@/components';
import { useLanguageContext, usePriceText, useThemeContext } from '@/contexts';
import type { MethodComparable, ValuationRecord } from '@/core/records/valuation';
import { squareMeters } from '@/core/reference';
import { modeColor, sideOf } from '../results';
import { Figure } from './Figure';
import { getHeading, type MethodStanding } from './methodRules';

/**
 * The keys are the possible marks, and `text` is a key into `t.locale`. `as const` keeps the names
 * as literals, so the compiler can check them where they are used.
 */
const badges = {
  selected: { icon: 'checkbox-checked', text: 'selected_value' },
  suggested: { icon: 'spark', text: 'suggested_value' },
} as const;

interface MethodCardProps {
  method: ValuationRecord;
  isRent: boolean;
  /** The area that the owner owns, in square metres. */
  area: number;
  standing: MethodStanding;
  /** `undefined` while they load, and `null` if loading has failed. */
  comparables: readonly MethodComparable[] | null | undefined;
  /**
   * True while this method's choice is being sent. It puts the button in its loading state.
   */
  isSending: boolean;
  onShowComparables: () => void;
  onChoose: () => void;
}

export function MethodCard({
  method,
  isRent,
  area,
  standing,
  comparables,
  isSending,
  onShowComparables,
  onChoose,
}: MethodCardProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const priceText = usePriceText();

  // A method may have no mark. The card then has neither a badge nor a dashed border.
  const { mark, canBeChosen } = standing;
  const { value, min, max, score, passes, currencyId } = sideOf(method, isRent);
  const heading = getHeading(method, t);
  const color = modeColor(colors, isRent);
  // A suggestion has a colour of its own, while a selected method takes the accent of sale or
  // rent.
  const markColor = mark === 'suggested' ? colors.warningPrimary : color;
  // The range is built in any case, but it is shown only if both bounds are there and not 0.
  // Otherwise a dash takes its place.
  const range = [min, max].map((bound) => priceText(bound, currencyId, { isCompact: true })).join(' - ');
  // The button's text for a method that isn't selected yet. A selected one says so instead.
  const offer = canBeChosen ? t.locale.valuation_select : t.locale.valuation_select_no;

  // The price per square metre needs an area above 0, or the division would make no sense: a value
  // of 2,000,000 over 100 gives 20,000. With a value but no area the line is left out, and without
  // a value it is a dash. In the link's place, `undefined` comparables show a spinner, while
  // `null` and an empty list show nothing.
  return (
    <Panel role="group" aria-label={heading} style={[styles.card, mark && [styles.marked, { borderColor: markColor }]]}>
      <View style={styles.badge}>
        {mark && (
          <>
            <Icon name={badges[mark].icon} size={14} color={markColor} />
            <Text size={13} weight="semiBold" color={markColor}>
              {t.locale[badges[mark].text]}
            </Text>
          </>
        )}
      </View>
      <Text type="labelBold" role="heading" style={sharedStyles.textAlignCenter}>
        {heading}
      </Text>
      <Divider />
      <View style={styles.row}>
        <Text color={colors.textLight}>{t.locale.valuation_point_p1}</Text>
        <View style={styles.score}>
          <ProgressBar
            rate={score}
            backgroundColor={withOpacity(color, 0.5)}
            weight="semiBold"
            aria-label={t.locale.valuation_point_p1}
          />
        </View>
      </View>
      <Divider />
      <View style={styles.row}>
        <Text color={colors.textLight}>{t.locale.valuation_trend_market_tr6}</Text>
        <View role="img" aria-label={passes ? t.locale.yes : t.locale.no}>
          <Icon name={passes ? 'check' : 'close'} color={passes ? colors.green : colors.red} />
        </View>
      </View>
      <Divider />
      <Figure caption={t.locale.valuation_type_table_2} text={min && max ? range : '-'} />
      <Divider />
      <Figure caption={t.locale.valuation_type_table_3} text={value ? priceText(value, currencyId) : '-'}>
        {(area > 0 || !value) && (
          <Text type="d1" color={colors.textLight}>
            {value ? `${priceText(value / area, currencyId)}/${squareMeters}` : '-'}
          </Text>
        )}
      </Figure>
      <Divider />
      <View style={styles.link}>
        {comparables === undefined && <ActivityIndicator color={colors.textDisabled} />}
        {!!comparables?.length && (
          <TouchableOpacity onPress={onShowComparables}>
            <Text weight="semiBold" color={color}>
              {t.locale.show_comparables}
            </Text>
          </TouchableOpacity>
        )}
      </View>
      <Button
        variant={isRent ? 'secondary' : 'primary'}
        disabled={!canBeChosen}
        isLoading={isSending}
        onPress={onChoose}
      >
        {mark === 'selected' ? t.locale.valuation_selected : offer}
      </Button>
    </Panel>
  );
}

/**
 * The badge and the link have fixed heights, so a card without them keeps its other parts at the
 * same level. The border's width belongs to `card` and not to `marked`, so a mark doesn't shift
 * the content.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', borderWidth: 1.5 },
  marked: { borderStyle: 'dashed' },
  badge: { flexDirection: 'row', alignItems: 'center', gap: 5, height: 18 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  score: { width: '55%' },
  link: { height: 28, alignItems: 'center', justifyContent: 'center' },
});
