import { StyleSheet } from 'react-native';
import { useThemeContext } from '@/contexts';
import { Currency } from './Currency';

/** The currency picker among the round buttons of a screen's header. */
export function CurrencyButton() {
  const { colors } = useThemeContext();
  return (
    <Currency
      size={18}
      position="bottom"
      containerStyle={[styles.disc, { backgroundColor: colors.inputBackgroundOpal }]}
    />
  );
}

const styles = StyleSheet.create({
  disc: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
