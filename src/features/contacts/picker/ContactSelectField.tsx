import { Keyboard, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ContactAvatar, FieldLabel, fieldStyles, Icon, sharedStyles, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { getNameOrPhone } from '@/services/contacts';
import { ContactSummary, UnselectButton } from './ContactSummary';

const MOST_CHIPS = 4;

interface ContactSelectFieldProps {
  label?: string;
  placeholder?: string;
  multiselect?: boolean;
  selectedContact?: ContactRecord | null;
  selectedContacts?: readonly ContactRecord[];
  /** Should open a `ContactSelect`. */
  onPress?: () => void;
  onUnselect?: (contact: ContactRecord) => void;
  showUnselect?: boolean;
  disabled?: boolean;
  /** Makes the border red. If it is a text, it is also shown under the field. */
  error?: boolean | string;
  required?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** The form field that shows the chosen contacts. */
export function ContactSelectField({
  label,
  placeholder,
  multiselect = false,
  selectedContact,
  selectedContacts = [],
  onPress,
  onUnselect,
  showUnselect = true,
  disabled = false,
  error = false,
  required = false,
  containerStyle,
  style,
}: ContactSelectFieldProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const single = multiselect ? undefined : selectedContact;
  const several = multiselect ? selectedContacts : [];
  const unselect = showUnselect && !disabled ? onUnselect : undefined;
  const hint = placeholder ?? t.locale.select_contact;

  function open() {
    Keyboard.dismiss();
    onPress?.();
  }

  return (
    <View style={[fieldStyles.column, containerStyle]}>
      {!!label && (
        <FieldLabel isRequired={required} isMultiple={multiselect} style={fieldStyles.label}>
          {label}
        </FieldLabel>
      )}
      <View
        backgroundColor={disabled ? colors.backgroundSecond : colors.inputBackground}
        borderColor={error ? colors.red : colors.borderSecond}
        style={[fieldStyles.box, styles.box, disabled && styles.dimmed, style]}
      >
        {/* This lies behind the content, not around it: a screen reader can't reach a button inside another. */}
        <TouchableOpacity
          role="combobox"
          aria-label={label ?? hint}
          disabled={disabled}
          hitSlop={0}
          onPress={open}
          style={StyleSheet.absoluteFill}
        />
        <View style={[styles.line, single && styles.tallLine]}>
          {single ? (
            <ContactSummary contact={single} size={32} isOutlined />
          ) : (
            <Count count={several.length} hint={hint} />
          )}
          {single && unselect && <UnselectButton contact={single} onPress={unselect} />}
          <View style={styles.inert}>
            <Icon name="chevron-down" size={16} color={colors.inputIcon} />
          </View>
        </View>
        {several.length > 0 && <Chips contacts={several} onUnselect={unselect} />}
      </View>
      {typeof error === 'string' && !!error && (
        <Text size={12} color={colors.red}>
          {error}
        </Text>
      )}
    </View>
  );
}

function Count({ count, hint }: { count: number; hint: string }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <View style={[sharedStyles.flex1, styles.face]}>
      {count > 0 && <Icon name="user" size={14} color={colors.inputIcon} />}
      <Text size={16} color={count > 0 ? colors.text : colors.textDark} numberOfLines={1} style={styles.shrink}>
        {count > 0 ? `${count} ${t.locale.contacts_selected}` : hint}
      </Text>
    </View>
  );
}

function Chips({
  contacts,
  onUnselect,
}: {
  contacts: readonly ContactRecord[];
  onUnselect?: (contact: ContactRecord) => void;
}) {
  const { colors } = useThemeContext();

  return (
    <View style={styles.chips}>
      {contacts.slice(0, MOST_CHIPS).map((contact) => (
        <View key={contact.Id} backgroundColor={colors.iconBackground} style={styles.chip}>
          <View style={[styles.shrink, styles.face]}>
            <ContactAvatar contact={contact} size={20} textSize={8} isOutlined />
            <Text size={12} numberOfLines={1} style={styles.shrink}>
              {getNameOrPhone(contact)}
            </Text>
          </View>
          {onUnselect && <UnselectButton contact={contact} size={14} onPress={onUnselect} />}
        </View>
      ))}
      {contacts.length > MOST_CHIPS && (
        <View borderColor={colors.inputIcon} style={[styles.chip, styles.more]}>
          <Text size={12} color={colors.textLight}>{`+${contacts.length - MOST_CHIPS}`}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'column', alignItems: 'stretch', paddingHorizontal: 16 },
  dimmed: { opacity: 0.6 },
  line: { height: 43, flexDirection: 'row', alignItems: 'center', gap: 10, pointerEvents: 'box-none' },
  tallLine: { height: 51 },
  inert: { pointerEvents: 'none' },
  face: { flexDirection: 'row', alignItems: 'center', gap: 6, pointerEvents: 'none' },
  shrink: { flexShrink: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, paddingBottom: 12, pointerEvents: 'box-none' },
  chip: {
    height: 28,
    maxWidth: '45%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 5,
    borderRadius: 14,
    pointerEvents: 'box-none',
  },
  more: { paddingHorizontal: 10, borderWidth: 1, borderStyle: 'dashed', pointerEvents: 'none' },
});
