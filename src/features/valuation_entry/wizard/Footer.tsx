import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, View } from '@/components';
import { useLanguageContext, useStore, useThemeContext } from '@/contexts';
import type { Validity } from '../form';
import { MissingFieldsBanner } from './MissingFieldsBanner';

interface FooterProps {
  validity: Validity;
  isLastStep: boolean;
  isLoading: boolean;
  onDecreaseStep: () => void;
  onIncreaseStep: () => void;
}

export function Footer({ validity, isLastStep, isLoading, onDecreaseStep, onIncreaseStep }: FooterProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { bottom } = useSafeAreaInsets();
  const missing = useStore(validity).error.length;

  return (
    <View
      backgroundColor={colors.backgroundSecond}
      borderColor={missing > 0 ? colors.red : colors.borderTab}
      style={[styles.bar, { borderTopWidth: missing > 0 ? 1 : 0.6, paddingBottom: bottom + 10 }]}
    >
      {missing > 0 && <MissingFieldsBanner count={missing} />}
      <Button fill="outline" icon="chevron-left" disabled={isLoading} onPress={onDecreaseStep} style={styles.button}>
        {t.locale.Previous}
      </Button>
      <Button
        icon={isLastStep ? 'spark' : undefined}
        iconRight={isLastStep ? undefined : 'chevron-right'}
        isLoading={isLoading}
        disabled={missing > 0}
        onPress={onIncreaseStep}
        style={styles.button}
      >
        {isLastStep ? t.locale.step4_button_calculation : t.locale.val_step1_next}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 12, paddingTop: 10, paddingHorizontal: 16 },
  button: { flex: 1, minHeight: 48 },
});
