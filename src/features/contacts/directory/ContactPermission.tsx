import { ActivityIndicator, StyleSheet } from 'react-native';
import { Button, sharedStyles, Text, View } from '@/components';
import { type PermissionRequestState, useLanguageContext, useThemeContext } from '@/contexts';
import type { ColorName } from '@/core/theme/palette';
import type { TextKey } from '@/locales';
import { ContactsAnimation } from './ContactsAnimation';

const looks: Record<PermissionRequestState, { color: ColorName; title: TextKey; message: TextKey; speed: number }> = {
  initial: { color: 'tavorinRed', title: 'unlock_crm_features', message: 'grant_access2', speed: 1 },
  requesting: {
    color: 'tavorinBlue',
    title: 'requesting_permission',
    message: 'contacts_permission_requesting_message',
    speed: 1,
  },
  denied: {
    color: 'backgroundSecond',
    title: 'permission_denied',
    message: 'contacts_permission_denied_message',
    speed: 0.8,
  },
  error: { color: 'red', title: 'error', message: 'permission_request_failed', speed: 0 },
};

interface ContactPermissionProps {
  permissionState: PermissionRequestState;
  permissionError: string;
  onRequestPermission: () => void;
  onRetry: () => void;
  onOpenSettings: () => void;
}

/** Stands in for the directory while the app may not read the address book. */
export function ContactPermission({
  permissionState: state,
  permissionError,
  onRequestPermission,
  onRetry,
  onOpenSettings,
}: ContactPermissionProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { color, title, message, speed } = looks[state];
  const isPlain = state === 'denied';
  const white = { backgroundColor: colors.alwaysWhite, color: colors[color] };

  return (
    <View style={styles.page}>
      <View backgroundColor={colors[color]} style={styles.card}>
        {state === 'requesting' ? (
          <ActivityIndicator size="large" color={colors.alwaysWhite} />
        ) : (
          <ContactsAnimation speed={speed} />
        )}
        <Text
          role="heading"
          type="h2"
          color={isPlain ? colors.text : colors.alwaysWhite}
          style={sharedStyles.textAlignCenter}
        >
          {t.locale[title]}
        </Text>
        <Text size={14} color={isPlain ? colors.textLight : colors.alwaysWhite} style={styles.message}>
          {(state === 'error' && permissionError) || t.locale[message]}
        </Text>
        {state === 'initial' && (
          <Button {...white} onPress={onRequestPermission}>
            {t.locale.grant_permission}
          </Button>
        )}
        {state === 'denied' && (
          <Button variant="primary" onPress={onOpenSettings}>
            {t.locale.open_settings}
          </Button>
        )}
        {(state === 'denied' || state === 'error') && (
          <Button variant="tertiary" fill="outline" {...(!isPlain && white)} onPress={onRetry}>
            {t.locale.try_again}
          </Button>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 20 },
  card: { width: '100%', maxWidth: 400, padding: 24, gap: 14, borderRadius: 20 },
  message: { textAlign: 'center', lineHeight: 20 },
});
