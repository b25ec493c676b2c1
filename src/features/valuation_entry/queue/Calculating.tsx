import { View } from 'react-native';
import { Animation, sharedStyles } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';

/** Takes a form's place while the queue works. */
export function Calculating() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <View style={sharedStyles.centerScreen}>
      <Animation type="valuation" title={t.locale.valuation_ready} backgroundColor={colors.background} />
    </View>
  );
}
