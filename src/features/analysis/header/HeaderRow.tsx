import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { between, HapticTouchable, Icon, useCollapse } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';

export const ROW_HEIGHT = 45;

export function HeaderRow({ children }: PropsWithChildren) {
  return <View style={styles.row}>{children}</View>;
}

/** A row that folds away when the user scrolls down. */
export function FoldingRow({ children }: PropsWithChildren) {
  const collapse = useCollapse();
  const fold = useAnimatedStyle(() => ({
    height: between(ROW_HEIGHT, 0, collapse.get()),
    opacity: 1 - collapse.get(),
  }));

  return (
    <Animated.View testID="folding-row" style={[styles.window, fold]}>
      <HeaderRow>{children}</HeaderRow>
    </Animated.View>
  );
}

export function FilterButton({ onPress, isDisabled = false }: { onPress: () => void; isDisabled?: boolean }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <HapticTouchable aria-label={t.locale.Filtre} disabled={isDisabled} onPress={onPress} style={styles.filter}>
      <Icon name="filter" size={17} color={isDisabled ? colors.textDisabled : colors.text} />
    </HapticTouchable>
  );
}

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 5 },
  window: { overflow: 'hidden' },
  filter: { alignSelf: 'stretch', width: 34, alignItems: 'center', justifyContent: 'center' },
});
