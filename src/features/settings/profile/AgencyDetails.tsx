import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Divider, Icon, Note, OnLoadImage, TextInput, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { useWrite } from '@/core/requests';
import { uploadLogo } from '../api';
import { Section } from '../parts/Section';
import { SettingsPage } from '../parts/SettingsPage';
import { pickPicture } from './pickPicture';
import { useSectionSave } from './useSectionSave';

const LOGO_SIZE = 500;
const LARGEST_LOGO_BYTES = 10_000_000;

export function AgencyDetails() {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { user, reloadUser } = useUserContext();
  const [name, setName] = useState(user?.information.profile.officeName ?? '');
  const [logoUrl, setLogoUrl] = useState(user?.information.profile.logoUrl ?? '');
  const { isBusy: isUploading, run } = useWrite();
  const upload = useRef<Promise<string | undefined>>(undefined);

  const { handleBackPress, noteModified } = useSectionSave({
    draft: async () => ({ OfficeName: name, LogoUrl: (await upload.current?.catch(() => undefined)) ?? logoUrl }),
    changes(agency, saved) {
      const hasAgencyChanges = agency.OfficeName !== saved.OfficeName || agency.LogoUrl !== saved.LogoUrl;
      return hasAgencyChanges ? agency : undefined;
    },
    logLine: 'Error saving agency details:',
  });

  async function pickAndUpload(): Promise<string | undefined> {
    const image = await pickPicture('library', LOGO_SIZE);
    if (!image) return undefined;
    if (image.size > LARGEST_LOGO_BYTES) {
      showMessage({ message: t.locale.max_file_size_10mb, type: 'warning' });
      return undefined;
    }
    const { savedUrl, lastModifiedDate } = await uploadLogo(image.data, language);
    noteModified(lastModifiedDate);
    setLogoUrl(savedUrl);
    void reloadUser();
    return savedUrl;
  }

  function onButtonPress() {
    const start = () => {
      upload.current = pickAndUpload();
      return upload.current;
    };
    void run(start, { logLine: 'Error uploading office logo:', failureMessage: t.locale.p_logo_error });
  }

  return (
    <SettingsPage
      keyboard
      title={t.locale.agency_details}
      intro={t.locale.agency_details_intro}
      callback={handleBackPress}
    >
      <Section title={t.locale.consultant_name} note={t.locale.agency_details_name_info}>
        <TextInput
          aria-label={t.locale.consultant_name}
          placeholder={t.locale.consultant_name_placeholder}
          value={name}
          onChangeText={setName}
          autoCapitalize="words"
          autoComplete="organization-title"
          returnKeyType="done"
          maxLength={50}
        />
      </Section>
      <Divider />
      <Section title={t.locale.consultant_logo} note={t.locale.agency_details_logo_info}>
        <TouchableOpacity
          aria-label={t.locale.click_to_upload_logo}
          disabled={isUploading}
          onPress={onButtonPress}
          borderColor={colors.border}
          style={styles.logoBox}
        >
          {isUploading && <ActivityIndicator size="small" color={colors.text} />}
          {!isUploading && !!logoUrl && (
            <OnLoadImage uri={logoUrl} resizeMode="contain" style={StyleSheet.absoluteFill} />
          )}
          {!isUploading && !logoUrl && (
            <>
              <Icon name="picture" size={32} color={colors.textLight} />
              <Note>{t.locale.click_to_upload_logo}</Note>
            </>
          )}
        </TouchableOpacity>
      </Section>
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  logoBox: {
    width: 200,
    height: 200,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 12,
    overflow: 'hidden',
  },
});
