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
export function NameInput({ value, onChangeText, onFocus, ...props }: NameInputProps) {
  const { language } = useLanguageContext();
  /** Null while the field lacks the focus. The system may fill it in even then, with the rest of the form. */
  const [typed, setTyped] = useState<string | null>(null);
  const titled = (text: string) => toTitleCase(text, language.code);

  function type(text: string) {
    setTyped((held) => (held === null ? null : text));
    onChangeText(titled(text));
  }

  return (
    <TextInput
      autoCapitalize="words"
      {...props}
      value={typed !== null && titled(typed) === value ? typed : value}
      onChangeText={type}
      onFocus={(event) => {
        setTyped(value);
        onFocus?.(event);
      }}
      onBlur={() => setTyped(null)}
    />
  );
}
