import { StyleSheet } from 'react-native';
import { Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { haptics } from '@/platform/haptics';
import { modeColor } from '../results';

const modes = [
  { forRent: false, label: 'value_filter_model_12' },
  { forRent: true, label: 'value_filter_model_22' },
] as const;

interface ModeSwitchProps {
  isRent: boolean;
  setIsRent: (isRent: boolean) => void;
  hasFailed: boolean;
}

/** Switches the whole screen between sale and rent. */
export function ModeSwitch({ isRent, setIsRent, hasFailed }: ModeSwitchProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  function press(forRent: boolean) {
    setIsRent(forRent);
    // If the valuation has a value, the phone vibrates when the press changes the mode. If the valuation has failed, it
    // vibrates when the press changes nothing.
    if ((forRent === isRent) === hasFailed) haptics.trigger('impactLight');
  }

  return (
    <View role="radiogroup" backgroundColor={colors.backgroundDark} style={styles.track}>
      {modes.map(({ forRent, label }) => (
        <TouchableOpacity
          key={label}
          role="radio"
          aria-checked={forRent === isRent}
          hitSlop={0}
          backgroundColor={forRent === isRent ? modeColor(colors, isRent) : undefined}
          onPress={() => press(forRent)}
          style={styles.mode}
        >
          <Text weight="semiBold" color={forRent === isRent ? colors.alwaysWhite : colors.text} numberOfLines={1}>
            {t.locale[label]}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', alignSelf: 'center', width: '100%', maxWidth: 380, padding: 3, borderRadius: 12 },
  mode: { flex: 1, alignItems: 'center', paddingVertical: 9, borderRadius: 10 },
});
