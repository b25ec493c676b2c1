import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useStore } from '@/contexts';
import { useChat } from '../ChatContext';
import { type ChatMessageRecord, hasContent } from '../conversation/chatMessages';
import { ChatMessage } from './ChatMessage';
import { FailureStrip } from './FailureStrip';

/** New rows are measured over several frames, and the list's end moves with each. */
const SETTLING_MS = 600;

const shapeOf = ({ isUser, widgets }: ChatMessageRecord) => `${isUser} ${widgets?.[0]?.type}`;

export function MessageList() {
  const { messages } = useStore(useChat().conversation.store);
  const [firstShown] = useState(messages.length - 1);
  const { list, followEnd } = useEndFollower();

  return (
    <FlashList
      ref={list}
      testID="messages"
      data={messages}
      initialScrollIndex={firstShown}
      getItemType={shapeOf}
      renderItem={({ item, index }) => <Row item={item} isLast={index === messages.length - 1} />}
      ListFooterComponent={WaitingBubble}
      onContentSizeChange={followEnd}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    />
  );
}

function Row({ item, isLast }: { item: ChatMessageRecord; isLast: boolean }) {
  const { askAgain } = useChat().conversation;

  return (
    <>
      {(!item.failedQuestion || hasContent(item)) && <ChatMessage item={item} isLast={isLast} />}
      {item.failedQuestion ? <FailureStrip onRetry={() => askAgain(item)} /> : null}
    </>
  );
}

/** The only reader of the streaming text. */
function WaitingBubble() {
  const { store, retryThread } = useChat().conversation;
  const { waitingForNewMessage, draft, failedThreadId } = useStore(store);

  if (failedThreadId) return <FailureStrip onRetry={retryThread} />;
  return waitingForNewMessage ? <ChatMessage item={draft} loading isLast /> : <View style={styles.spacer} />;
}

/** Brings the list's end into view whenever the conversation moves on, and when the keyboard has risen. */
function useEndFollower() {
  const { store } = useChat().conversation;
  const list = useRef<FlashListRef<ChatMessageRecord>>(null);
  const following = useRef({ until: 0, animated: false });

  function followEnd() {
    const { until, animated } = following.current;
    if (Date.now() < until) list.current?.getNativeScrollRef()?.scrollToEnd({ animated });
  }

  useEffect(() => {
    function follow(animated: boolean) {
      following.current = { until: Date.now() + SETTLING_MS, animated };
    }

    let seen = store.get();
    follow(false);
    const unsubscribe = store.subscribe(() => {
      const now = store.get();
      if (now.messages !== seen.messages) follow(true);
      else if (now.draft !== seen.draft) follow(false);
      seen = now;
    });
    const keyboard = Keyboard.addListener('keyboardDidShow', () =>
      requestAnimationFrame(() => list.current?.getNativeScrollRef()?.scrollToEnd({ animated: true })),
    );
    return () => {
      unsubscribe();
      keyboard.remove();
    };
  }, [store]);

  return { list, followEnd };
}

const styles = StyleSheet.create({ content: { paddingTop: 5 }, spacer: { height: 30 } });
