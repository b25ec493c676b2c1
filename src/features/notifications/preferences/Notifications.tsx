import { StyleSheet } from 'react-native';
import { Divider, InfoBox, Layout, Note, Switch, sharedStyles, Text, View } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { PermissionBanner } from '../permission/PermissionBanner';
import { ConsentSwitch } from './ConsentSwitch';
import { useCalendarAlarms } from './useCalendarAlarms';

const Consent = { Email: 30, Sms: 40, Call: 50 } as const;

/** How the app and the service may reach the user. */
export function Notifications() {
  const { t } = useLanguageContext();
  const { user, isLogin } = useUserContext();
  const hasEmail = Boolean(user?.information.email);
  const hasPhone = Boolean(user?.information.phoneNumber);

  return (
    <Layout
      scroll
      header={{ title: t.locale.notification, left: 'back' }}
      contentContainerStyle={[sharedStyles.settingsPage, styles.page]}
    >
      {isLogin && <PushSection />}
      <SectionHeader title={t.locale.contact_methods} description={t.locale.contact_methods_description} />
      <View style={styles.withNote}>
        <ConsentSwitch
          code={Consent.Email}
          label={t.locale.forgot_pwd_placeholder}
          description={t.locale.p_email}
          isPossible={hasEmail}
        />
        {!hasEmail && <Note>{t.locale.notification_warning_email}</Note>}
      </View>
      <ConsentSwitch code={Consent.Sms} label="SMS" description={t.locale.p_email2} isPossible={hasPhone} />
      <View style={styles.withNote}>
        <ConsentSwitch
          code={Consent.Call}
          label={t.locale.call}
          description={t.locale.p_email3}
          isPossible={hasPhone}
        />
        {!hasPhone && <Note>{t.locale.notification_warning_phone}</Note>}
      </View>
    </Layout>
  );
}

function PushSection() {
  const { t } = useLanguageContext();
  const alarms = useCalendarAlarms();

  return (
    <View style={styles.pushSection}>
      <SectionHeader title={t.locale.push_notifications} description={t.locale.push_notifications_description} />
      <PermissionBanner onAnswer={alarms.check} />
      <View style={styles.withNote}>
        <Switch
          label={t.locale.calendar_event_alerts}
          description={t.locale.calendar_alarm_notifications}
          value={alarms.isOn}
          onValueChange={alarms.change}
          disabled={alarms.isBusy}
        />
        {!alarms.isOn && (
          <InfoBox
            type="warning"
            message={t.locale.calendar_events_notification_warning}
            containerStyle={styles.warning}
          />
        )}
        {alarms.isChecking && <Note>{t.locale.checking_notification_permissions}</Note>}
      </View>
    </View>
  );
}

function SectionHeader({ title, description }: { title: string; description: string }) {
  const { colors } = useThemeContext();

  return (
    <View style={styles.sectionHeader}>
      <Text role="heading" type="h3">
        {title}
      </Text>
      <Text type="d1" color={colors.textLight} style={styles.sectionDescription}>
        {description}
      </Text>
      <Divider />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 30 },
  pushSection: { gap: 30, marginBottom: 20 },
  sectionHeader: { gap: 4 },
  sectionDescription: { marginBottom: 6 },
  withNote: { gap: 10 },
  warning: { marginTop: 0 },
});
