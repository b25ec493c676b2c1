import type { PropsWithChildren } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { BackArrow, ContactAvatar, Icon, Text, View } from '@/components';
import { useThemeContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { getFullName } from '@/services/contacts';

export function ContactHeader({
  item,
  isLoading,
  children,
}: PropsWithChildren<{ item: ContactRecord; isLoading: boolean }>) {
  const { colors } = useThemeContext();

  return (
    <View backgroundColor={colors.header} borderColor={colors.borderSecond} style={styles.header}>
      <BackArrow containerStyle={styles.back} />
      <View style={styles.mark}>
        {isLoading && <ActivityIndicator size="small" color={colors.textLight} />}
        {!isLoading && item.Following && (
          <Icon testID="follow-mark" name="check-double" size={22} color={colors.tavorinBlue} />
        )}
      </View>
      <ContactAvatar contact={item} size={86} textSize={32} />
      <Text role="heading" size={32} weight="semiBold" numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7}>
        {getFullName(item) || 'Untitled'}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    gap: 8,
    paddingTop: 14,
    paddingBottom: 12,
    paddingHorizontal: 12,
    borderBottomWidth: 0.5,
  },
  back: { position: 'absolute', top: 8, left: 12 },
  mark: {
    position: 'absolute',
    top: 8,
    right: 12,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
