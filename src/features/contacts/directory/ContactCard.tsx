import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { CheckBox, ContactAvatar, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { formatDate, formatDateString } from '@/core/format';
import { navigateOverWizard } from '@/core/navigation';
import type { ContactRecord } from '@/core/records/contact';
import { parsePhoneNumber } from '@/core/text';
import { getFullName, getPrimaryPhone } from '@/services/contacts';
import { ContactBadges, spokenBadges } from '../ContactBadges';
import { ContactName } from '../ContactName';
import { FollowSwipe } from './FollowSwipe';

interface ContactCardProps {
  item: ContactRecord;
  /** While this is true, the card ignores presses, but its check box does not. */
  isLoading?: boolean;
  /** Shows a check box. The card then has no press, no swipe and no follow mark. */
  checkBox?: boolean;
  /** @default whether the contact is followed */
  isChecked?: boolean;
  onSave?: (contact: ContactRecord, isChecked: boolean) => void;
  /** If this is given, a swipe to the left offers to follow or unfollow the contact. */
  onFollow?: () => Promise<unknown>;
  /** @default opens the contact's detail */
  onClick?: () => void;
  backgroundColor?: string;
}

/** Memoised, since a tick in one row makes the list render every row on the screen again. */
export const ContactCard = memo(function ContactCard({
  item,
  isLoading = false,
  checkBox = false,
  isChecked,
  onSave,
  onFollow,
  onClick,
  backgroundColor,
}: ContactCardProps) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const phone = parsePhoneNumber(getPrimaryPhone(item));
  const name = getFullName(item) || phone;
  const created = item.CreateDate ? formatDateString(formatDate(item.CreateDate), language) : '';

  const card = (
    <View testID="contact-card" backgroundColor={backgroundColor ?? colors.background} style={styles.card}>
      {checkBox && (
        <CheckBox
          aria-label={name}
          iconColor={colors.tavorinBlue}
          state={isChecked ?? item.Following}
          containerStyle={styles.checkBox}
          stateFunc={(isTicked) => onSave?.(item, isTicked)}
        />
      )}
      <TouchableOpacity
        aria-label={name}
        aria-valuetext={[...spokenBadges(item, t), phone, created].filter(Boolean).join(', ')}
        disabled={checkBox || isLoading}
        hitSlop={0}
        onPress={onClick ?? (() => navigateOverWizard('ContactDetail', { item }))}
        style={styles.body}
      >
        <ContactAvatar contact={item} size={62} />
        <View style={styles.lines}>
          <View style={styles.nameLine}>
            <ContactName contact={item} hasFollowMark={item.Following && !checkBox} />
            <ContactBadges contact={item} style={styles.badges} />
          </View>
          <Text size={14} color={colors.textLight} numberOfLines={1}>
            {phone}
          </Text>
          {created !== '' && (
            <Text size={12} color={colors.textLight}>
              {created}
            </Text>
          )}
        </View>
      </TouchableOpacity>
    </View>
  );

  if (!onFollow || checkBox) return card;
  return (
    <FollowSwipe isFollowed={item.Following} onFollow={onFollow}>
      {card}
    </FollowSwipe>
  );
});

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', paddingVertical: 7 },
  checkBox: { width: 38, flexGrow: 0, flexShrink: 0, overflow: 'hidden' },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { flex: 1, gap: 2 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  badges: { maxWidth: 120, flexWrap: 'wrap' },
});
