import { type Ref, useRef } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { Divider, View } from '@/components';
import { useThemeContext } from '@/contexts';
import { SearchField, type SearchFieldProps } from './SearchField';

type Field = Pick<SearchFieldProps, 'placeholder' | 'value' | 'onChangeText'>;

interface NumberPairProps extends Pick<SearchFieldProps, 'editable' | 'selectTextOnFocus'> {
  first: Field;
  second: Field;
  firstRef?: Ref<TextInput>;
  onSubmit: () => void;
}

/** Two fields in one frame. Submitting the first focuses the second, and submitting the second starts the search. */
export function NumberPair({ first, second, firstRef, onSubmit, editable = true, selectTextOnFocus }: NumberPairProps) {
  const { colors } = useThemeContext();
  const secondField = useRef<TextInput>(null);

  const common = {
    editable,
    selectTextOnFocus,
    keyboardType: 'numbers-and-punctuation',
    containerStyle: styles.field,
    textInputContainerStyle: styles.box,
  } as const;

  return (
    <View borderColor={colors.borderSecond} style={styles.frame}>
      <SearchField
        {...common}
        {...first}
        innerRef={firstRef}
        returnKeyType="next"
        onSubmitEditing={() => secondField.current?.focus()}
      />
      <Divider isVertical color={colors.borderSecond} />
      <SearchField {...common} {...second} innerRef={secondField} iconLeft={false} onSubmitEditing={onSubmit} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', height: 44, borderRadius: 12, borderWidth: 0.6, overflow: 'hidden' },
  field: { flex: 1 },
  box: { borderRadius: 0, borderWidth: 0 },
});
