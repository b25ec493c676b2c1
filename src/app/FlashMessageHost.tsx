import { useEffect, useSyncExternalStore } from 'react';
import { AccessibilityInfo, Pressable, StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Text, withOpacity } from '@/components';
import { useThemeContext } from '@/contexts';
import { flashMessages } from '@/core/messages';
import { WindowOverlay } from '@/platform/WindowOverlay';

/** Shows `showMessage`'s text on iOS, in a window of its own so that it stands above modals too. */
export function FlashMessageHost() {
  const { colors } = useThemeContext();
  const flash = useSyncExternalStore(flashMessages.subscribe, flashMessages.getCurrent);

  useEffect(() => {
    if (!flash) return;
    AccessibilityInfo.announceForAccessibility(flash.message);
    const timer = setTimeout(() => flashMessages.hide(flash.id), flash.duration);
    return () => clearTimeout(timer);
  }, [flash]);

  if (!flash) return null;

  return (
    <WindowOverlay>
      <Animated.View key={flash.id} entering={FadeIn.duration(200)} style={[StyleSheet.absoluteFill, styles.stage]}>
        <Pressable
          role="alert"
          onPress={() => flashMessages.hide(flash.id)}
          style={[styles.bubble, { backgroundColor: withOpacity(colors.realBlack, 0.9) }]}
        >
          <Text color={colors.alwaysWhite} style={styles.text}>
            {flash.message}
          </Text>
        </Pressable>
      </Animated.View>
    </WindowOverlay>
  );
}

const styles = StyleSheet.create({
  stage: { alignItems: 'center', justifyContent: 'center', padding: 32, pointerEvents: 'box-none' },
  bubble: { maxWidth: 420, paddingHorizontal: 20, paddingVertical: 14, borderRadius: 12 },
  text: { textAlign: 'center' },
});
