import { StyleSheet } from 'react-native';
import { TextInput, type TextInputProps } from '@/components';

export interface SearchFieldProps extends TextInputProps {
  onChangeText: (text: string) => void;
}

/** A tab's text field. The keyboard's search key is what runs the search. */
export function SearchField({ containerStyle, style, ...props }: SearchFieldProps) {
  return (
    <TextInput
      iconLeft="search"
      returnKeyType="search"
      autoCorrect={false}
      onClearButton={props.onChangeText}
      containerStyle={[styles.field, containerStyle]}
      style={[styles.text, style]}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: 0 },
  text: { paddingLeft: 10 },
});
