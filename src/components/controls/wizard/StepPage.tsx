import type { PropsWithChildren } from 'react';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { sharedStyles } from '../../styles/sharedStyles';
import { KEYBOARD_CLEARANCE } from '../layout/Layout';
import { formColumn } from './formColumn';

/** The page of a wizard's step: a column of sections that keeps the focused field above the keyboard. */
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
