import { type Ref, useDeferredValue, useEffect, useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useThemeContext } from '@/contexts';
import { assignRef } from '../assignRef';
import { ScreenHeader, type ScreenHeaderProps } from './ScreenHeader';

/** The least distance between a focused field and the keyboard, which leaves room for the bar above the keyboard. */
export const KEYBOARD_CLEARANCE = 60;

/** How long a screen may stay empty while React is busy with other updates. */
const FILL_DEADLINE_MS = 500;

export interface LayoutHeader extends Pick<ScreenHeaderProps, 'left' | 'leftLabel' | 'right'> {
  title?: string;
}

/** Further props go to the body. */
export interface LayoutProps extends ScrollViewProps, Pick<ScreenHeaderProps, 'callback'> {
  header?: LayoutHeader;
  scroll?: boolean;
  /** Makes the body scroll and keeps the focused field above the keyboard. If it is set, `scroll` has no effect. */
  keyboard?: boolean;
  /** Keeps the bottom safe area free as well as the top. */
  bottomEdge?: boolean;
  /** Colour of the safe area and the header. The body doesn't take it. */
  backgroundColor?: string;
  /** Receives the body's scroll view, if the body scrolls. */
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

/** False in the first render, so that a tap opens the screen's frame at once. A deferred render adds the content. */
function useIsFilled(): boolean {
  const isReady = useDeferredValue(true, false);
  const [isOverdue, setIsOverdue] = useState(false);

  // Each change of a store restarts a deferred render. While an assistant's answer streams in, the content would
  // therefore only appear after five seconds, React's limit.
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
