import { sharedStyles, Text, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { meetsPasswordRules, passwordList } from './passwordRules';

/**
 * The rules for a new password: green if they are met, and red if not. The list shows from the first character until
 * all rules are met.
 */
export function PasswordRuleList({ password, confirmation }: { password: string; confirmation: string }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  if (!(password || confirmation) || meetsPasswordRules(password, confirmation)) return null;

  return (
    <View role="list" style={[sharedStyles.gap5, sharedStyles.paddingHorizontal10]}>
      {passwordList.map(({ key, text, isMet }) => (
        <Text key={key} role="listitem" size={13} color={isMet(password, confirmation) ? colors.green : colors.red}>
          {t.locale[text]}
        </Text>
      ))}
    </View>
  );
}
