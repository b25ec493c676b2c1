import { useState } from 'react';
import { useLanguageContext } from '@/contexts';
import { toTitleCase } from '@/core/text';
import { TextInput, type TextInputProps } from './TextInput';

interface NameInputProps extends Omit<TextInputProps, 'onBlur'> {
  value: string;
  /** Receives the name in title case. */
  onChangeText: (name: string) => void;
}

/**
 * The field for the user's own name. It shows what was typed until it is left: an Android keyboard sends the whole word
 * at each key, and a word that the app has changed meanwhile would stand there twice.
 */
export function NameInput({ value, onChangeText, ...props }: NameInputProps) {
  const { language } = useLanguageContext();
  const [typed, setTyped] = useState('');
  const titled = (text: string) => toTitleCase(text, language.code);

  function type(text: string) {
    setTyped(text);
    onChangeText(titled(text));
  }

  return (
    <TextInput
      autoCapitalize="words"
      {...props}
      value={titled(typed) === value ? typed : value}
      onChangeText={type}
      onBlur={() => setTyped('')}
    />
  );
}
