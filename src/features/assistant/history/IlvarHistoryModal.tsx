import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { CircleButton, Icon, Modal, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useModalManagerContext, useThemeContext, useUserContext } from '@/contexts';
import { deleteHistory, getHistory } from '@/core/domain/account';
import { formatTime } from '@/core/format';
import { navigate } from '@/core/navigation';
import type { ChatThreadRecord } from '@/core/records/chatThread';
import { useWrite } from '@/core/requests';
import { sortThreads, threadTitle } from './sortThreads';

const CLOSE_DELAY_MS = 250;

/** The user's stored conversations, to reopen or to delete. */
export function IlvarHistoryModal() {
  const { t } = useLanguageContext();
  const { isIlvarHistoryModalVisible, setIsIlvarHistoryModalVisible } = useModalManagerContext();

  return (
    <Modal
      visible={isIlvarHistoryModalVisible}
      setIsModalVisible={setIsIlvarHistoryModalVisible}
      title={t.locale.chat_history}
      showClose
      noScroll
      noPadding
    >
      <ThreadList close={() => setIsIlvarHistoryModalVisible(false)} />
    </Modal>
  );
}

function ThreadList({ close }: { close: () => void }) {
  const { user, history, setHistory } = useUserContext();
  const deletion = useWrite();
  const [hasDeleted, setHasDeleted] = useState(false);
  const sorted = sortThreads(history?.threads ?? []);
  const [places] = useState(() => new Map(sorted.map(({ thread_id }, index) => [thread_id, index])));
  const placeOf = ({ thread_id }: ChatThreadRecord) => places.get(thread_id) ?? places.size;
  // Threads that arrive while the list is open go to its end. Elsewhere they would move other rows under the user's
  // finger, and the delete button deletes without asking.
  const threads = sorted.sort((a, b) => placeOf(a) - placeOf(b));

  // Reads the history again. The chat reads it only after an answer, so a conversation that the user left before its
  // answer ended may be missing.
  const readHistory = useEffectEvent(() => user && getHistory(user, setHistory));
  useEffect(() => void readHistory(), []);

  const isEmptied = hasDeleted && threads.length === 0;
  const closeEmptied = useEffectEvent(close);
  useEffect(() => {
    if (!isEmptied) return;
    const timer = setTimeout(() => closeEmptied(), CLOSE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isEmptied]);

  function open(item: ChatThreadRecord) {
    navigate('AI', { item, status: 'history' });
    close();
  }

  function remove({ thread_id }: ChatThreadRecord) {
    if (!user) return;
    void deletion.run(() => deleteHistory(thread_id, user, setHistory, history), {
      onDone: () => setHasDeleted(true),
      onError: console.error,
    });
  }

  return (
    <FlatList
      data={threads}
      keyExtractor={({ thread_id }) => thread_id}
      renderItem={({ item }) => <ThreadRow thread={item} onOpen={() => open(item)} onDelete={() => remove(item)} />}
      initialNumToRender={10}
      maxToRenderPerBatch={10}
      updateCellsBatchingPeriod={100}
      contentContainerStyle={styles.list}
    />
  );
}

interface ThreadRowProps {
  thread: ChatThreadRecord;
  onOpen: () => void;
  onDelete: () => void;
}

function ThreadRow({ thread, onOpen, onDelete }: ThreadRowProps) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const title = threadTitle(thread, t);
  const updatedAt = formatTime(language, thread.update_date, 'LLL');

  return (
    <View backgroundColor={colors.backgroundSecond} borderColor={colors.borderLight} style={styles.card}>
      <TouchableOpacity aria-label={title} aria-valuetext={updatedAt} onPress={onOpen} style={styles.summary}>
        <Text weight="semiBold" size={17}>
          {title}
        </Text>
        {updatedAt ? (
          <View style={styles.date}>
            <Icon name="calendar" size={13} color={colors.textLight} />
            <Text size={13} color={colors.textLight}>
              {updatedAt}
            </Text>
          </View>
        ) : null}
      </TouchableOpacity>
      <CircleButton iconName="close" iconSize={14} label={`${t.locale.delete}: ${title}`} onPress={onDelete} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 20, paddingBottom: 40 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 14, borderWidth: 1, borderRadius: 12 },
  summary: { flex: 1, gap: 6 },
  date: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
