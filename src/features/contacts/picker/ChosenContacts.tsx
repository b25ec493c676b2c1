import { StyleSheet } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { ContactAvatar, Icon, sharedStyles, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { getNameOrPhone } from '@/services/contacts';
import { ContactSummary, UnselectButton } from './ContactSummary';

interface ChipActions {
  onPress?: (contact: ContactRecord) => void;
  onRemove: (contact: ContactRecord) => void;
}

/** What has been chosen so far, above the picker's list. */
export function ChosenContacts({
  contacts,
  multiselect,
  ...actions
}: ChipActions & { contacts: ContactRecord[]; multiselect: boolean }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const [first] = contacts;
  if (!first) return null;
  if (!multiselect) return <WideChip contact={first} {...actions} />;

  return (
    <View>
      <Text size={12} color={colors.textLight} style={styles.count}>
        {contacts.length} {t.locale.contacts_selected}
        {actions.onPress && ` • ${t.locale.tap_to_view_profile}`}
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.strip}
      >
        {contacts.map((contact) => (
          <Chip key={contact.Id} contact={contact} {...actions} />
        ))}
      </ScrollView>
    </View>
  );
}

const triggerOf = (contact: ContactRecord, onPress: ChipActions['onPress']) => ({
  'aria-label': getNameOrPhone(contact),
  disabled: !onPress,
  hitSlop: 0,
  onPress: () => onPress?.(contact),
});

function Chip({ contact, onPress, onRemove }: ChipActions & { contact: ContactRecord }) {
  const { colors } = useThemeContext();

  return (
    <View>
      <TouchableOpacity {...triggerOf(contact, onPress)} backgroundColor={colors.backgroundSecond} style={styles.chip}>
        <ContactAvatar contact={contact} size={36} />
        <Text size={12} weight="semiBold" numberOfLines={2} style={sharedStyles.textAlignCenter}>
          {getNameOrPhone(contact)}
        </Text>
      </TouchableOpacity>
      <UnselectButton contact={contact} size={16} onPress={onRemove} style={styles.corner} />
    </View>
  );
}

function WideChip({ contact, onPress, onRemove }: ChipActions & { contact: ContactRecord }) {
  const { colors } = useThemeContext();

  return (
    <View backgroundColor={colors.backgroundSecond} style={styles.wide}>
      <TouchableOpacity {...triggerOf(contact, onPress)} style={styles.wideBody}>
        <ContactSummary contact={contact} size={40} />
        {onPress && <Icon name="arrow-right" size={16} color={colors.inputIcon} />}
      </TouchableOpacity>
      <UnselectButton contact={contact} onPress={onRemove} />
    </View>
  );
}

const styles = StyleSheet.create({
  count: { paddingHorizontal: 15 },
  strip: { height: 105, paddingHorizontal: 15, paddingVertical: 8, gap: 8 },
  chip: { flex: 1, width: 105, alignItems: 'center', justifyContent: 'center', gap: 5, padding: 6, borderRadius: 12 },
  corner: { position: 'absolute', top: 4, right: 4 },
  wide: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginHorizontal: 15,
    marginBottom: 10,
    padding: 10,
    borderRadius: 12,
  },
  wideBody: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
});
