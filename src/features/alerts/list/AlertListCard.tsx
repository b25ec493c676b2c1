import { StyleSheet } from 'react-native';
import { Fact, Icon, SwipeCard, sharedStyles, Text, View, withOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { formatTime } from '@/core/format';
import type { IconName } from '@/core/icons';
import type { AlertListItem } from '@/core/records/alert';
import { contactBadgeText, getContactTypeBadgeColor } from '@/services/contacts';
import { openMatches } from '../matches/openMatches';
import { RingingBell } from './RingingBell';
import { type AlertCardEvents, useAlertActions } from './useAlertActions';

interface AlertListCardProps extends AlertCardEvents {
  item: AlertListItem;
  /** The card cannot be opened while its list loads. */
  isLoading?: boolean;
}

/** One alert. A tap opens its matches. The card has no margin of its own. */
export function AlertListCard({ item, isLoading = false, ...events }: AlertListCardProps) {
  const { Id, Name, Address, CreateDate, LastFound, IsActive, Contacts } = item;
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { isBusy, ...actions } = useAlertActions(item, events);
  const createdOn = formatTime(language, CreateDate, 'll');
  const first = Contacts?.[0];
  const texts = [
    Address,
    createdOn,
    IsActive ? t.locale.enabled : t.locale.disabled,
    first && `${t.locale.select_crm_contacts}: ${Contacts.length}`,
    first && contactBadgeText(first, t),
  ];

  return (
    <SwipeCard
      testID="alert-card"
      label={Name || Address || t.locale.layout_menu_alarm}
      valueText={texts.filter(Boolean).join(', ')}
      recordId={Id}
      disabled={isBusy || isLoading}
      onPress={() => openMatches(item)}
      {...actions}
    >
      <View backgroundColor={colors.backgroundSecond} style={styles.card}>
        <View
          backgroundColor={LastFound ? withOpacity(colors.tavorinBlue, 0.15) : colors.backgroundDark}
          style={styles.tile}
        >
          <RingingBell isRinging={Boolean(LastFound)} size={32} />
        </View>
        <View style={styles.facts}>
          <Text weight="semiBold" size={16} numberOfLines={1}>
            {Name}
          </Text>
          <Text size={13} color={colors.textLight} numberOfLines={2}>
            {Address}
          </Text>
          {createdOn ? <Fact icon="calendar" text={createdOn} style={sharedStyles.gap5} /> : null}
        </View>
        <Badges {...item} />
      </View>
    </SwipeCard>
  );
}

function Badges({ IsActive, Contacts }: AlertListItem) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const first = Contacts?.[0];

  return (
    <View style={styles.badges}>
      {IsActive ? (
        <Badge icon="check" color={colors.green} text={t.locale.enabled} />
      ) : (
        <Badge icon="close" color={colors.red} text={t.locale.disabled} />
      )}
      {first && (
        <>
          <Badge icon="user" color={colors.gray1000} text={String(Contacts.length)} />
          <Badge color={getContactTypeBadgeColor(first.Types, t)} text={contactBadgeText(first, t)} />
        </>
      )}
    </View>
  );
}

function Badge({ icon, color, text }: { icon?: IconName; color: string; text: string }) {
  const { colors } = useThemeContext();

  return (
    <View backgroundColor={color} style={styles.badge}>
      {icon && <Icon name={icon} size={10} color={colors.alwaysWhite} />}
      <Text size={11} weight="semiBold" color={colors.alwaysWhite} numberOfLines={1} style={styles.badgeText}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 10, padding: 8, borderRadius: 12 },
  tile: { width: 85, height: 85, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  facts: { flex: 1, justifyContent: 'space-between' },
  badges: { alignItems: 'flex-end', gap: 5 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    maxWidth: 100,
    paddingVertical: 3,
    paddingHorizontal: 7,
    borderRadius: 8,
  },
  badgeText: { flexShrink: 1 },
});
