import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Animation, Panel, sharedStyles, Text, View } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { watchFront } from '@/core/navigation';
import { checkAndShowReview } from '@/core/prompts';
import type { PropertyRecord } from '@/core/records/property';
import { ValuationType } from '@/core/reference';
import { StreetView } from '@/features/map/streetView/StreetView';
import { selectedResult, sideOf } from '../results';
import { categoryOf } from '../storedProperty';
import type { ValuationDetailState } from '../useValuationDetail';
import { CardBadges } from './CardBadges';
import { changeDirection } from './cardRules';
import { ModeSwitch } from './ModeSwitch';
import { OperationsMenu } from './OperationsMenu';
import { ValueFigures } from './ValueFigures';

const REVIEW_SCORE = 80;
const REVIEW_DELAY_MS = 2000;

interface CardProps {
  detail: ValuationDetailState;
  property: PropertyRecord;
  onContactAssign: () => void;
}

/** The property's value, or why there is none, with the owner's menu. */
export function DetailMainCard({ isFirstView, ...props }: CardProps & { isFirstView: boolean }) {
  const { t } = useLanguageContext();
  const { valuation, operations } = props.detail;
  useReviewPrompt(isFirstView && sideOf(selectedResult(valuation.results), false).score >= REVIEW_SCORE);

  if (!operations.isCalculating) return <Value {...props} />;
  return (
    <Panel style={styles.calculating}>
      <Animation type="valuation" title={t.locale.valuation_ready} />
    </Panel>
  );
}

/**
 * Asks the user to rate the app after a new valuation that came out well. This is decided once, when the card appears.
 */
function useReviewPrompt(isGoodMoment: boolean) {
  const { theme } = useThemeContext();
  const { t } = useLanguageContext();
  const [shouldAsk] = useState(isGoodMoment);
  const ask = useEffectEvent(() => checkAndShowReview(t, theme));

  useEffect(() => {
    if (!shouldAsk) return;
    const isInFront = watchFront();
    const timer = setTimeout(() => isInFront() && ask(), REVIEW_DELAY_MS);
    return () => clearTimeout(timer);
  }, [shouldAsk]);
}

function Value({ detail, property, onContactAssign }: CardProps) {
  const { t } = useLanguageContext();
  const { isLogin } = useUserContext();
  const { valuation, isRent, setIsRent } = detail;
  const direction = changeDirection(valuation.history, { isRent, isLogin });
  const result = selectedResult(valuation.results, isRent);
  const hasFailed = Boolean(property.IsValuated) && !sideOf(result, isRent).passes;

  return (
    <View style={sharedStyles.gap10}>
      <View style={styles.tools}>
        <StreetView {...detail.coordinate} title={t.locale.heroStreet} />
        {valuation.isOwner && (
          <OperationsMenu detail={detail} property={property} hasFailed={hasFailed} onContactAssign={onContactAssign} />
        )}
      </View>
      <Panel testID="value-card" style={sharedStyles.gap15}>
        <CardBadges property={property} contacts={detail.contacts.data ?? []} onContactAssign={onContactAssign} />
        {categoryOf(property) !== ValuationType.LandPlot && (
          <ModeSwitch isRent={isRent} setIsRent={setIsRent} hasFailed={hasFailed} />
        )}
        {hasFailed ? (
          <Failure />
        ) : (
          <ValueFigures
            property={property}
            result={result}
            isRent={isRent}
            direction={direction}
            acceleration={detail.place.acceleration}
          />
        )}
      </Panel>
    </View>
  );
}

function Failure() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <View style={styles.failure}>
      <Text type="top" role="heading" style={sharedStyles.textAlignCenter}>
        {t.locale.valuation_error_nodata_p1}
      </Text>
      <Text style={sharedStyles.textAlignCenter}>{t.locale.valuation_error_nodata_p2}</Text>
      <Text color={colors.textLight} style={sharedStyles.textAlignCenter}>
        {t.locale.valuation_error_nodata_p3}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  calculating: { minHeight: 380, alignItems: 'center', justifyContent: 'center' },
  tools: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  failure: { gap: 12, paddingVertical: 10 },
});
