import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { useDelay } from '@/core/requests';
import { Button } from '../../buttons/Button';
import { View } from '../../primitives/View';

/** After a tap, the buttons ignore taps for this long, because a double tap would otherwise skip a step. */
const DOUBLE_TAP_MS = 300;

export interface WizardFooterProps {
  nextLabel: string;
  /** The right button's label and icon on the last step. */
  finish: { label: string; icon?: IconName };
  isLastStep: boolean;
  /** Disables both buttons. */
  isLoading: boolean;
  /** Disables the right button. */
  disable?: boolean;
  /** A message about what is wrong with the step. It also turns the bar's edge red. */
  banner?: ReactNode;
  onDecreaseStep: () => void;
  onIncreaseStep: () => void;
}

export function WizardFooter(props: WizardFooterProps) {
  const { nextLabel, finish, isLastStep, isLoading, disable, banner, onDecreaseStep, onIncreaseStep } = props;
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { bottom } = useSafeAreaInsets();
  const [isSettling, setIsSettling] = useState(false);
  const settling = useDelay();

  function press(action: () => void) {
    if (isSettling) return;
    setIsSettling(true);
    settling.start(() => setIsSettling(false), DOUBLE_TAP_MS);
    action();
  }

  return (
    <View
      backgroundColor={colors.backgroundSecond}
      borderColor={banner ? colors.red : colors.borderTab}
      style={[
        styles.bar,
        { borderTopWidth: banner ? 1 : 0.6, paddingBottom: bottom + 10 },
        isSettling && styles.untouchable,
      ]}
    >
      {banner}
      <Button
        fill="outline"
        icon="chevron-left"
        disabled={isLoading}
        onPress={() => press(onDecreaseStep)}
        style={styles.button}
      >
        {t.locale.Previous}
      </Button>
      <Button
        icon={isLastStep ? finish.icon : undefined}
        iconRight={isLastStep ? undefined : 'chevron-right'}
        isLoading={isLoading}
        disabled={disable}
        onPress={() => press(onIncreaseStep)}
        style={styles.button}
      >
        {isLastStep ? finish.label : nextLabel}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 12, paddingTop: 10, paddingHorizontal: 16 },
  button: { flex: 1, minHeight: 48 },
  untouchable: { pointerEvents: 'box-only' },
});
