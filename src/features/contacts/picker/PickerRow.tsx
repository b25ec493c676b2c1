import { StyleSheet, View } from 'react-native';
import { ContactAvatar, Icon, ShimmerBar, Text, TouchableOpacity, withOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { ContactRecord } from '@/core/records/contact';
import { getNameOrPhone } from '@/services/contacts';
import { ContactBadges, spokenBadges } from '../ContactBadges';
import { ContactName } from '../ContactName';

const AVATAR_SIZE = 45;

interface PickerRowProps {
  contact: ContactRecord;
  role: 'checkbox' | 'radio';
  isChosen: boolean;
  disabled: boolean;
  onPress: (contact: ContactRecord) => void;
}

export function PickerRow({ contact, role, isChosen, disabled, onPress }: PickerRowProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <View style={disabled && styles.dimmed}>
      <TouchableOpacity
        role={role}
        aria-label={getNameOrPhone(contact)}
        aria-valuetext={[...spokenBadges(contact, t), contact.Phone1, contact.Email].filter(Boolean).join(', ')}
        aria-checked={isChosen}
        disabled={disabled}
        hitSlop={0}
        onPress={() => onPress(contact)}
        backgroundColor={isChosen ? withOpacity(colors.tavorinBlue, 0.15) : undefined}
        style={styles.row}
      >
        <ContactAvatar contact={contact} size={AVATAR_SIZE} />
        <View style={styles.lines}>
          <View style={styles.nameLine}>
            <ContactName contact={contact} hasFollowMark={contact.Following} />
            <ContactBadges contact={contact} />
          </View>
          <Detail text={contact.Phone1} />
          <Detail text={contact.Email} />
        </View>
        <View style={styles.tick}>{isChosen && <Icon name="check" size={16} color={colors.tavorinBlue} />}</View>
      </TouchableOpacity>
    </View>
  );
}

function Detail({ text }: { text: string }) {
  const { colors } = useThemeContext();
  if (!text) return null;

  return (
    <Text size={13} color={colors.textLight} numberOfLines={1}>
      {text}
    </Text>
  );
}

export function PickerSkeleton() {
  const { t } = useLanguageContext();

  return (
    <View accessible role="progressbar" aria-label={t.locale.loading}>
      {[0, 1, 2, 3, 4, 5].map((index) => (
        <View key={index} style={styles.row}>
          <ShimmerBar reverse width={AVATAR_SIZE} height={AVATAR_SIZE} radius={AVATAR_SIZE / 2} />
          <View style={styles.lines}>
            <ShimmerBar reverse width="60%" height={16} radius={4} margin={3} />
            <ShimmerBar reverse width="45%" height={14} radius={4} margin={3} />
            {index % 3 !== 0 && <ShimmerBar reverse width="70%" height={14} radius={4} />}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 75, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  dimmed: { opacity: 0.6 },
  lines: { flex: 1, gap: 1 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  tick: { width: 20 },
});
