import { useRef, useState } from 'react';
import { StyleSheet, Text, TextInput, useColorScheme } from 'react-native';
import { present } from '../PlatformHost';
import { systemColors } from '../systemColors';
import { useOpeningFocus } from '../useOpeningFocus';
import { DialogCard } from './DialogCard';
import type { PromptRequest } from './interface';

export const presentTextPrompt = (request: PromptRequest) =>
  present<string | null>((finish) => <TextPrompt {...request} onAnswer={finish} />);

interface TextPromptProps extends PromptRequest {
  onAnswer(text: string | null): void;
}

function TextPrompt({ message, placeholder, userInterfaceStyle, onAnswer, ...card }: TextPromptProps) {
  const [text, setText] = useState('');
  const input = useRef<TextInput>(null);
  const autoFocus = useOpeningFocus(() => input.current?.focus());
  const systemScheme = useColorScheme();
  const scheme = (userInterfaceStyle ?? systemScheme) === 'dark' ? 'dark' : 'light';
  const colors = systemColors[scheme];

  return (
    <DialogCard {...card} scheme={scheme} onConfirm={() => onAnswer(text)} onCancel={() => onAnswer(null)}>
      {message ? <Text style={{ color: colors.text }}>{message}</Text> : null}
      <TextInput
        ref={input}
        autoFocus={autoFocus}
        accessibilityLabel={placeholder ?? card.title}
        placeholder={placeholder}
        placeholderTextColor={colors.hint}
        value={text}
        onChangeText={setText}
        style={[styles.input, { color: colors.text, borderColor: colors.hint }]}
      />
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  input: { borderBottomWidth: 1, fontSize: 16, paddingVertical: 8 },
});
