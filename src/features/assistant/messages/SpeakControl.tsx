import { ActivityIndicator, StyleSheet } from 'react-native';
import { Icon, TouchableOpacity } from '@/components';
import { useLanguageContext, useStore, useThemeContext } from '@/contexts';
import { useChat } from '../ChatContext';
import type { ChatMessageRecord } from '../conversation/chatMessages';

/** The button that starts and stops the reading aloud of an answer. */
export function SpeakControl({ item }: { item: ChatMessageRecord }) {
  const { colors } = useThemeContext();
  const { labels } = useLanguageContext();
  const { reader, composer } = useChat();
  const { message, phase } = useStore(reader.store);
  const { isRecording } = useStore(composer.store);

  const isRead = message === item;
  const offersStop = isRead || isRecording;
  const isPreparing = isRead && phase === 'preparing';
  const color = isRecording ? colors.textDisabled : colors.textLight;

  return (
    <TouchableOpacity
      aria-label={offersStop ? labels.stopReading : labels.readAloud}
      aria-busy={isPreparing}
      disabled={isRecording}
      hitSlop={15}
      onPress={() => (isRead ? reader.muteMessage() : reader.speakMessage(item))}
      style={styles.control}
    >
      {isPreparing ? (
        <ActivityIndicator color={color} />
      ) : (
        <Icon name={offersStop ? 'speak-mute' : 'speak'} size={14} color={color} />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  control: { width: 20, height: 20, marginTop: 6, alignItems: 'center', justifyContent: 'center' },
});
