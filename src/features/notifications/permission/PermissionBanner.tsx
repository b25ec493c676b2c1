import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text, TouchableOpacity, View, withOpacity } from '@/components';
import { useDataContext, useLanguageContext, useThemeContext } from '@/contexts';
import { onForeground } from '@/core/device';
import { getNotificationPermissionStatus } from '@/core/permissions';
import { scheduleUpcomingReminders } from '@/services/calendar';
import { checkPermissionAndGoSettings } from './checkPermissionAndGoSettings';

/** Shown for as long as the system's notification permission is missing. */
export function PermissionBanner({ onAnswer, style }: { onAnswer?: () => void; style?: StyleProp<ViewStyle> }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { notificationWarning, setNotificationWarning } = useDataContext();

  function follow(isGranted: boolean) {
    setNotificationWarning(!isGranted);
    if (isGranted) void scheduleUpcomingReminders();
    onAnswer?.();
  }

  // The user may come back from the system's settings.
  const lookAgain = useEffectEvent(async () => {
    if (notificationWarning && (await getNotificationPermissionStatus()) === 'granted') follow(true);
  });
  useEffect(() => onForeground(() => void lookAgain()), []);

  if (!notificationWarning) return null;
  return (
    <TouchableOpacity
      aria-label={t.locale.allow_notifications}
      aria-valuetext={t.locale.allow_notifications_description}
      onPress={async () => follow(await checkPermissionAndGoSettings())}
      backgroundColor={withOpacity(colors.orange, 0.12)}
      borderColor={withOpacity(colors.orange, 0.5)}
      style={[styles.banner, style]}
    >
      <View style={styles.texts}>
        <Text weight="bold" size={14} numberOfLines={1}>
          {t.locale.allow_notifications}
        </Text>
        <Text size={11} numberOfLines={3} color={colors.textLight}>
          {t.locale.allow_notifications_description}
        </Text>
      </View>
      <View backgroundColor={colors.orange} style={styles.button}>
        <Text weight="semiBold" size={12} color={colors.realBlack} style={styles.buttonText}>
          {t.locale.open_settings}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 10, borderWidth: 1, borderRadius: 12 },
  texts: { flex: 1, gap: 2 },
  button: { maxWidth: 76, paddingVertical: 6, paddingHorizontal: 4, borderRadius: 8 },
  buttonText: { textAlign: 'center' },
});
