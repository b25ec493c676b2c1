import { Keyboard, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { KeyboardAccessory } from '@/platform/KeyboardAccessory';
import { system } from '@/platform/system';
import { Icon } from '../../icons/Icon';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';

/** A button above the iOS keyboard that hides it, since number pads have no key for that. Render it after its field. */
export function KeyboardBar({ id, marginRight = 16 }: { id: string; marginRight?: number }) {
  if (!system.isIOS) return null;
  return (
    <KeyboardAccessory nativeID={id}>
      <HideKeyboardTab onPress={() => Keyboard.dismiss()} style={{ marginRight }} />
    </KeyboardAccessory>
  );
}

export function HideKeyboardTab({ onPress, style }: { onPress: () => void; style?: StyleProp<ViewStyle> }) {
  const { colors, theme } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <TouchableOpacity
      aria-label={t.locale.close}
      onPress={onPress}
      backgroundColor={colors.headerSelect}
      style={[styles.button, style]}
    >
      <Icon name="keyboard-down" size={22} color={theme === 'dark' ? colors.alwaysWhite : colors.alwaysBlack} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    width: 50,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
});
