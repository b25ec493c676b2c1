import { StyleSheet, View } from 'react-native';
import { Icon, Text } from '@/components';
import { useThemeContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { getFullName } from '@/services/contacts';

/** The name on one line and, for a followed contact, a mark that stays visible beside a long name. */
export function ContactName({ contact, hasFollowMark }: { contact: ContactRecord; hasFollowMark: boolean }) {
  const { colors } = useThemeContext();

  return (
    <View style={styles.line}>
      <Text weight="bold" numberOfLines={1} style={styles.name}>
        {getFullName(contact)}
      </Text>
      {hasFollowMark && <Icon testID="follow-mark" name="check-double" size={14} color={colors.tavorinBlue} />}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
});
