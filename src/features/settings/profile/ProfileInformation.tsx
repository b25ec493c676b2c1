import { useEffect } from 'react';
import { Divider, Switch } from '@/components';
import { useLanguageContext, useUserContext } from '@/contexts';
import { navigate } from '@/core/navigation';
import { SettingRow } from '../parts/SettingRow';
import { SettingsPage } from '../parts/SettingsPage';
import { PhotoHeader } from './PhotoHeader';
import { useAvatar } from './useAvatar';
import { useVisibility, type VisibilityKey } from './useVisibility';

/** The public professional profile. */
export function ProfileInformation() {
  const { t, language } = useLanguageContext();
  const { user, reloadUser, isSavingProfileSection } = useUserContext();
  const { values, isSaving, handleVisibilityChange } = useVisibility();
  const avatar = useAvatar();
  const { locale } = t;
  const profile = user?.information.profile;
  const slogan = profile?.aboutDetails?.find((detail) => detail.language === language.value)?.slogan;

  useEffect(() => {
    void reloadUser();
  }, [reloadUser]);

  const switchFor = (key: VisibilityKey, label: string, description: string) => (
    <Switch
      label={label}
      description={description}
      value={values[key]}
      disabled={isSaving(key)}
      onValueChange={(value) => handleVisibilityChange(key, value)}
    />
  );

  return (
    <SettingsPage title={locale.menuProfile_list2}>
      {user && <PhotoHeader information={user.information} avatar={avatar} onPress={() => navigate('Account')} />}
      <Divider />
      {switchFor('shareProfile', locale.agent_visibility, locale.agent_list)}
      {values.shareProfile && (
        <>
          <Divider />
          {switchFor('sharePhone', locale.agent_list_phone, locale.agent_list_2)}
          {switchFor('AllowDurations', locale.agent_list_periods, locale.agent_list_4)}
          {switchFor('ShowTransactionCounts', locale.agent_list_transactions, locale.agent_list_5)}
          {switchFor('AllowComment', locale.agent_comments, locale.agent_list_3)}
        </>
      )}
      <Divider />
      <SettingRow
        name={locale.spoken_language}
        value={`${profile?.SpokenLanguages?.length ?? 0} ${locale.selected}`}
        isBusy={isSavingProfileSection}
        onPress={() => navigate('SpokenLanguages')}
      />
      <SettingRow
        name={locale.agency_details}
        value={profile?.officeName || locale.not_set}
        isBusy={isSavingProfileSection}
        onPress={() => navigate('AgencyDetails')}
      />
      <SettingRow
        name={locale.consultant_yourAbout}
        value={slogan || locale.not_set}
        isBusy={isSavingProfileSection}
        onPress={() => navigate('AboutMe')}
      />
      <SettingRow name={locale.agent_certs} onPress={() => navigate('Certificates')} />
    </SettingsPage>
  );
}
