import { StyleSheet } from 'react-native';
import { Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { useChat } from '../ChatContext';

/**
 * Two ready replies to an answer that names a location: that it is correct, or that the point chosen on the map should
 * be used. The reply need not name this point, because every request contains it.
 */
export function LocationConfirmation() {
  const { colors } = useThemeContext();
  const { locale } = useLanguageContext().t;
  const { submitMessage } = useChat();

  return (
    <View backgroundColor={colors.backgroundSecond} borderColor={colors.borderLight} style={styles.box}>
      <Text weight="semiBold">{locale.location_confirm_header}</Text>
      <View style={styles.replies}>
        {[locale.location_correct, locale.location_use_selected].map((reply) => (
          <TouchableOpacity
            key={reply}
            aria-label={reply}
            hitSlop={0}
            onPress={() => submitMessage(reply)}
            borderColor={colors.tavorinBlue}
            style={styles.reply}
          >
            <Text size={13} weight="medium" style={styles.replyText}>
              {reply}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { maxWidth: 480, gap: 10, marginTop: 10, marginHorizontal: 15, padding: 12, borderWidth: 1, borderRadius: 14 },
  replies: { flexDirection: 'row', gap: 10 },
  reply: { flex: 1, justifyContent: 'center', padding: 10, borderWidth: 1, borderRadius: 10 },
  replyText: { textAlign: 'center' },
});
