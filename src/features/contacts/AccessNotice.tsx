import { StyleSheet, View } from 'react-native';
import { Button, Icon, sharedStyles, Text } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';

/** What a sheet shows in place of the contacts while the app may not read them. */
export function AccessNotice({ onManage }: { onManage: () => void }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <View style={styles.notice}>
      <Icon name="user-settings" size={48} color={colors.textLight} />
      <Text type="h3" style={sharedStyles.textAlignCenter}>
        {t.locale.contact_permission_required}
      </Text>
      <Text color={colors.textLight} style={sharedStyles.textAlignCenter}>
        {t.locale.contact_permission_share_message}
      </Text>
      <Button variant="primary" onPress={onManage} style={styles.button}>
        {t.locale.manage_contacts}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 14, paddingHorizontal: 30, paddingVertical: 50 },
  button: { alignSelf: 'stretch', marginTop: 10 },
});
