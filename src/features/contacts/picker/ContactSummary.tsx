import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ContactAvatar, Icon, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { getNameOrPhone } from '@/services/contacts';

/** A chosen contact's avatar, name and first number, side by side. */
export function ContactSummary({ contact, ...avatar }: { contact: ContactRecord; size: number; isOutlined?: boolean }) {
  const { colors } = useThemeContext();
  const name = getNameOrPhone(contact);

  return (
    <View style={styles.summary}>
      <ContactAvatar contact={contact} {...avatar} />
      <View style={styles.lines}>
        <Text weight="semiBold" numberOfLines={1}>
          {name}
        </Text>
        {!!contact.Phone1 && contact.Phone1 !== name && (
          <Text size={12} color={colors.textLight} numberOfLines={1}>
            {contact.Phone1}
          </Text>
        )}
      </View>
    </View>
  );
}

interface UnselectButtonProps {
  contact: ContactRecord;
  size?: number;
  onPress: (contact: ContactRecord) => void;
  style?: StyleProp<ViewStyle>;
}

export function UnselectButton({ contact, size = 18, onPress, style }: UnselectButtonProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <TouchableOpacity
      aria-label={`${t.locale.remove}: ${getNameOrPhone(contact)}`}
      onPress={() => onPress(contact)}
      style={style}
    >
      <Icon name="close-circle" size={size} color={colors.inputIcon} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  summary: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, pointerEvents: 'none' },
  lines: { flex: 1 },
});
