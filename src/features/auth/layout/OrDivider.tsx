/*
 * Draws the translated "or" between two lines in the theme's border colour.
 */
import { Divider, sharedStyles, Text, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { loginStyles } from './loginStyles';

export function OrDivider() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  // The same element is rendered on both sides, so the two lines cannot differ in style.
  const line = <Divider color={colors.border} style={sharedStyles.flex1} />;

  return (
    <View style={loginStyles.orContainer}>
      {line}
      <Text type="d1" color={colors.textLight}>
        {t.locale.or}
      </Text>
      {line}
    </View>
  );
}
