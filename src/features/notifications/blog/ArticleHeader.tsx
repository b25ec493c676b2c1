import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CircleButton, StableBlurView, Text, View } from '@/components';
import { useThemeContext } from '@/contexts';
import type { BlogArticleDetail } from '@/core/records/blog';
import { system } from '@/platform/system';

export const PHOTO_HEIGHT = 350;
/** The scroll offset at which the photo has shrunk to a bar. */
const COLLAPSED_AT = 250;

interface ArticleHeaderProps {
  detail: BlogArticleDetail | undefined;
  scrollOffset: SharedValue<number>;
  onBack: () => void;
  onShare: () => void;
}

/** The article's photo, which shrinks into a title bar as the reader scrolls. */
export function ArticleHeader({ detail, scrollOffset, onBack, onShare }: ArticleHeaderProps) {
  const { colors } = useThemeContext();
  const { top } = useSafeAreaInsets();

  const photo = useAnimatedStyle(() => ({
    height: interpolate(scrollOffset.get(), [0, COLLAPSED_AT], [PHOTO_HEIGHT, top + 53], 'clamp'),
    opacity: interpolate(scrollOffset.get(), [0, COLLAPSED_AT], [1, 0.9], 'clamp'),
  }));
  const blur = useAnimatedStyle(() => ({
    opacity: interpolate(scrollOffset.get(), [0, COLLAPSED_AT], [0, 1], 'clamp'),
  }));
  const pill = useAnimatedStyle(() => ({
    opacity: scrollOffset.get() > 300 ? Math.min(1, scrollOffset.get() / 400) : 0,
    transform: [{ translateY: interpolate(scrollOffset.get(), [0, 350], [180, -2], 'clamp') }],
  }));

  return (
    <>
      <Animated.View
        style={[styles.photo, { borderColor: colors.border, backgroundColor: colors.backgroundSecond }, photo]}
      >
        <Image source={detail?.featuredPhoto} accessibilityLabel="" style={StyleSheet.absoluteFill} />
        {system.isIOS && (
          <Animated.View style={[StyleSheet.absoluteFill, blur]}>
            <StableBlurView blurType="light" blurAmount={5} style={styles.blur} />
          </Animated.View>
        )}
      </Animated.View>
      <View style={[styles.bar, { top: top + 5 }]}>
        <CircleButton iconName="arrow-left" iconSize={28} onPress={onBack} />
        {!!detail?.title && (
          <Animated.View aria-hidden style={[styles.pill, { backgroundColor: colors.inputBackgroundOpal }, pill]}>
            <Text type="h3" numberOfLines={1}>
              {detail.title}
            </Text>
          </Animated.View>
        )}
        <CircleButton iconName="share" disabled={!detail} onPress={onShare} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  photo: { position: 'absolute', top: 0, left: 0, right: 0, borderBottomWidth: 1, pointerEvents: 'none' },
  blur: { flex: 1, backgroundColor: 'transparent' },
  bar: {
    position: 'absolute',
    left: 16,
    right: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    pointerEvents: 'box-none',
  },
  pill: { flexShrink: 1, paddingVertical: 8, paddingHorizontal: 16, borderRadius: 22, pointerEvents: 'none' },
});
