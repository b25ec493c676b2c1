import { StyleSheet, View } from 'react-native';
import { Icon, Panel, sharedStyles, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { formatDate, formatDateString } from '@/core/format';
import { RatingPage } from './RatingPage';
import type { RatedRequest } from './rating';

export function QuestionStep({ question, onAnswer }: { question: string; onAnswer: (isYes: boolean) => void }) {
  const { t } = useLanguageContext();

  return (
    <RatingPage
      title={question}
      buttons={[
        { children: t.locale.agent_no, onPress: () => onAnswer(false) },
        { children: t.locale.agent_yes, onPress: () => onAnswer(true) },
      ]}
    />
  );
}

interface RequestStepProps {
  requests: readonly RatedRequest[];
  onChoose: (request: RatedRequest) => void;
}

export function RequestStep({ requests, onChoose }: RequestStepProps) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();

  return (
    <RatingPage title={t.locale.agent_request_select}>
      <View style={sharedStyles.gap10}>
        {requests.map((request, index) => (
          <TouchableOpacity key={request.requestId ?? index} onPress={() => onChoose(request)}>
            <Panel style={styles.row}>
              <View style={styles.texts}>
                <Text weight="semiBold">{request.requestId}</Text>
                <Text size={13} color={colors.textLight}>
                  {formatDateString(formatDate(request.completedDate ?? request.createdDate), language)}
                </Text>
              </View>
              <Icon name="chevron-right" size={18} color={colors.textLight} />
            </Panel>
          </TouchableOpacity>
        ))}
      </View>
    </RatingPage>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, texts: { flex: 1, gap: 3 } });
