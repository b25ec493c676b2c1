import { type Ref, useId, useLayoutEffect, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  Keyboard,
  TextInput as NativeInput,
  type TextInputProps as NativeInputProps,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { system } from '@/platform/system';
import { Icon } from '../../icons/Icon';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import { assignRef } from '../assignRef';
import { FieldAccessories, type FieldAccessoryProps } from './FieldAccessories';
import { FieldLabel } from './FieldLabel';
import { FIELD_HEIGHT, fieldStyles } from './fieldStyles';
import { KeyboardBar } from './KeyboardBar';

const MULTILINE_PADDING = 12;
/** Taller text scrolls inside a growing field. */
const TALLEST_CONTENT = system.isIOS ? 96 : 80;

/** Further props go to the native field. */
export interface TextInputProps extends Omit<NativeInputProps, 'value' | 'onPress'>, FieldAccessoryProps {
  label?: string;
  value?: string | null;
  /** Marks the field, and keeps its border red while it is empty. */
  isRequired?: boolean;
  /** Hides the mark that a required field without a label carries in its box. */
  hideRequired?: boolean;
  /** Keeps the border of a required field red although it has text. */
  triggerRequired?: boolean;
  borderColor?: string;
  iconLeft?: IconName | false;
  /** A multi-line box grows with its text. */
  expandMultiline?: boolean;
  /** The field only shows its value, and a press anywhere on it calls `onPress`. */
  avoidKeyboard?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  /** No bar above the iOS keyboard, and a press around the field doesn't focus it. */
  disableKeyboardHider?: boolean;
  innerRef?: Ref<NativeInput>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Style of the box. */
  textInputContainerStyle?: StyleProp<ViewStyle>;
}

export function TextInput({
  label,
  value,
  isRequired = false,
  hideRequired = false,
  triggerRequired = false,
  borderColor,
  editable = true,
  iconLeft,
  onClearButton,
  iconRight,
  iconRightOnPress,
  iconRightLabel,
  iconRight2,
  iconRight2OnPress,
  iconRight2Label,
  iconRight2Loading,
  loading,
  multiline = false,
  expandMultiline = false,
  avoidKeyboard = false,
  onPress,
  disableKeyboardHider = false,
  innerRef,
  placeholder,
  placeholderTextColor,
  onContentSizeChange,
  style,
  containerStyle,
  textInputContainerStyle,
  ...inputProps
}: TextInputProps) {
  const { colors, theme } = useThemeContext();
  const keyboardBarId = useId();
  const input = useRef<NativeInput>(null);
  const [contentHeight, setContentHeight] = useState(0);

  useLayoutEffect(
    () => () => {
      if (input.current?.isFocused()) Keyboard.dismiss();
    },
    [],
  );

  const grows = multiline && expandMultiline;
  const grownHeight = Math.max(
    FIELD_HEIGHT,
    Math.min(value ? contentHeight : 0, TALLEST_CONTENT) + 2 * MULTILINE_PADDING,
  );
  const lineCount = multiline ? 2 : 1;
  const isMissing = isRequired && (!value || triggerRequired);
  const hasKeyboardBar = !disableKeyboardHider && !avoidKeyboard;
  const boxInset = StyleSheet.flatten(textInputContainerStyle)?.paddingRight;
  const name = inputProps['aria-label'] ?? label ?? placeholder;
  const hintColor = placeholderTextColor ?? colors.textDark;
  const textStyle = [
    fieldStyles.input,
    {
      color: editable ? colors.text : colors.textDisabled,
      paddingRight: iconRight && (onClearButton || iconRight2) ? 68 : 35,
    },
  ];

  function pressAround(event: GestureResponderEvent) {
    if (avoidKeyboard) return onPress?.(event);
    if (disableKeyboardHider || input.current?.isFocused()) return;
    Keyboard.dismiss();
    if (editable) input.current?.focus();
  }

  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={pressAround}
      style={[fieldStyles.column, styles.frame, containerStyle]}
    >
      {!!label && (
        <FieldLabel isRequired={isRequired && editable} style={fieldStyles.label}>
          {label}
        </FieldLabel>
      )}
      <View
        backgroundColor={editable ? colors.inputBackground : colors.inputDisabled}
        borderColor={borderColor ?? (isMissing ? colors.red : colors.borderSecond)}
        style={[
          fieldStyles.box,
          multiline ? styles.multilineBox : styles.lineBox,
          grows && { height: grownHeight },
          textInputContainerStyle,
        ]}
      >
        {iconLeft && <Icon name={iconLeft} size={15} color={colors.inputIcon} style={styles.iconLeft} />}
        {avoidKeyboard ? (
          <Pressable
            role="button"
            aria-label={name}
            aria-valuetext={value ?? undefined}
            onPress={onPress}
            style={styles.opener}
          >
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.8}
              style={[textStyle, !value && { color: hintColor }, style]}
            >
              {value || placeholder}
            </Text>
          </Pressable>
        ) : (
          <NativeInput
            ref={(view) => {
              input.current = view;
              assignRef(innerRef, view);
            }}
            aria-label={name}
            value={value ?? ''}
            editable={editable}
            multiline={multiline}
            // On phones the line count is also a limit, which a growing field must not have.
            numberOfLines={grows ? undefined : lineCount}
            textAlignVertical={multiline ? 'top' : 'center'}
            keyboardAppearance={theme}
            placeholder={placeholder}
            placeholderTextColor={hintColor}
            inputAccessoryViewID={hasKeyboardBar ? keyboardBarId : undefined}
            onContentSizeChange={(event) => {
              if (grows) setContentHeight(event.nativeEvent.contentSize.height);
              onContentSizeChange?.(event);
            }}
            style={[textStyle, styles.stretch, grows && { height: grownHeight - 2 * MULTILINE_PADDING }, style]}
            {...inputProps}
          />
        )}
        <FieldAccessories
          {...{ onClearButton, loading, iconRight, iconRightOnPress, iconRightLabel }}
          {...{ iconRight2, iconRight2OnPress, iconRight2Label, iconRight2Loading }}
          hasText={!!value}
          showsRequiredMark={isRequired && editable && !label && !hideRequired}
          inset={typeof boxInset === 'number' ? boxInset : 0}
        />
        {hasKeyboardBar && <KeyboardBar id={keyboardBarId} />}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: { cursor: 'auto', outlineStyle: 'solid', outlineWidth: 0 },
  lineBox: { height: FIELD_HEIGHT, minHeight: 0 },
  multilineBox: { alignItems: 'flex-start', maxHeight: 120, paddingVertical: MULTILINE_PADDING },
  iconLeft: { marginLeft: 16 },
  stretch: { alignSelf: 'stretch' },
  opener: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
});
