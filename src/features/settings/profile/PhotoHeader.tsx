import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Icon, Text, Tooltip, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { updateUser } from '@/core/account';
import { formatDateString } from '@/core/format';
import { showMessage } from '@/core/messages';
import type { UserInformation } from '@/core/records/user';
import { settings } from '@/core/settings';
import { parsePhoneNumber } from '@/core/text';
import { uploadAvatar } from '../api';
import { attempt } from '../attempt';
import { Note } from '../parts/Section';
import { pickPicture } from './pickPicture';

const AVATAR_SIZE = 1100;

/** The user's photo, which a tap replaces, beside the account's name and dates. */
export function PhotoHeader({ information, onPress }: { information: UserInformation; onPress: () => void }) {
  return (
    <View style={styles.header}>
      <ProfileImage avatarUrl={information.profile.avatarUrl} />
      <UserInfo information={information} onPress={onPress} />
    </View>
  );
}

function ProfileImage({ avatarUrl }: { avatarUrl: string | null | undefined }) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { setUser, isAgentProfileListed, userIsAvailable } = useUserContext();
  const [isUploading, setIsUploading] = useState(false);
  // The picked file stands in until the record names another photo.
  const [uploaded, setUploaded] = useState<{ path: string; replaces: typeof avatarUrl }>();

  async function replacePhoto(source: 'camera' | 'library') {
    const image = await pickPicture(source, AVATAR_SIZE);
    if (!image) return;
    setIsUploading(true);
    if (
      await attempt(
        uploadAvatar(image.mime, image.data, language),
        `Avatar upload error (${source}):`,
        t.locale.p_avatar_error,
      )
    ) {
      setUploaded({ path: image.path, replaces: avatarUrl });
      showMessage({ message: t.locale.p_avatar_success, type: 'success' });
      void updateUser(setUser);
    }
    setIsUploading(false);
  }

  const photo = uploaded && uploaded.replaces === avatarUrl ? uploaded.path : avatarUrl;

  return (
    <Tooltip
      label={t.locale.select_photo}
      options={[
        { label: t.locale.use_camera, icon: 'camera', onSelect: () => replacePhoto('camera') },
        { label: t.locale.select_photo, icon: 'picture', onSelect: () => replacePhoto('library') },
      ]}
    >
      <View borderColor={colors.textLight} style={styles.ring}>
        {isUploading ? (
          <ActivityIndicator size="small" color={colors.text} />
        ) : (
          <Image source={photo || settings.defaultAvatarUrl || null} accessibilityLabel="" style={styles.photo} />
        )}
        <View backgroundColor={colors.iconBackground} style={styles.camera}>
          <Icon name="camera" size={11} />
        </View>
        {isAgentProfileListed && (
          <View
            backgroundColor={userIsAvailable ? colors.green : colors.red}
            borderColor={colors.white}
            style={styles.dot}
          />
        )}
      </View>
    </Tooltip>
  );
}

function UserInfo({
  information: { profile, phoneNumber, email },
  onPress,
}: {
  information: UserInformation;
  onPress: () => void;
}) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const name = [profile.name, profile.surName].join(' ').trim();

  return (
    <TouchableOpacity aria-label={name || email} onPress={onPress} style={styles.info}>
      <View style={styles.nameRow}>
        <Text size={18} weight="semiBold" numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Icon name="chevron-right" color={colors.textLight} />
      </View>
      <Text numberOfLines={1}>{phoneNumber ? parsePhoneNumber(phoneNumber) : email}</Text>
      {profile.registrationDate ? (
        <Note>{`${t.locale.p_register_time} ${formatDateString(profile.registrationDate, language)}`}</Note>
      ) : null}
      {profile.lastLoginDate ? (
        <Note>{`${t.locale.p_last_login} ${formatDateString(profile.lastLoginDate, language)}`}</Note>
      ) : null}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  ring: {
    width: 87,
    height: 87,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 44,
    borderStyle: 'dashed',
  },
  photo: { width: 85, height: 85, borderRadius: 43 },
  camera: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
  dot: { position: 'absolute', right: 4, bottom: 4, width: 17, height: 17, borderWidth: 2, borderRadius: 9 },
  info: { flex: 1, gap: 3 },
  nameRow: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1 },
});
