import { ActivityIndicator, StyleSheet } from 'react-native';
import { Divider, Icon, Note, OnLoadImage, TextInput, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { type Step, useWrite } from '@/core/requests';
import { uploadLogo } from '../api';
import { Section } from '../parts/Section';
import { SettingsPage } from '../parts/SettingsPage';
import { pickPicture } from './pickPicture';
import { agencyChanges, agencyOf } from './sections';
import { useSection } from './useSection';

const LOGO_SIZE = 500;
const LARGEST_LOGO_BYTES = 10_000_000;

export function AgencyDetails() {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { user, reloadUser } = useUserContext();
  const { isBusy: isUploading, run } = useWrite();
  const { edits, enter } = useSection({
    form: 'agency',
    changes: agencyChanges,
    logLine: 'Error saving agency details:',
  });
  const { officeName, logoUrl } = agencyOf(user?.information.profile, edits);

  async function pickAndUpload(_: AbortSignal, step: Step) {
    const image = await pickPicture('library', LOGO_SIZE);
    if (!image) return;
    if (image.size > LARGEST_LOGO_BYTES) {
      showMessage({ message: t.locale.max_file_size_10mb, type: 'warning' });
      return;
    }
    const { savedUrl } = await step(() => uploadLogo(image.data, language));
    // The service may have stored the new logo in the profile already. The reload shows whether it has, so that the
    // same logo is not saved again.
    await step(reloadUser);
    await step(async () => enter({ logoUrl: savedUrl }));
  }

  const onButtonPress = () =>
    void run(pickAndUpload, { logLine: 'Error uploading office logo:', failureMessage: t.locale.p_logo_error });

  return (
    <SettingsPage keyboard title={t.locale.agency_details} intro={t.locale.agency_details_intro}>
      <Section title={t.locale.consultant_name} note={t.locale.agency_details_name_info}>
        <TextInput
          aria-label={t.locale.consultant_name}
          placeholder={t.locale.consultant_name_placeholder}
          value={officeName}
          onChangeText={(text) => enter({ officeName: text })}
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
