import { StyleSheet } from 'react-native';
import { Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { CardSizes } from './cardSizes';

interface ActionButtonsProps {
  sizes: CardSizes;
  /** Each of the two buttons shows only if its function is given. */
  onRemove?: () => void;
  onCompare?: () => void;
}

export function ActionButtons({ sizes: { padding, button }, onRemove, onCompare }: ActionButtonsProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const frame = [styles.button, { minHeight: button.minHeight }];

  if (!onRemove && !onCompare) return null;
  return (
    <View style={[styles.row, { paddingHorizontal: padding, paddingBottom: padding }]}>
      {onRemove && (
        <TouchableOpacity
          aria-label={t.locale.remove}
          onPress={onRemove}
          borderColor={colors.border}
          style={[frame, styles.outlined]}
        >
          <Text weight="semiBold" size={button.text}>
            {t.locale.remove}
          </Text>
        </TouchableOpacity>
      )}
      {onCompare && (
        <TouchableOpacity
          aria-label={t.locale.compare}
          onPress={onCompare}
          backgroundColor={colors.tavorinRed}
          style={frame}
        >
          <Text weight="semiBold" size={button.text} color={colors.alwaysWhite}>
            {t.locale.compare}
          </Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  outlined: { borderWidth: 1 },
});
