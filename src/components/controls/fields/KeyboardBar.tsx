import { Keyboard, StyleSheet } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { KeyboardAccessory } from '@/platform/KeyboardAccessory';
import { system } from '@/platform/system';
import { Icon } from '../../icons/Icon';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';

/** The button above the iOS keyboard that hides it; number pads have no key for that. Render it after its field. */
export function KeyboardBar({ id, marginRight = 16 }: { id: string; marginRight?: number }) {
  const { colors, theme } = useThemeContext();
  const { t } = useLanguageContext();

  if (!system.isIOS) return null;
  return (
    <KeyboardAccessory nativeID={id}>
      <TouchableOpacity
        aria-label={t.locale.close}
        onPress={() => Keyboard.dismiss()}
        backgroundColor={colors.headerSelect}
        style={[styles.button, { marginRight }]}
      >
        <Icon name="keyboard-down" size={22} color={theme === 'dark' ? colors.alwaysWhite : colors.alwaysBlack} />
      </TouchableOpacity>
    </KeyboardAccessory>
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
