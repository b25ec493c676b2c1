import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { NoData, ReadFailure, Swiper, View } from '@/components';
import { useLanguageContext } from '@/contexts';
import type { PropertyRecord } from '@/core/records/property';
import type { ValuationRecord } from '@/core/records/valuation';
import { type Step, useRetryOnReconnect, useWrite } from '@/core/requests';
import { announceValuationsChanged } from '@/services/valuationList';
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

/** Shows a card for each valuation method. The owner picks the method that gives the property its value. */
export function ComparablesAndInsights({ valuation, property, comparables, isRent }: ComparablesAndInsightsProps) {
  const { t, language } = useLanguageContext();
  const { results, refresh } = valuation;
  const methods = listedMethods(results);
  /** The method that the modal shows. It is not cleared on closing, because the modal is still seen sliding away. */
  const [shown, setShown] = useState<ValuationRecord>();
  const [isModalVisible, setIsModalVisible] = useState(false);
  const choice = useWrite<number>('runsAlongside');

  const loadComparables = useEffectEvent(() => comparables.load(methods));
  // A new valuation, which can arrive while this tab is open, has new ids.
  const ids = methods.map(({ ValuationId }) => ValuationId).join();
  useEffect(() => void loadComparables(), [ids]);

  const retry = () => comparables.load(methods);
  useRetryOnReconnect(comparables.hasFailed, retry);

  function chooseAnalyse(method: ValuationRecord) {
    const choose = async (_signal: AbortSignal, step: Step) => {
      await selectMethod(method, isRent, language, step);
      // The property now has another value, which its row in every list of valuations has to show.
      await step(async () => announceValuationsChanged());
      await refresh();
    };
    return choice.run(choose, {
      name: method.ValuationId,
      logLine: 'Error choosing analyse:',
      failureMessage: t.locale.support_error,
    });
  }

  function showComparables(method: ValuationRecord) {
    setShown(method);
    setIsModalVisible(true);
  }

  if (methods.length === 0) return <NoData text={t.locale.alarm_not_found1} />;
  return (
    <View style={styles.carousel}>
      {comparables.hasFailed && <ReadFailure isCompact onRetry={retry} style={styles.failure} />}
      <Swiper padding={55}>
        {methods.map((method) => (
          <MethodCard
            key={method.ValuationId ?? method.ValuationMethod}
            method={method}
            isRent={isRent}
            area={calculateEffectiveArea(property)}
            standing={standingOf(method, results, isRent)}
            comparables={comparables.byMethod[method.ValuationId]}
            onShowComparables={() => showComparables(method)}
            isSending={choice.isRunning(method.ValuationId)}
            onChoose={() => chooseAnalyse(method)}
          />
        ))}
      </Swiper>
      {shown && (
        <ComparablesAndInsightsModal
          property={property}
          isRent={isRent}
          isModalVisible={isModalVisible}
          setIsModalVisible={setIsModalVisible}
          method={shown}
          comparables={comparables.byMethod[shown.ValuationId] ?? []}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The cards' sizes are calculated from the screen's width, so the carousel must reach past the page's margins.
  carousel: { marginHorizontal: -15 },
  failure: { marginHorizontal: 15, marginTop: 0 },
});
