import { StyleSheet } from 'react-native';
import { useThemeContext } from '@/contexts';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';

export interface StepsProps {
  /** One entry for each step. The labels are not shown. */
  items: readonly { label: string }[];
  /** The number of the current step, starting at 1. */
  active: number;
}

/** A wizard's progress: numbered circles joined by lines. */
export function Steps({ items, active }: StepsProps) {
  const { colors } = useThemeContext();
  const lineTo = (step: number) => {
    if (step === 1 || step > items.length) return undefined;
    return step <= active ? colors.tavorinBlue : colors.borderSecond;
  };

  return (
    <View
      accessible
      role="progressbar"
      aria-label={items[active - 1]?.label}
      aria-valuemin={1}
      aria-valuemax={items.length}
      aria-valuenow={active}
      aria-valuetext={`${active}/${items.length}`}
      style={styles.row}
    >
      {items.map((_, index) => {
        const step = index + 1;
        const openColor = step === active ? colors.tavorinBlue : colors.textDisabled;
        return (
          <View key={step} style={styles.step}>
            <View backgroundColor={lineTo(step)} style={styles.line} />
            <View
              backgroundColor={step < active ? colors.tavorinBlue : colors.inputBackground}
              borderColor={step <= active ? colors.tavorinBlue : colors.borderSecond}
              style={styles.circle}
            >
              <Text size={18} weight="medium" color={step < active ? colors.inputBackground : openColor}>
                {step}
              </Text>
            </View>
            <View backgroundColor={lineTo(step + 1)} style={styles.line} />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  step: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, height: 1 },
  circle: { width: 37, height: 37, borderRadius: 18.5, borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
});
