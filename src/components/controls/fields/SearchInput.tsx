import { useLanguageContext } from '@/contexts';
import { TextInput, type TextInputProps } from './TextInput';

export interface SearchInputProps extends TextInputProps {
  value: string;
  onChangeText: (text: string) => void;
}

/** The search field above a list. */
export function SearchInput(props: SearchInputProps) {
  const { t } = useLanguageContext();

  return (
    <TextInput
      role="searchbox"
      iconLeft="search"
      placeholder={t.locale.layout_check}
      returnKeyType="search"
      autoCorrect={false}
      autoCapitalize="none"
      onClearButton={props.onChangeText}
      {...props}
    />
  );
}
