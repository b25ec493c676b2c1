import { StyleSheet } from 'react-native';
import { Markdown, sharedStyles, View } from '@/components';
import { useThemeContext } from '@/contexts';
import type { ChatMessageRecord } from '../conversation/chatMessages';
import { WidgetRow } from '../widgets/WidgetRow';
import { LocationConfirmation } from './LocationConfirmation';
import { LogoBadge } from './LogoBadge';
import { SpeakControl } from './SpeakControl';
import { TypingDots } from './TypingDots';
import { withoutNumberedLists } from './withoutNumberedLists';

interface ChatMessageProps {
  item: ChatMessageRecord;
  isLast: boolean;
  /** The answer is still arriving. */
  loading?: boolean;
}

export function ChatMessage({ item, isLast, loading = false }: ChatMessageProps) {
  const { colors } = useThemeContext();
  const { isUser, value, widgets } = item;
  const isSpoken = !isUser && !loading && value !== '';

  return (
    // Without a text of its own, Android would call the answer "busy" for good.
    <View testID={isUser ? 'question' : 'answer'} aria-busy={loading} accessibilityValue={{ text: '' }}>
      <View style={[styles.row, isUser && styles.userRow, loading && !widgets && styles.loadingRow]}>
        {(isSpoken || loading) && <LogoBadge size={42} glyphSize={24} />}
        <View
          backgroundColor={isUser ? colors.backgroundSecond : colors.background}
          style={[styles.bubble, isUser && styles.userBubble]}
        >
          {loading && !value ? <TypingDots /> : <Markdown>{loading ? value : withoutNumberedLists(value)}</Markdown>}
          {isSpoken && <SpeakControl item={item} />}
        </View>
      </View>
      {widgets && (
        <View style={(loading || !isLast) && sharedStyles.marginBottom10}>
          <WidgetRow widgets={widgets} />
          {isLast && widgets.some(({ type }) => type === 'location') && <LocationConfirmation />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: 10, paddingHorizontal: 15 },
  userRow: { justifyContent: 'flex-end', marginTop: 10 },
  loadingRow: { marginBottom: 40 },
  bubble: { maxWidth: '75%', padding: 10, borderRadius: 16 },
  userBubble: { paddingHorizontal: 14 },
});
