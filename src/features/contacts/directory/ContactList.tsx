import { StyleSheet, View } from 'react-native';
import {
  AnimatedFlatList,
  Divider,
  type ListProps,
  NoData,
  ShimmerPlaceholder,
  sharedStyles,
  Text,
} from '@/components';
import { useContactsContext, useLanguageContext } from '@/contexts';
import { contactKey } from '@/services/contacts';
import { ContactCard } from './ContactCard';
import { ContactPermission } from './ContactPermission';
import type { DirectoryRow } from './directoryRows';
import { markOf } from './followMarks';
import { SyncOverlay } from './SyncOverlay';
import type { ContactDirectory } from './useContactDirectory';

interface ContactListProps
  extends Pick<ListProps<DirectoryRow>, 'refreshProgressViewOffset' | 'onScroll' | 'contentContainerStyle'> {
  directory: ContactDirectory;
}

const keyOf = (row: DirectoryRow) => (typeof row === 'string' ? `heading-${row}` : contactKey(row));

/**
 * The contact book under its headings. Do not put this list inside another scrolling list: there it could not recycle
 * its rows.
 */
export function ContactList({ directory, contentContainerStyle, ...listProps }: ContactListProps) {
  const { notificationFilterId } = useContactsContext();
  const { rows, marks, isFollowSyncOn, isLoading, isRefreshing, progress, toggleContactSelection, triggerDataRefresh } =
    directory;

  function renderRow({ item }: { item: DirectoryRow }) {
    if (typeof item === 'string') return <Heading title={item} />;
    return (
      <ContactCard
        item={item}
        isLoading={isLoading}
        checkBox={isFollowSyncOn}
        isChecked={markOf(marks, item)}
        onSave={toggleContactSelection}
      />
    );
  }

  function refresh() {
    if (!isFollowSyncOn && notificationFilterId === null) void triggerDataRefresh();
  }

  return (
    <View style={sharedStyles.flex1}>
      <AnimatedFlatList
        {...listProps}
        data={rows}
        read={directory.read}
        keyExtractor={keyOf}
        getItemType={(row) => typeof row}
        renderItem={renderRow}
        refreshing={isRefreshing}
        onRefresh={refresh}
        contentContainerStyle={[styles.content, contentContainerStyle]}
        ListEmptyComponent={<EmptyDirectory isLoading={isLoading} />}
      />
      {progress && <SyncOverlay {...progress} />}
    </View>
  );
}

function Heading({ title }: { title: string }) {
  return (
    <View style={styles.heading}>
      <Text role="heading" type="label">
        {title}
      </Text>
      <Divider />
    </View>
  );
}

function EmptyDirectory({ isLoading }: { isLoading: boolean }) {
  const { t } = useLanguageContext();
  const contacts = useContactsContext();

  if (contacts.permissionLoading) return null;
  if (!contacts.isAuthorized) {
    return (
      <ContactPermission
        permissionState={contacts.permissionState}
        permissionError={contacts.permissionError}
        onRequestPermission={() => contacts.requestPermission(true)}
        onRetry={contacts.handleRetryPermission}
        onOpenSettings={contacts.handleOpenSettings}
      />
    );
  }
  if (isLoading) return <ShimmerPlaceholder theme="contactCard" length={10} radius={20} numColumns={1} />;
  return <NoData text={t.locale.no_result_found} />;
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 15 },
  heading: { gap: 5, paddingTop: 14, paddingBottom: 4 },
});
