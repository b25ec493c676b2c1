import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { FloatingIconButton, Layout, sharedStyles } from '@/components';
import { useThemeContext } from '@/contexts';
import { useCloseScreen } from '@/core/navigation';
import { CodePanel } from './CodePanel';
import type { Channel } from './channels';
import { boxTextsOf } from './codeBoxes';
import type { CodeScreenState } from './useCodeScreen';
import { useSmsCode } from './useSmsCode';
import { VerificationComponent } from './VerificationComponent';

interface CodeScreenProps {
  state: CodeScreenState;
  channel: Channel;
  address: string;
  footer?: ReactNode;
}

/** The screen for entering a one-time code. It closes itself when the code has expired. */
export function CodeScreen({ state, channel, address, footer }: CodeScreenProps) {
  const { colors } = useThemeContext();
  const close = useCloseScreen();
  const { entry, isPending, isBusy } = state;
  useSmsCode((code) => entry.setTexts(boxTextsOf(code)));

  const entrance = useSharedValue(0);
  useEffect(() => entrance.set(withTiming(1, { duration: 800 })), [entrance]);
  const growing = useAnimatedStyle(() => ({
    opacity: entrance.get(),
    transform: [{ scale: 0.9 + 0.1 * entrance.get() }],
  }));
  const rising = useAnimatedStyle(() => ({
    opacity: entrance.get(),
    transform: [{ translateY: 30 * (1 - entrance.get()) }],
  }));

  return (
    <Layout
      keyboard
      bottomEdge
      backgroundColor={colors.background}
      contentContainerStyle={[sharedStyles.pageContainer, styles.belowBackButton]}
    >
      <FloatingIconButton iconName="arrow-left" left={16} onPress={close} />
      <Animated.View style={growing}>
        <CodePanel
          channel={channel}
          address={address}
          entry={entry}
          isPending={isPending}
          isBusy={isBusy}
          pulses
          onSend={state.onSendVerificationCode}
          onCheck={state.onVerify}
        >
          {isPending && <VerificationComponent entry={entry} onEnd={close} />}
        </CodePanel>
      </Animated.View>
      {!!footer && <Animated.View style={[styles.footer, rising]}>{footer}</Animated.View>}
    </Layout>
  );
}

const styles = StyleSheet.create({
  belowBackButton: { paddingTop: 80 },
  footer: { alignItems: 'center', gap: 20 },
});
