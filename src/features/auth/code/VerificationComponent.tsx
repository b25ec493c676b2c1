import { useEffect, useRef } from 'react';
import { StyleSheet, TextInput, type TextInputKeyPressEvent, View } from 'react-native';
import { fontFamilies } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { percentWidthPixel } from '@/core/device';
import { useOpeningFocus } from '@/platform/useOpeningFocus';
import { afterBackspace, afterTyping, type BoxEdit } from './codeBoxes';
import { Timer } from './Timer';
import type { CodeEntry } from './useCodeEntry';

interface VerificationComponentProps {
  entry: CodeEntry;
  /** The countdown has run out. */
  onEnd: () => void;
  /** Called for the keyboard's send key, even if boxes are empty. */
  onSubmit?: () => void;
}

/** The six boxes of a one-time code. The countdown runs while they show. */
export function VerificationComponent({ entry, onEnd, onSubmit }: VerificationComponentProps) {
  const { colors, theme } = useThemeContext();
  const { labels } = useLanguageContext();
  const boxes = useRef<(TextInput | null)[]>([]);
  const { texts } = entry;
  const isEmpty = !texts.some(Boolean);

  const autoFocus = useOpeningFocus(() => isEmpty && boxes.current[0]?.focus());
  // The cleanup runs when all boxes have become empty again, and focuses the first box.
  useEffect(() => (isEmpty ? undefined : () => boxes.current[0]?.focus()), [isEmpty]);

  function apply(edit: BoxEdit) {
    // Moves the focus first. The last character may start a check, which hides the keyboard, and focusing a box after
    // that would show the keyboard again.
    if (edit.focus !== undefined) boxes.current[edit.focus]?.focus();
    entry.setTexts(edit.texts);
  }

  /**
   * `onChangeText` is not called for a key that leaves the text as it is: Backspace in an empty box, or the character
   * that the box already holds. These two keys are therefore handled here.
   */
  function pressKey(box: number, event: TextInputKeyPressEvent) {
    const { key } = event.nativeEvent;
    if (key === 'Backspace') {
      event.preventDefault();
      apply(afterBackspace(texts, box));
    } else if (key === texts[box]) {
      event.preventDefault();
      boxes.current[box + 1]?.focus();
    }
  }

  return (
    <View style={[styles.row, { gap: percentWidthPixel(2) }]}>
      {texts.map((text, box) => (
        <TextInput
          key={box}
          ref={(input) => {
            boxes.current[box] = input;
          }}
          aria-label={`${labels.codeDigit} ${box + 1}`}
          value={text}
          // No `maxLength`: a code that is pasted or filled in by the system comes into one box, whole.
          autoFocus={autoFocus && box === 0}
          allowFontScaling={false}
          autoComplete="one-time-code"
          keyboardType="numbers-and-punctuation"
          inputMode="numeric"
          returnKeyType="send"
          submitBehavior="submit"
          keyboardAppearance={theme}
          onChangeText={(typed) => apply(afterTyping(texts, box, typed))}
          onKeyPress={(event) => pressKey(box, event)}
          onSubmitEditing={() => onSubmit?.()}
          style={[
            styles.box,
            { color: colors.tavorinRed, backgroundColor: colors.inputBackground, borderColor: colors.borderSecond },
          ]}
        />
      ))}
      <Timer time={entry.time} setTime={entry.setTime} endTime={onEnd} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  box: {
    width: 48,
    height: 48,
    minWidth: 0,
    flexShrink: 1,
    padding: 0,
    borderRadius: 12,
    borderWidth: 0.6,
    textAlign: 'center',
    fontFamily: fontFamilies.extraBold,
    fontSize: 20,
  },
});
