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
export function AgentFigureRows({ item, propertyType }: AgentFigureRowsProps) {
  const { t } = useLanguageContext();
  const priceText = usePriceText();
  const { price, currency, marketingTime } = agentFigures(item, propertyType);

  return (
    <>
      <FigureRow label={t.locale.agent_point_p1} value={marketingTimeBand(t, marketingTime)} />
      <FigureRow label={t.locale.agent_point_p} value={price ? priceText(price, currency) : '-'} />
    </>
  );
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
