import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { Text } from '../../primitives/Text';
import { legendPosition, scoreBands } from './scoreBands';

const BAR_HEIGHT = 20;
const MARKER_WIDTH = 12;
const LABEL_WIDTH = 70;

interface InvestmentScoreExplanationProps {
  currentScore: number;
  showTitle?: boolean;
  marginTop?: number;
}

/** The legend of the five score bands, with a marker at one score. */
export function InvestmentScoreExplanation({
  currentScore,
  showTitle = false,
  marginTop = 25,
}: InvestmentScoreExplanationProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <View style={{ marginTop }}>
      {showTitle && (
        <Text weight="semiBold" style={styles.title}>
          Yatırım Puanı Açıklaması
        </Text>
      )}
      <View>
        <View style={styles.bar}>
          {scoreBands.map(({ label, color, share: [from, to] }, i) => (
            <LinearGradient
              key={label}
              colors={[colors[color], colors[scoreBands[i + 1]?.color ?? color]]}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={{ flex: to - from }}
            />
          ))}
        </View>
        {scoreBands.slice(1).map(({ label, share: [from] }) => (
          <View key={label} style={[styles.separator, { left: `${from}%`, backgroundColor: colors.background }]} />
        ))}
        <View style={[styles.marker, { left: `${legendPosition(currentScore)}%` }]}>
          <View style={[styles.dot, { backgroundColor: colors.alwaysWhite, borderColor: colors.text }]} />
          <View style={[styles.tip, { borderTopColor: colors.text }]} />
        </View>
      </View>
      <View style={styles.labels}>
        {scoreBands.map(({ label, scores, share: [from, to] }) => (
          <View key={label} style={[styles.label, { left: `${(from + to) / 2}%` }]}>
            <Text size={11} weight="medium">
              {scores.join('-')}
            </Text>
            <Text size={10} color={colors.textLight} numberOfLines={1}>
              {t.locale[label]}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  bar: { flexDirection: 'row', height: BAR_HEIGHT, borderRadius: BAR_HEIGHT / 2, overflow: 'hidden' },
  separator: { position: 'absolute', top: -2, width: 1.5, height: 24, marginLeft: -0.75 },
  marker: { position: 'absolute', top: -8, width: MARKER_WIDTH, marginLeft: -MARKER_WIDTH / 2, alignItems: 'center' },
  dot: { width: MARKER_WIDTH, height: MARKER_WIDTH, borderRadius: MARKER_WIDTH / 2, borderWidth: 2 },
  tip: {
    borderTopWidth: 6,
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  labels: { height: 28, marginTop: 8 },
  label: { position: 'absolute', width: LABEL_WIDTH, marginLeft: -LABEL_WIDTH / 2, alignItems: 'center' },
});
