import type { PropsWithChildren } from 'react';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { KEYBOARD_CLEARANCE, sharedStyles } from '@/components';
import { formColumn } from '../form';

/** A column of sections that keeps the focused field above the keyboard. */
export function StepPage({ children }: PropsWithChildren) {
  return (
    <KeyboardAwareScrollView
      bottomOffset={KEYBOARD_CLEARANCE}
      keyboardShouldPersistTaps="handled"
      style={sharedStyles.flex1}
      contentContainerStyle={formColumn}
    >
      {children}
    </KeyboardAwareScrollView>
  );
}
