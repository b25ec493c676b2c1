import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CheckBox, Divider, Modal, Panel, Select, sharedStyles, Text, View } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { type MessageOptions, showMessage } from '@/core/messages';
import type { PropertyRecord } from '@/core/records/property';
import { type Step, useWrite } from '@/core/requests';
import { announceValuationsChanged } from '@/services/valuationList';
import { orderReport } from '../api';
import { categoryOf } from '../storedProperty';
import {
  defaultReportFeatures,
  orderFailureText,
  type ReportOrderRequest,
  reportLanguages,
  sectionGroups,
  startingLanguage,
} from './reportOrder';

interface ValuationReportTypesProps {
  isVisible: boolean;
  onClose: () => void;
  property: PropertyRecord;
  isRent: boolean;
  /** Called when the service has accepted the order. The user may have closed the sheet by then. */
  onOrdered: () => void;
}

/** Orders a report. The chosen language and sections are kept while the screen is open. */
export function ValuationReportTypes({ isVisible, onClose, property, isRent, onOrdered }: ValuationReportTypesProps) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { user, reloadUser, currency } = useUserContext();
  const category = categoryOf(property);
  const [reportLanguage, setReportLanguage] = useState(() => startingLanguage(category, language.value));
  const [features, setFeatures] = useState(defaultReportFeatures);
  const ordering = useWrite();

  async function tell(answer: string | object) {
    if (typeof answer === 'string') {
      showMessage({ message: answer.includes('30 days') ? t.locale.thirtydays_warning : answer, type: 'default' });
    } else {
      void reloadUser();
      announceValuationsChanged();
    }
  }

  function failureMessage(error: unknown): MessageOptions {
    const text = orderFailureText(error);
    return { message: t.locale[text], type: text === 'error' ? 'default' : 'danger' };
  }

  function start() {
    const order: ReportOrderRequest = {
      TasinmazId: property.Id,
      Lang: reportLanguage.value,
      Language: reportLanguage.id,
      ReportFeatures: features,
      IsRent: isRent,
      UserId: user?.information.id.value,
      WithDetail: true,
      CurrencyId: currency?.value,
    };
    const send = async (_signal: AbortSignal, step: Step) => {
      const answer = await orderReport(order, language);
      await step(() => tell(answer));
    };
    void ordering.run(send, {
      logLine: 'Error generating report:',
      failureMessage,
      onDone() {
        onOrdered();
        onClose();
      },
    });
  }

  return (
    <Modal
      visible={isVisible}
      setIsModalVisible={onClose}
      title={t.locale.layout_revaluate}
      showClose
      onFilter={start}
      disableFilter={ordering.isBusy}
      loadingFilter={ordering.isBusy}
    >
      <Select
        type="half"
        sort
        title={t.locale.localization}
        options={reportLanguages(category)}
        selected={reportLanguage}
        setSelected={setReportLanguage}
      />
      <Panel style={sharedStyles.gap15}>
        <View role="radio" aria-checked style={styles.kind}>
          <View borderColor={colors.tavorinRed} style={styles.radio}>
            <View backgroundColor={colors.tavorinRed} style={styles.dot} />
          </View>
          <Text type="h6">{t.locale.detailed_report}</Text>
        </View>
        {sectionGroups(category).map((group) => (
          <Fragment key={group[0]?.[0]}>
            <Divider />
            {group.map(([label, feature]) => (
              <CheckBox
                key={label}
                label={t.locale[label]}
                state={!feature || features[feature]}
                stateFunc={feature && ((isTicked) => setFeatures({ ...features, [feature]: isTicked }))}
                disabled={!feature}
              />
            ))}
          </Fragment>
        ))}
      </Panel>
    </Modal>
  );
}

const styles = StyleSheet.create({
  kind: { flexDirection: 'row', alignItems: 'center', gap: 22 },
  radio: { width: 25, height: 25, borderRadius: 12.5, borderWidth: 2, padding: 4 },
  dot: { flex: 1, borderRadius: 12 },
});
