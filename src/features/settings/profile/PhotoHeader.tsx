import { Image } from 'expo-image';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Icon, Note, Text, Tooltip, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { formatDate, formatDateString } from '@/core/format';
import type { UserInformation } from '@/core/records/user';
import { settings } from '@/core/settings';
import { parsePhoneNumber } from '@/core/text';
import type { Avatar } from './useAvatar';

interface PhotoHeaderProps {
  information: UserInformation;
  avatar: Avatar;
  /** Called for a tap on the name and dates. */
  onPress: () => void;
}

/** The user's photo, with the account's name and dates beside it. A tap on the photo offers to replace it. */
export function PhotoHeader({ information, avatar, onPress }: PhotoHeaderProps) {
  return (
    <View style={styles.header}>
      <ProfileImage {...avatar} />
      <UserInfo information={information} onPress={onPress} />
    </View>
  );
}

function ProfileImage({ avatarURL, isUploading, takeAvatarPhoto, pickAvatarFromLibrary }: Avatar) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { isAgentProfileListed, userIsAvailable } = useUserContext();

  return (
    <Tooltip
      label={t.locale.select_photo}
      options={[
        { label: t.locale.use_camera, icon: 'camera', onSelect: takeAvatarPhoto },
        { label: t.locale.select_photo, icon: 'picture', onSelect: pickAvatarFromLibrary },
      ]}
    >
      <View borderColor={colors.textLight} style={styles.ring}>
        {isUploading ? (
          <ActivityIndicator size="small" color={colors.text} />
        ) : (
          <Image source={avatarURL || settings.defaultAvatarUrl || null} accessibilityLabel="" style={styles.photo} />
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

function UserInfo({ information: { profile, phoneNumber, email }, onPress }: Omit<PhotoHeaderProps, 'avatar'>) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const name = [profile.name, profile.surName].join(' ').trim();
  const address = phoneNumber ? parsePhoneNumber(phoneNumber) : email;
  const dayOf = (label: string, date: string | null | undefined) =>
    date ? [`${label} ${formatDateString(formatDate(date), language)}`] : [];
  const dates = [
    ...dayOf(t.locale.p_register_time, profile.registrationDate),
    ...dayOf(t.locale.p_last_login, profile.lastLoginDate),
  ];

  return (
    <TouchableOpacity
      aria-label={name || email || t.locale.menuProfile_list2}
      aria-valuetext={[address, ...dates].filter(Boolean).join(', ')}
      onPress={onPress}
      style={styles.info}
    >
      <View style={styles.nameRow}>
        <Text size={18} weight="semiBold" numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Icon name="chevron-right" color={colors.textLight} />
      </View>
      <Text numberOfLines={1}>{address}</Text>
      {dates.map((text) => (
        <Note key={text}>{text}</Note>
      ))}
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
