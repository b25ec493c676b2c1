import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Icon, Text, useSpoken } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';

const HEIGHT = 29;
const FADE_MS = 300;
const RISE = 5;

/** A strip on the footer's top edge that says why the Next button is disabled. */
export function MissingFieldsBanner({ count }: { count: number }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const shown = useSharedValue(0);
  const message = `${count} ${t.locale.missing_field}. ${t.locale.p_filldata}`;
  useSpoken(message);

  useEffect(() => {
    shown.set(withTiming(1, { duration: FADE_MS }));
  }, [shown]);

  const entrance = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: RISE * (1 - shown.get()) }],
  }));

  return (
    <Animated.View
      role="alert"
      style={[styles.tab, { backgroundColor: colors.backgroundSecond, borderColor: colors.red }, entrance]}
    >
      <Icon name="exclamation" size={14} color={colors.red} />
      <Text size={12} weight="medium" color={colors.red} numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
        {message}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  tab: {
    position: 'absolute',
    top: -HEIGHT,
    left: 16,
    right: 16,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  text: { flexShrink: 1 },
});
