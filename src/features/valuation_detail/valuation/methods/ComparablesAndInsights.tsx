import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { NoData, Swiper, View } from '@/components';
import { useLanguageContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import type { PropertyRecord } from '@/core/records/property';
import type { ValuationRecord } from '@/core/records/valuation';
import { selectMethod } from '../api';
import { calculateEffectiveArea } from '../storedProperty';
import type { Valuation } from '../useValuation';
import { ComparablesAndInsightsModal } from './ComparablesAndInsightsModal';
import { MethodCard } from './MethodCard';
import { listedMethods, standingOf } from './methodRules';
import type { MethodComparables } from './useMethodComparables';

interface ComparablesAndInsightsProps {
  valuation: Valuation;
  property: PropertyRecord;
  comparables: MethodComparables;
  isRent: boolean;
}

/** A card for each valuation method, of which the owner picks the one whose value the property carries. */
export function ComparablesAndInsights({ valuation, property, comparables, isRent }: ComparablesAndInsightsProps) {
  const { t, language } = useLanguageContext();
  const { results, reloadResults } = valuation;
  const methods = listedMethods(results);
  /** Kept after the modal has closed, for as long as it slides away. */
  const [shown, setShown] = useState<ValuationRecord>();
  const [isModalVisible, setIsModalVisible] = useState(false);

  const loadComparables = useEffectEvent(() => comparables.load(methods));
  useEffect(() => void loadComparables(), []);

  async function chooseAnalyse(method: ValuationRecord) {
    const isChosen = await selectMethod(method, isRent, language).catch((error: unknown) => {
      console.error('Error choosing analyse:', error);
      return false;
    });
    if (isChosen) await reloadResults();
    else showMessage({ message: t.locale.support_error, type: 'danger' });
  }

  function showComparables(method: ValuationRecord) {
    setShown(method);
    setIsModalVisible(true);
  }

  if (methods.length === 0) return <NoData text={t.locale.alarm_not_found1} />;
  return (
    <View style={styles.carousel}>
      <Swiper padding={55}>
        {methods.map((method) => (
          <MethodCard
            key={method.ValuationId}
            method={method}
            isRent={isRent}
            area={calculateEffectiveArea(property)}
            standing={standingOf(method, results, isRent)}
            comparables={comparables.byMethod[method.ValuationId]}
            onShowComparables={() => showComparables(method)}
            onChoose={() => chooseAnalyse(method)}
          />
        ))}
      </Swiper>
      {shown && (
        <ComparablesAndInsightsModal
          {...{ property, isRent, isModalVisible, setIsModalVisible }}
          method={shown}
          comparables={comparables.byMethod[shown.ValuationId] ?? []}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The cards are measured against the window, so they reach past the page's margins.
  carousel: { marginHorizontal: -15 },
});
