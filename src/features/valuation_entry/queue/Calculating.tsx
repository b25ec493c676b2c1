import { View } from 'react-native';
import { Animation, sharedStyles } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';

/** Shown in place of a form while its property is being valued. */
export function Calculating() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <View style={sharedStyles.centerScreen}>
      <Animation type="valuation" title={t.locale.valuation_ready} backgroundColor={colors.background} />
    </View>
  );
}
