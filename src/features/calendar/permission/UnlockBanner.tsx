import { StyleSheet } from 'react-native';
import { Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { navigateToTab } from '@/core/navigation';

/** Leads to the CRM hub's agenda, which asks for the permission. */
export function UnlockBanner() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <TouchableOpacity
      aria-label={t.locale.unlock_crm_features}
      hitSlop={0}
      onPress={() => navigateToTab('Assistant', { activeTab: 'agenda' })}
      backgroundColor={colors.tavorinRed}
      style={styles.banner}
    >
      <View style={styles.texts}>
        <Text type="labelBold" color={colors.alwaysWhite}>
          {t.locale.unlock_crm_features}
        </Text>
        <Text size={13} color={colors.alwaysWhite}>
          {t.locale.activate_calendar_permission}
        </Text>
      </View>
      <View backgroundColor={colors.alwaysWhite} style={styles.pill}>
        <Text size={14} weight="semiBold" color={colors.tavorinRed}>
          {t.locale.activate}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderRadius: 12 },
  texts: { flex: 1, gap: 4 },
  pill: { paddingHorizontal: 16, paddingVertical: 8, borderRadius: 18 },
});
