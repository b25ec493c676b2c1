import { type Ref, useDeferredValue, useEffect, useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useThemeContext } from '@/contexts';
import { assignRef } from '../assignRef';
import { ScreenHeader, type ScreenHeaderProps } from './ScreenHeader';

/** Keeps a focused field clear of the keyboard and of the bar above it. */
export const KEYBOARD_CLEARANCE = 60;

/** How long a screen may stay empty at most, while React is busy with other updates. */
const FILL_DEADLINE_MS = 500;

export interface LayoutHeader extends Pick<ScreenHeaderProps, 'left' | 'leftLabel' | 'right'> {
  title?: string;
}

/** Further props go to the body. */
export interface LayoutProps extends ScrollViewProps, Pick<ScreenHeaderProps, 'callback'> {
  header?: LayoutHeader;
  scroll?: boolean;
  /** A scrolling body that keeps the focused field above the keyboard. Wins over `scroll`. */
  keyboard?: boolean;
  /** Keeps the bottom safe area free as well as the top. */
  bottomEdge?: boolean;
  /** Colour of the safe area and the header, not of the body. */
  backgroundColor?: string;
  /** Gets the scroll view of a scrolling body. */
  ref?: Ref<ScrollView>;
}

/** The frame of a stack screen: safe area, header and body. */
export function Layout({ header, bottomEdge, backgroundColor, callback, children, ...body }: LayoutProps) {
  const { colors } = useThemeContext();
  const isFilled = useIsFilled();

  return (
    <SafeAreaView
      edges={bottomEdge ? ['top', 'bottom'] : ['top']}
      style={[styles.fill, { backgroundColor: backgroundColor ?? colors.header }]}
    >
      {!!(header?.title || header?.left) && (
        <ScreenHeader {...header} backgroundColor={backgroundColor} callback={callback}>
          {header.title}
        </ScreenHeader>
      )}
      <Body {...body}>{isFilled && children}</Body>
    </SafeAreaView>
  );
}

/** Shows a screen's frame at once after the tap that opens it, and the content as soon as that has rendered. */
function useIsFilled(): boolean {
  const isReady = useDeferredValue(true, false);
  const [isOverdue, setIsOverdue] = useState(false);

  // Each change of a store restarts a deferred render. While an answer streams in, the content would only appear after
  // five seconds, React's limit.
  useEffect(() => {
    if (isReady) return;
    const deadline = setTimeout(() => setIsOverdue(true), FILL_DEADLINE_MS);
    return () => clearTimeout(deadline);
  }, [isReady]);

  return isReady || isOverdue;
}

function Body({ scroll, keyboard, style, ref, contentContainerStyle, ...props }: LayoutProps) {
  const { colors } = useThemeContext();
  const bodyStyle = [styles.fill, { backgroundColor: colors.background }, style];
  const scrolling = { keyboardShouldPersistTaps: 'always', style: bodyStyle, contentContainerStyle, ...props } as const;

  if (keyboard)
    return (
      <KeyboardAwareScrollView ref={(view) => assignRef(ref, view)} bottomOffset={KEYBOARD_CLEARANCE} {...scrolling} />
    );
  if (scroll) return <ScrollView ref={ref} {...scrolling} />;
  return <View style={bodyStyle} {...props} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
