import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { KEYBOARD_CLEARANCE } from '@/components';

/** A column of sections that keeps the focused field above the keyboard. */
export function StepPage({ children }: PropsWithChildren) {
  return (
    <KeyboardAwareScrollView
      bottomOffset={KEYBOARD_CLEARANCE}
      keyboardShouldPersistTaps="handled"
      style={styles.page}
      contentContainerStyle={styles.column}
    >
      {children}
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // The room below lets the last field scroll clear of the footer's banner.
  column: { flexGrow: 1, width: '100%', maxWidth: 760, alignSelf: 'center', padding: 16, paddingBottom: 48, gap: 16 },
});
