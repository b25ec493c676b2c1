import { useRef, useState, useSyncExternalStore } from 'react';
import {
  KeyboardAvoidingView,
  Modal,
  Pressable,
  StyleSheet,
  Text,
  TextInput,
  useColorScheme,
  View,
} from 'react-native';
import { type PendingPrompt, promptQueue } from './promptQueue';
import { systemColors } from './systemColors';

/** Draws `dialogs.prompt` on Android, which has no prompt of its own. Mount it once; elsewhere it stays empty. */
export function PromptHost() {
  const prompt = useSyncExternalStore(promptQueue.subscribe, promptQueue.first);
  return prompt ? <Prompt key={prompt.id} prompt={prompt} /> : null;
}

function Prompt({ prompt }: { prompt: PendingPrompt }) {
  const [text, setText] = useState('');
  const input = useRef<TextInput>(null);
  const systemScheme = useColorScheme();
  const colors = (prompt.userInterfaceStyle ?? systemScheme) === 'dark' ? systemColors.dark : systemColors.light;
  const cancel = () => prompt.answer(null);

  return (
    // `autoFocus` inside a modal does not raise Android's keyboard.
    <Modal transparent animationType="fade" onRequestClose={cancel} onShow={() => input.current?.focus()}>
      <KeyboardAvoidingView behavior="padding" style={styles.scrim}>
        <View accessibilityViewIsModal style={[styles.card, { backgroundColor: colors.surface }]}>
          <Text accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
            {prompt.title}
          </Text>
          {prompt.message ? <Text style={{ color: colors.text }}>{prompt.message}</Text> : null}
          <TextInput
            ref={input}
            accessibilityLabel={prompt.placeholder ?? prompt.title}
            placeholder={prompt.placeholder}
            placeholderTextColor={colors.hint}
            value={text}
            onChangeText={setText}
            style={[styles.input, { color: colors.text, borderColor: colors.hint }]}
          />
          <View style={styles.actions}>
            <Action label={prompt.cancelText} color={colors.action} onPress={cancel} />
            <Action
              label={prompt.confirmText}
              color={prompt.isDestructive ? colors.destructive : colors.action}
              onPress={() => prompt.answer(text)}
            />
          </View>
        </View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

function Action({ label, color, onPress }: { label: string; color: string; onPress(): void }) {
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.action}>
      <Text style={[styles.actionText, { color }]}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  scrim: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: systemColors.scrim },
  card: { width: '86%', maxWidth: 480, gap: 16, padding: 24, borderRadius: 28 },
  title: { fontSize: 22 },
  input: { borderBottomWidth: 1, fontSize: 16, paddingVertical: 8 },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  action: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 12 },
  actionText: { fontWeight: '500' },
});
