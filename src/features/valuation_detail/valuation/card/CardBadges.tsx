import { StyleSheet } from 'react-native';
import { Text, TouchableOpacity, View, withOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { PropertyContactLink } from '@/core/records/contact';
import type { PropertyRecord } from '@/core/records/property';
import { getContactTypeBadgeColor } from '@/services/contacts';
import { categoryLabel, contactBadgeText } from './cardRules';

const NAMED_CONTACTS = 2;

interface CardBadgesProps {
  property: PropertyRecord;
  contacts: readonly PropertyContactLink[];
  onContactAssign: () => void;
}

/** The card's top line: the linked contacts on the left, the category on the right. */
export function CardBadges({ property, contacts, onContactAssign }: CardBadgesProps) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const others = contacts.length - NAMED_CONTACTS;

  return (
    <View style={styles.row}>
      {contacts.slice(0, NAMED_CONTACTS).map((contact) => (
        <TouchableOpacity
          key={contact.ContactId}
          backgroundColor={withOpacity(getContactTypeBadgeColor(contact.Types, t), 0.18)}
          onPress={onContactAssign}
          style={[styles.badge, styles.contact]}
        >
          <BadgeText text={contactBadgeText(contact, t, language.isoCode)} />
        </TouchableOpacity>
      ))}
      {others > 0 && (
        <TouchableOpacity backgroundColor={colors.backgroundDark} onPress={onContactAssign} style={styles.badge}>
          <BadgeText text={`+${others}`} />
        </TouchableOpacity>
      )}
      <View backgroundColor={colors.backgroundDark} style={[styles.badge, styles.category]}>
        <BadgeText text={t.locale[categoryLabel(property)]} />
      </View>
    </View>
  );
}

function BadgeText({ text }: { text: string }) {
  return (
    <Text size={12} weight="medium" numberOfLines={1}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  badge: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 8 },
  contact: { flexShrink: 1 },
  category: { marginLeft: 'auto' },
});
