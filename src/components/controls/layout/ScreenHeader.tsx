import { DrawerActions, useNavigation } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { useThemeContext } from '@/contexts';
import { useCloseScreen, useGoBack } from '@/core/navigation';
import { system } from '@/platform/system';
import { BackArrow } from '../../buttons/BackArrow';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';

/** A back callback returns this to keep the screen open. */
export const DONT_GO_BACK = 'dont go back';

export interface ScreenHeaderProps {
  /** The title. */
  children?: string;
  /** What the arrow does. Without it the arrow is grey, but still goes back. */
  left?: 'back' | 'drawer';
  /** The arrow's name for screen readers, on a screen that has another "Back" button. */
  leftLabel?: string;
  right?: () => ReactNode;
  backgroundColor?: string;
  /** Called and awaited before the arrow closes the screen. To keep it open, return `DONT_GO_BACK` or throw. */
  callback?: () => unknown;
}

export function ScreenHeader({ children, left, leftLabel, right, backgroundColor, callback }: ScreenHeaderProps) {
  const { colors, theme } = useThemeContext();
  const navigation = useNavigation();
  const goBack = useGoBack();
  const closeScreen = useCloseScreen();
  const isLeaving = useRef(false);

  async function leave() {
    if (left === 'drawer') return navigation.dispatch(DrawerActions.openDrawer());
    if (!callback) return goBack();
    // While the first press is still saving, a second one would save again.
    if (isLeaving.current) return;
    isLeaving.current = true;
    const answer = await (async () => callback())().catch((error: unknown) => {
      console.error('Error in the back callback:', error);
      return DONT_GO_BACK;
    });
    isLeaving.current = false;
    if (answer !== DONT_GO_BACK) closeScreen();
  }

  return (
    <View backgroundColor={backgroundColor ?? colors.header} style={styles.bar}>
      <StatusBar barStyle={theme === 'dark' ? 'light-content' : 'dark-content'} />
      <BackArrow
        label={leftLabel}
        iconColor={left ? colors.text : colors.textDisabled}
        onPress={leave}
        containerStyle={styles.left}
      />
      <View style={styles.title}>
        {!!children && (
          <Text type="top2" role="heading" numberOfLines={1}>
            {children}
          </Text>
        )}
      </View>
      {right && <View style={styles.right}>{right()}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: system.isAndroid ? 55 : 50 },
  left: { width: 74, paddingLeft: 15 },
  title: { flex: 1, paddingRight: 12 },
  right: {
    minWidth: 98,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingRight: 10,
  },
});
