import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import Animated, { interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useThemeContext } from '@/contexts';
import { OverlayWindow } from '../overlay/OverlayWindow';
import { useOnGone } from '../overlay/useOnGone';
import { SHEET_EXIT_MS, SheetPanel, type SheetPanelProps } from './SheetPanel';

/** The width of a sheet on a tablet, where it stands in the middle of the window. */
export const TABLET_SHEET_WIDTH = 550;

export interface SheetProps extends Omit<SheetPanelProps, 'snapPoints' | 'animatedIndex'> {
  /** Called when the user dismisses the sheet or, with `closeOnBack`, leaves its tab. Must set `visible` to false. */
  onClose: () => void;
  /** Called when the sheet has gone, whatever closed it. */
  onClosed?: () => void;
  /** Heights in per cent of the window, ascending. Without them the sheet is as high as its content. */
  snapPoints?: readonly number[];
  /** @default true */
  closeOnBackdrop?: boolean;
  /** Whether the system's back action closes the sheet. @default true */
  closeOnBack?: boolean;
  /** Whether the sheet rises above the keyboard. @default true */
  avoidKeyboard?: boolean;
  /** The sheet's name for screen readers. */
  label?: string;
}

/**
 * The bottom sheet. It opens above screens, modals and other sheets, wherever it is rendered. Its header and children
 * are mounted anew at each opening. For a sheet that leaves the screen behind it usable, see `SheetPanel`.
 */
export function Sheet(props: SheetProps) {
  const { visible, onClose, closeOnBack = true, label } = props;

  return (
    <OverlayWindow
      visible={visible}
      transparent
      exitMs={SHEET_EXIT_MS}
      aria-label={label}
      onRequestClose={() => closeOnBack && onClose()}
    >
      <SheetLayer {...props} />
    </OverlayWindow>
  );
}

function SheetLayer({
  onClosed,
  snapPoints,
  closeOnBackdrop = true,
  avoidKeyboard = true,
  header,
  children,
  ...panelProps
}: SheetProps) {
  const { visible, onClose } = panelProps;
  const { colors, isPad } = useThemeContext();
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const animatedIndex = useSharedValue(-1);

  useOnGone(onClosed);

  const backdrop = useAnimatedStyle(() => ({ opacity: interpolate(animatedIndex.get(), [-1, 0], [0, 0.4], 'clamp') }));

  return (
    <View style={styles.fill}>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: colors.realBlack }, backdrop]}>
        {closeOnBackdrop && (
          <Pressable
            accessible={false}
            tabIndex={-1}
            testID="sheet-backdrop"
            onPress={onClose}
            style={styles.backdrop}
          />
        )}
      </Animated.View>
      <KeyboardAvoidingView
        behavior="padding"
        pointerEvents="box-none"
        enabled={avoidKeyboard}
        style={[styles.column, { marginTop: insets.top }, isPad && styles.tabletColumn]}
      >
        <View style={styles.column}>
          <SheetPanel
            {...panelProps}
            snapPoints={snapPoints?.map((percent) => Math.round((height * percent) / 100))}
            animatedIndex={animatedIndex}
            header={header && <Held hold={!visible}>{header}</Held>}
          >
            <Held hold={!visible}>{children}</Held>
          </SheetPanel>
        </View>
      </KeyboardAvoidingView>
    </View>
  );
}

/** Keeps a closing sheet's last content until it has slid out, because callers clear the content as they close it. */
const Held = memo(
  ({ children }: { hold: boolean; children: ReactNode }) => children,
  (_, next) => next.hold,
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { flex: 1, cursor: 'auto', outlineStyle: 'solid', outlineWidth: 0 },
  column: { flex: 1, pointerEvents: 'box-none' },
  tabletColumn: { alignSelf: 'center', width: TABLET_SHEET_WIDTH },
});
