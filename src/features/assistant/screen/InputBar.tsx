import { StyleSheet, View } from 'react-native';
import { HapticTouchable, Icon, TextInput } from '@/components';
import { useLanguageContext, useStore, useThemeContext, useUserContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { useChat } from '../ChatContext';

const LONGEST_QUESTION = 6000;

export function InputBar() {
  const { colors } = useThemeContext();
  const { t, labels } = useLanguageContext();
  const { ilvarEnterKeyBehavior } = useUserContext();
  const chat = useChat();
  const { inputText, isRecording, isPreparing, voiceNotice } = useStore(chat.composer.store);
  const { messages, failedThreadId } = useStore(chat.conversation.store);

  const enterSends = ilvarEnterKeyBehavior === 'sendMessage';
  const activity = isPreparing ? t.locale.preparing : t.locale.listening;

  function send() {
    if (!isRecording) chat.submitMessage(inputText);
  }

  return (
    <View style={styles.bar}>
      <TextInput
        aria-label={t.locale.ai_ask_ilvar}
        value={inputText}
        onChangeText={isRecording ? undefined : chat.composer.setInputText}
        editable={!isRecording}
        maxLength={LONGEST_QUESTION}
        multiline
        expandMultiline
        disableKeyboardHider
        placeholder={voiceNotice ?? (isRecording ? activity : t.locale.ai_ask_ilvar)}
        placeholderTextColor={voiceNotice || isRecording ? colors.textLight : undefined}
        returnKeyType={enterSends ? 'send' : 'default'}
        blurOnSubmit={enterSends}
        onSubmitEditing={enterSends ? send : undefined}
        iconRight={!inputText && 'conversation'}
        iconRightLabel={labels.handsFree}
        iconRightOnPress={isRecording ? undefined : chat.startChat}
        iconRight2={isRecording ? 'microphone-off' : 'microphone'}
        iconRight2Label={isRecording ? labels.stopListening : labels.dictate}
        iconRight2OnPress={isRecording ? chat.stopRecording : chat.startRecording}
        iconRight2Loading={isPreparing}
        containerStyle={styles.field}
      />
      {inputText ? (
        <BarButton icon="paper-plane" label={t.locale.send_message} disabled={isRecording} onPress={send} />
      ) : (
        <BarButton
          icon="plus-br"
          label={t.locale.new_chat}
          disabled={isRecording || (messages.length === 0 && !failedThreadId)}
          onPress={chat.newThread}
        />
      )}
    </View>
  );
}

interface BarButtonProps {
  icon: IconName;
  label: string;
  disabled: boolean;
  onPress: () => void;
}

function BarButton({ icon, label, disabled, onPress }: BarButtonProps) {
  const { colors } = useThemeContext();

  return (
    <HapticTouchable
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      backgroundColor={colors.backgroundSecond}
      borderColor={colors.borderSecond}
      style={styles.button}
    >
      <Icon name={icon} size={18} color={disabled ? colors.inputIcon : colors.tavorinRed} />
    </HapticTouchable>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', gap: 10, paddingHorizontal: 15, paddingVertical: 10 },
  field: { flex: 1, marginBottom: 0 },
  button: { width: 44, height: 44, borderRadius: 22, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
});
