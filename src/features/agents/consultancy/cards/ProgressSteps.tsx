import { StyleSheet, View } from 'react-native';
import { sharedStyles, Text } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { percentageOf, type RequestProgress } from './statusStyles';

export function ProgressSteps({ progress }: { progress: RequestProgress }) {
  const { colors, theme } = useThemeContext();
  const { t } = useLanguageContext();
  const { steps, currentStep } = progress;
  const color = colors[progress.color];
  const aheadColor = theme === 'dark' ? colors.gray850 : colors.gray300;
  const percentage = percentageOf(progress);

  return (
    <View style={styles.column}>
      <View style={styles.caption}>
        <Text size={13} weight="semiBold">
          {t.locale.progress}
        </Text>
        <Text size={13} weight="semiBold" color={colors.textLight}>{`${percentage}%`}</Text>
      </View>
      <View
        role="progressbar"
        aria-label={t.locale.progress}
        aria-valuenow={percentage}
        style={[styles.track, { backgroundColor: aheadColor }]}
      >
        <View style={[styles.fill, { width: `${percentage}%`, backgroundColor: color }]} />
      </View>
      <View style={styles.steps}>
        {steps.map((label, index) => (
          <View key={label} style={styles.step}>
            <View
              style={[
                styles.dot,
                { backgroundColor: index <= currentStep ? color : aheadColor },
                index === currentStep && styles.currentDot,
              ]}
            />
            <Text
              size={10}
              color={index <= currentStep ? colors.text : colors.textLight}
              style={sharedStyles.textAlignCenter}
            >
              {t.locale[label]}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  caption: { flexDirection: 'row', justifyContent: 'space-between' },
  track: { height: 6, borderRadius: 3, overflow: 'hidden' },
  fill: { height: 6, borderRadius: 3 },
  steps: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center', gap: 5 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  currentDot: { transform: [{ scale: 1.2 }] },
});
