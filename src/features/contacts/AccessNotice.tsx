import { StyleSheet, View } from 'react-native';
import { Button, Icon, SignInGate, sharedStyles, Text } from '@/components';
import { useContactsContext, useLanguageContext, useThemeContext } from '@/contexts';

/**
 * What a sheet shows in place of the contacts while it may not list them. Asks for what is missing: the sign-in, the
 * permission, which `onManage` leads to, or the consent.
 */
export function AccessNotice({ onManage }: { onManage: () => void }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { isAuthorized, requestConsentIfNeeded } = useContactsContext();

  return (
    <SignInGate>
      <View style={styles.notice}>
        <Icon name="user-settings" size={48} color={colors.textLight} />
        <Text type="h3" style={sharedStyles.textAlignCenter}>
          {isAuthorized ? t.locale.consent_required : t.locale.contact_permission_required}
        </Text>
        {!isAuthorized && (
          <Text color={colors.textLight} style={sharedStyles.textAlignCenter}>
            {t.locale.contact_permission_share_message}
          </Text>
        )}
        <Button variant="primary" onPress={isAuthorized ? requestConsentIfNeeded : onManage} style={styles.button}>
          {isAuthorized ? t.locale.grant_allow : t.locale.manage_contacts}
        </Button>
      </View>
    </SignInGate>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 14, paddingHorizontal: 30, paddingVertical: 50 },
  button: { alignSelf: 'stretch', marginTop: 10 },
});
