import { type Ref, useId, useLayoutEffect, useRef } from 'react';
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
import { View } from '../../primitives/View';
import { assignRef } from '../assignRef';
import { FieldAccessories, type FieldAccessoryProps } from './FieldAccessories';
import { FieldLabel } from './FieldLabel';
import { FittedText } from './FittedText';
import { FIELD_HEIGHT, fieldStyles } from './fieldStyles';
import { KeyboardBar } from './KeyboardBar';

/**
 * The styles that let a field grow with its text. On phones, any field without a height grows; in a browser, it needs
 * `fieldSizing` to grow. Don't set a height from the reported content size. iOS reports that size only when the field's
 * layout changes, and with a fixed height, typing doesn't change the layout.
 */
const GROWING = { fieldSizing: 'content', maxHeight: system.isIOS ? 94 : 80 };

/** Further props go to the native field. */
export interface TextInputProps extends Omit<NativeInputProps, 'value' | 'onPress'>, FieldAccessoryProps {
  label?: string;
  value?: string | null;
  /** Marks the field as required, and keeps its border red while it is empty. */
  isRequired?: boolean;
  /** Hides the "required" mark that a field without a label shows in its box. */
  hideRequired?: boolean;
  /** Keeps the border of a required field red even when the field has text. */
  triggerRequired?: boolean;
  borderColor?: string;
  iconLeft?: IconName | false;
  /** Lets a multi-line box grow with its text. */
  expandMultiline?: boolean;
  /** The field only shows its value, and a press anywhere on it calls `onPress`. */
  avoidKeyboard?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  /** Removes the bar above the iOS keyboard. Also, a press on the label or the left icon doesn't focus the field. */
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
  style,
  containerStyle,
  textInputContainerStyle,
  ...inputProps
}: TextInputProps) {
  const { colors, theme } = useThemeContext();
  const keyboardBarId = useId();
  const input = useRef<NativeInput>(null);

  useLayoutEffect(
    () => () => {
      if (input.current?.isFocused()) Keyboard.dismiss();
    },
    [],
  );

  const grows = multiline && expandMultiline;
  const lineCount = multiline ? 2 : 1;
  const isMissing = isRequired && (!value || triggerRequired);
  const hasKeyboardBar = !disableKeyboardHider && !avoidKeyboard;
  const boxInset = StyleSheet.flatten(textInputContainerStyle)?.paddingRight;
  const name = inputProps['aria-label'] ?? label ?? placeholder;
  const hintColor = placeholderTextColor ?? colors.textDark;
  const color = editable ? colors.text : colors.textLight;
  const paddingRight = iconRight && (onClearButton || iconRight2) ? 68 : 35;

  function open(event: GestureResponderEvent) {
    Keyboard.dismiss();
    onPress?.(event);
  }

  function pressAround(event: GestureResponderEvent) {
    if (avoidKeyboard) return open(event);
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
        style={[fieldStyles.box, multiline ? styles.multilineBox : styles.lineBox, textInputContainerStyle]}
      >
        {iconLeft && <Icon name={iconLeft} size={15} color={colors.inputIcon} style={styles.iconLeft} />}
        {avoidKeyboard ? (
          <Pressable
            role="button"
            aria-label={name}
            aria-valuetext={value ?? undefined}
            onPress={open}
            style={[styles.opener, { paddingRight }]}
          >
            <FittedText style={[{ color: value ? color : hintColor }, style]}>{value || placeholder}</FittedText>
          </Pressable>
        ) : (
          <NativeInput
            ref={(view) => {
              input.current = view;
              assignRef(innerRef, view);
            }}
            aria-label={name}
            value={value ?? ''}
            allowFontScaling={false}
            editable={editable}
            multiline={multiline}
            // On phones, `numberOfLines` also limits the height, so a growing field must not have it.
            numberOfLines={grows ? undefined : lineCount}
            textAlignVertical={multiline ? 'top' : 'center'}
            keyboardAppearance={theme}
            placeholder={placeholder}
            placeholderTextColor={hintColor}
            // The next field takes the focus over. Giving it up first would make Android's keyboard drop and rise.
            submitBehavior={inputProps.returnKeyType === 'next' ? 'submit' : undefined}
            inputAccessoryViewID={hasKeyboardBar ? keyboardBarId : undefined}
            style={[fieldStyles.input, styles.stretch, { color, paddingRight }, grows && GROWING, style]}
            {...inputProps}
          />
        )}
        <FieldAccessories
          onClearButton={onClearButton}
          loading={loading}
          iconRight={iconRight}
          iconRightOnPress={iconRightOnPress}
          iconRightLabel={iconRightLabel}
          iconRight2={iconRight2}
          iconRight2OnPress={iconRight2OnPress}
          iconRight2Label={iconRight2Label}
          iconRight2Loading={iconRight2Loading}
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
  multilineBox: { alignItems: 'flex-start', maxHeight: 120, paddingVertical: 12 },
  iconLeft: { marginLeft: 16 },
  stretch: { alignSelf: 'stretch' },
  opener: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', paddingLeft: 16 },
});
