import { StyleSheet } from 'react-native';
import { BarChart, type BarDatum, Panel, PieChart, sharedStyles, Text } from '@/components';

/** One bar or slice. */
export type ChartEntry = BarDatum;

export interface BarPieCardProps {
  title: string;
  barData?: readonly ChartEntry[];
  /** The bars' unit. */
  suffix?: string;
  pieData?: readonly ChartEntry[];
}

/** A bar chart, a pie chart, or both with the same categories. */
export function BarPieCard({ title, barData, suffix, pieData }: BarPieCardProps) {
  return (
    <Panel role="group" aria-label={title}>
      <Text role="heading" type="label" style={sharedStyles.textAlignCenter}>
        {title}
      </Text>
      {barData && <BarChart data={barData} suffix={suffix} containerStyle={pieData && styles.abovePie} />}
      {pieData && <PieChart data={pieData} />}
    </Panel>
  );
}

const styles = StyleSheet.create({ abovePie: { marginBottom: 10 } });
