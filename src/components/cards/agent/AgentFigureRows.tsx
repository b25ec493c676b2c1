import { StyleSheet, View } from 'react-native';
import { useLanguageContext, usePriceText, useThemeContext } from '@/contexts';
import { agentFigures, marketingTimeBand } from '@/core/domain/agents';
import type { AgentRecord } from '@/core/records/agent';
import { Text } from '../../primitives/Text';

interface AgentFigureRowsProps {
  item: AgentRecord;
  /** A `ValuationType`. With any other value, the figures are those of all kinds together. */
  propertyType?: number;
}

/** An agent's average marketing time and median price, or else those of the agent's first region. */
function useFigures({ item, propertyType }: AgentFigureRowsProps) {
  const { t } = useLanguageContext();
  const priceText = usePriceText();
  const { price, currency, marketingTime } = agentFigures(item, propertyType);

  return [
    { label: t.locale.agent_point_p1, value: marketingTimeBand(t, marketingTime) },
    { label: t.locale.agent_point_p, value: price ? priceText(price, currency) : '-' },
  ];
}

/** The rating and the figures on an agent's card, for screen readers. */
export function useSpokenAgent(props: AgentFigureRowsProps): string {
  const { UserScore, UserCommentCount } = props.item;
  const rating = UserScore ? [`${UserScore}/5 (${UserCommentCount ?? 0})`] : [];
  return [...rating, ...useFigures(props).map(({ label, value }) => `${label}: ${value}`)].join(', ');
}

export function AgentFigureRows(props: AgentFigureRowsProps) {
  return useFigures(props).map((figure) => <FigureRow key={figure.label} {...figure} />);
}

function FigureRow({ label, value }: { label: string; value: string }) {
  const { colors } = useThemeContext();

  return (
    <View style={styles.row}>
      <Text size={13} color={colors.textLight} numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      <Text size={13} weight="semiBold">
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flex: 1 },
});
