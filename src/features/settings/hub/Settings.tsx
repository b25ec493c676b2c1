import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Divider, FeedbackModal, Note, sharedStyles, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useModalManagerContext, useThemeContext, useUserContext } from '@/contexts';
import { navigate } from '@/core/navigation';
import { checkAndShowReview } from '@/core/prompts';
import { useLegalPages } from '@/features/auth';
import { device } from '@/platform/device';
import { themeList } from '../choices/themeList';
import { SettingRow } from '../parts/SettingRow';
import { SettingsPage } from '../parts/SettingsPage';
import { PhotoHeader } from '../profile/PhotoHeader';
import { useAvatar } from '../profile/useAvatar';

export function Settings() {
  const { colors, theme, themeMenu } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { user, currency, isAgentProfileListed, userIsAvailable } = useUserContext();
  const { showSupport } = useModalManagerContext();
  const [isFeedbackShown, setIsFeedbackShown] = useState(false);
  const avatar = useAvatar();
  const { locale } = t;

  if (!currency || avatar.isUploading) {
    return (
      <View backgroundColor={colors.background} style={styles.waiting}>
        <ActivityIndicator size="small" color={colors.text} />
      </View>
    );
  }

  return (
    <SettingsPage title={locale.n_account}>
      {user && (
        <>
          <PhotoHeader information={user.information} avatar={avatar} onPress={() => navigate('ProfileInformation')} />
          <Divider />
        </>
      )}
      <SettingRow
        name={locale.theme}
        value={themeList(t).find(({ value }) => value === themeMenu)?.label ?? locale.theme_light}
        onPress={() => navigate('Themes')}
      />
      <SettingRow name={locale.localization} value={language.label} onPress={() => navigate('Languages')} />
      <SettingRow name={locale.currency} value={currency.label} onPress={() => navigate('Currency')} />
      {isAgentProfileListed && (
        <SettingRow
          name={locale.availability}
          value={userIsAvailable ? locale.available : locale.not_available}
          onPress={() => navigate('Availability')}
        />
      )}
      <Divider />
      {user && (
        <>
          <SettingRow name={locale.account} onPress={() => navigate('Account')} />
          <SettingRow name={locale.menuProfile_list2} onPress={() => navigate('ProfileInformation')} />
          <SettingRow name={locale.notification} onPress={() => navigate('Notifications')} />
          <Divider />
        </>
      )}
      <SettingRow name={locale.ilvar_settings} onPress={() => navigate('IlvarSettings')} />
      <SettingRow name={locale.layout_menu_locations} onPress={() => navigate('MapSettings')} />
      <SettingRow name={locale.storage_management} onPress={() => navigate('StorageManager')} />
      <Divider />
      {user && <SettingRow name={locale.activities} onPress={() => navigate('Activities')} />}
      {user && <SettingRow name={locale.support} icon={null} onPress={() => showSupport('support')} />}
      <SettingRow name={locale.feedback} icon={null} onPress={() => setIsFeedbackShown(true)} />
      <SettingRow
        name={locale.rate_tavorin_us}
        icon={null}
        onPress={() => checkAndShowReview(t, theme, { openStore: true })}
      />
      <Divider />
      <LegalSection />
      <FeedbackModal visible={isFeedbackShown} onClose={() => setIsFeedbackShown(false)} />
    </SettingsPage>
  );
}

function LegalSection() {
  const { terms, privacy, dataNotice } = useLegalPages();

  return (
    <View style={sharedStyles.gap15}>
      {[terms, privacy, dataNotice].map(({ title, open }) => (
        <TouchableOpacity key={title} aria-label={title} onPress={open}>
          <Text type="d1">{title}</Text>
        </TouchableOpacity>
      ))}
      <Note>{`v${device.appVersion} (${device.buildNumber})`}</Note>
    </View>
  );
}

const styles = StyleSheet.create({ waiting: { flex: 1, justifyContent: 'center' } });
