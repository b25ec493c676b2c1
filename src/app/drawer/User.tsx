import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { Icon, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { fullNameOf } from '@/core/domain/account';
import { navigate } from '@/core/navigation';
import type { UserInformation } from '@/core/records/user';
import { settings } from '@/core/settings';
import { parsePhoneNumber } from '@/core/text';

export function User({ information }: { information: UserInformation }) {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();
  const { isAgentProfileListed, userIsAvailable } = useUserContext();
  const { id, email, phoneNumber, profile } = information;
  const name = fullNameOf(profile);
  const address = phoneNumber ? parsePhoneNumber(phoneNumber) : email;

  return (
    <TouchableOpacity
      aria-label={name || t.locale.menuProfile_list2}
      aria-valuetext={address ?? undefined}
      onPress={() => navigate('AgentDetail', { item: id.value })}
      style={styles.row}
    >
      <View backgroundColor={colors.iconBackground} style={styles.avatar}>
        <Icon name="user" size={26} color={colors.icon} />
        <Image source={profile.avatarUrl || settings.defaultAvatarUrl || null} style={[styles.avatar, styles.photo]} />
        {isAgentProfileListed && (
          <View
            role="img"
            aria-label={userIsAvailable ? t.locale.available : t.locale.not_available}
            backgroundColor={userIsAvailable ? colors.green : colors.red}
            borderColor={colors.backgroundSecond}
            style={styles.status}
          />
        )}
      </View>
      <View style={styles.texts}>
        <View style={styles.nameLine}>
          <Text size={17} weight="semiBold" numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Icon name="chevron-right" size={18} color={colors.textLight} />
        </View>
        <Text type="d1" color={colors.textLight} numberOfLines={1}>
          {address}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12 },
  avatar: { width: 50, height: 50, borderRadius: 25, alignItems: 'center', justifyContent: 'center' },
  photo: { position: 'absolute' },
  status: { position: 'absolute', right: 0, bottom: 0, width: 14, height: 14, borderRadius: 7, borderWidth: 2 },
  texts: { flex: 1, gap: 2 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  name: { flexShrink: 1 },
});
