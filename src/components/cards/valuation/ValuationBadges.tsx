import { StyleSheet, View } from 'react-native';
import { useThemeContext } from '@/contexts';
import type { ReceivedContact } from '@/core/records/contact';
import type { LanguageFile } from '@/locales';
import { contactBadgeText, getContactTypeBadgeColor } from '@/services/contacts';
import { Icon } from '../../icons/Icon';
import { Text } from '../../primitives/Text';

const MOST_CONTACTS = 2;

export interface ContactBadge {
  text: string;
  color: string;
}

/** The first linked contacts, and how many others there are. */
export function contactBadges(contacts: ReceivedContact[], t: LanguageFile): ContactBadge[] {
  const others = contacts.length - MOST_CONTACTS;
  const badges = contacts
    .slice(0, MOST_CONTACTS)
    .map((contact) => ({ text: contactBadgeText(contact, t), color: getContactTypeBadgeColor(contact.Types, t) }));
  if (others > 0) badges.push({ text: `+${others}`, color: getContactTypeBadgeColor([], t) });
  return badges;
}

/** Badges over the card's picture. */
export function ContactBadges({ badges }: { badges: ContactBadge[] }) {
  const { colors } = useThemeContext();

  return (
    <View style={styles.contacts}>
      {badges.map(({ text, color }, index) => (
        <View
          key={`${index} ${text}`}
          style={[styles.contact, { backgroundColor: `${color}E6`, borderColor: `${color}40` }]}
        >
          <Text weight="semiBold" size={10} color={colors.alwaysWhite} numberOfLines={1}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}

export function ReportBadge({ count }: { count: number }) {
  const { colors } = useThemeContext();

  return (
    <View testID="report-count" style={[styles.reports, { backgroundColor: colors.backgroundDark }]}>
      <Icon name="copy" size={11} color={colors.textLight} />
      <Text weight="medium" size={11} color={colors.textLight}>
        {count}
      </Text>
    </View>
  );
}

export function ChangeBadge({ change }: { change: 'up' | 'down' }) {
  const { colors } = useThemeContext();

  return (
    <View
      testID={`value-${change}`}
      style={[styles.change, { backgroundColor: change === 'up' ? colors.green300 : colors.red100 }]}
    >
      <Icon name={`arrow-${change}`} size={9} color={colors.alwaysWhite} />
    </View>
  );
}

const styles = StyleSheet.create({
  contacts: { position: 'absolute', top: 4, left: 4, alignItems: 'flex-start', gap: 2 },
  contact: { maxWidth: 90, paddingVertical: 1, paddingHorizontal: 5, borderRadius: 8, borderWidth: 1 },
  reports: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderTopRightRadius: 12,
    borderBottomLeftRadius: 12,
  },
  change: { width: 16, height: 16, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
});
