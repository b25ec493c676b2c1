import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider, Panel, sharedStyles, Text } from '@/components';
import { useThemeContext } from '@/contexts';
import { averagesTableList } from './averagesTableList';
import { useNotation } from './notation';
import { getQueryText, type SubTabProps } from './trendFilter';
import { sideOf } from './trendOptions';

export function Averages({ trend, selection }: SubTabProps) {
  const { colors } = useThemeContext();
  const notation = useNotation();
  const { locale } = notation.t;
  const general = trend.General?.[0];
  const rows = general ? averagesTableList(general, selection, notation) : [];
  const { word } = sideOf(selection.status.value, notation.t);

  return (
    <Panel>
      <Text role="heading" size={17} weight="semiBold" style={styles.title}>
        {getQueryText(selection, notation.language, word) + locale.value_promedio}
      </Text>
      {rows.map(({ label, value, unit }, index) => (
        <Fragment key={index}>
          {index > 0 && <Divider />}
          <View role="listitem" style={styles.row}>
            <Text color={colors.textLight} style={sharedStyles.flex1}>
              {label}
            </Text>
            <Text weight="semiBold">{value}</Text>
            <Text color={colors.textLight}>{unit}</Text>
          </View>
        </Fragment>
      ))}
    </Panel>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center', marginBottom: 5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
