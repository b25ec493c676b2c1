import { ActivityIndicator, StyleSheet } from 'react-native';
import { CircleButton, Icon, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { FavoriteListSummaryEntry } from '@/core/records/favorite';
import { listTitle } from '../listTitle';

interface FavoriteListRowProps {
  list: FavoriteListSummaryEntry;
  isMarked: boolean;
  isToggling: boolean;
  onToggle: () => void;
  onView: () => void;
  onDelete: () => void;
  onRename: () => void;
}

export function FavoriteListRow({
  list,
  isMarked,
  isToggling,
  onToggle,
  onView,
  onDelete,
  onRename,
}: FavoriteListRowProps) {
  const { colors } = useThemeContext();
  const { t, labels } = useLanguageContext();
  const title = listTitle(list.name, t);
  const facts = [
    `${list.comparables.length} ${t.locale.items}`,
    list.isDefault && t.locale.default,
    isMarked && t.locale.added,
  ]
    .filter(Boolean)
    .join(' • ');
  const hasListings = list.comparables.length > 0 || list.itemIds.length > 0 || list.itemCount > 0;

  return (
    <View style={[styles.row, isToggling && styles.dimmed]}>
      <TouchableOpacity
        role="checkbox"
        aria-label={title}
        aria-valuetext={facts}
        aria-checked={isMarked}
        aria-busy={isToggling}
        disabled={isToggling}
        onPress={onToggle}
        style={styles.choice}
      >
        {isToggling ? (
          <ActivityIndicator size="small" color={colors.textLight} style={styles.spinner} />
        ) : (
          <Icon
            name={isMarked ? 'check-circle' : 'circle'}
            size={22}
            color={isMarked ? colors.tavorinBlue : colors.textLight}
          />
        )}
        <View style={styles.texts}>
          <Text type="label" numberOfLines={1}>
            {title}
          </Text>
          <Text size={13} color={colors.textLight} numberOfLines={1}>
            {facts}
          </Text>
        </View>
      </TouchableOpacity>
      {hasListings && (
        <CircleButton iconName="eye" label={`${labels.view}: ${title}`} disabled={isToggling} onPress={onView} />
      )}
      {!list.isDefault && (
        <>
          <CircleButton
            iconName="trash"
            label={`${t.locale.delete}: ${title}`}
            disabled={isToggling}
            onPress={onDelete}
          />
          <CircleButton iconName="edit" label={`${t.locale.edit}: ${title}`} disabled={isToggling} onPress={onRename} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dimmed: { opacity: 0.6 },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  spinner: { width: 25 },
  texts: { flex: 1, gap: 2 },
});
