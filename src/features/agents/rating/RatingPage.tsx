import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, type ButtonProps, KEYBOARD_CLEARANCE, sharedStyles, Text } from '@/components';
import { useThemeContext } from '@/contexts';
import { system } from '@/platform/system';

interface RatingPageProps {
  title: string;
  /** The outlined button on the left, and the filled one on the right. */
  buttons?: readonly [ButtonProps, ButtonProps];
  children?: ReactNode;
}

export function RatingPage({ title, buttons, children }: RatingPageProps) {
  const { colors, isPad } = useThemeContext();
  const { bottom } = useSafeAreaInsets();
  // Only an iPad shows the screen as a sheet, which does not reach the system bar at the bottom.
  const isFloating = isPad && system.isIOS;

  return (
    <>
      <KeyboardAwareScrollView
        bottomOffset={KEYBOARD_CLEARANCE}
        keyboardShouldPersistTaps="handled"
        style={sharedStyles.flex1}
        contentContainerStyle={[styles.column, styles.content]}
      >
        <Text role="heading" weight="semiBold" size={18} style={sharedStyles.textAlignCenter}>
          {title}
        </Text>
        {children}
      </KeyboardAwareScrollView>
      {buttons && (
        <View style={{ backgroundColor: colors.header, paddingBottom: isFloating ? 0 : bottom }}>
          <View style={[styles.column, styles.footer]}>
            <Button fill="outline" {...buttons[0]} style={styles.button} />
            <Button fill="fill" {...buttons[1]} style={styles.button} />
          </View>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 600, alignSelf: 'center', paddingHorizontal: 20 },
  content: { flexGrow: 1, justifyContent: 'center', gap: 15, paddingVertical: 20 },
  footer: { flexDirection: 'row', gap: 10, paddingVertical: 10 },
  button: { flex: 1, minHeight: 48 },
});
