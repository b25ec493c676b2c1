import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon, Text, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import type { ContactRecord } from '@/core/records/contact';
import type { LanguageFile } from '@/locales';
import { typeOptionsOf } from '@/services/contacts';

const MOST_TYPES = 3;

/** The badges as words, for screen readers. */
export function spokenBadges({ Types, PropertyCount, AlertCount }: ContactRecord, t: LanguageFile): string[] {
  return [
    ...(PropertyCount > 0 ? [`${t.locale.n_myWorkPlace}: ${PropertyCount}`] : []),
    ...(AlertCount > 0 ? [`${t.locale.layout_menu_alarm}: ${AlertCount}`] : []),
    ...typeOptionsOf(Types, t).map(({ label }) => label),
  ];
}

/** How many properties and alerts a contact has, and the initials of its types. */
export function ContactBadges({ contact, style }: { contact: ContactRecord; style?: StyleProp<ViewStyle> }) {
  const { t } = useLanguageContext();
  const { Types, PropertyCount, AlertCount } = contact;
  const types = typeOptionsOf(Types, t);

  return (
    <View style={[styles.group, style]}>
      {PropertyCount > 0 && <Badge icon="valuations" text={String(PropertyCount)} />}
      {AlertCount > 0 && <Badge icon="alarm" text={String(AlertCount)} />}
      {types.slice(0, MOST_TYPES).map(({ value, label, color }) => (
        <Badge key={value} color={color} text={label.charAt(0).toUpperCase()} />
      ))}
      {types.length > MOST_TYPES && <Badge text={`+${types.length - MOST_TYPES}`} />}
    </View>
  );
}

function Badge({ icon, text, color }: { icon?: IconName; text: string; color?: string }) {
  const { colors } = useThemeContext();
  const ink = color ? colors.alwaysWhite : colors.text;

  return (
    <View backgroundColor={color ?? colors.headerSelect} style={styles.badge}>
      {icon && <Icon name={icon} size={9} color={ink} />}
      <Text size={10} weight="semiBold" color={ink}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 3 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 5,
    borderRadius: 9,
  },
});
