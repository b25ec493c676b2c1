import type { ReactNode } from 'react';
import { type ModalProps as NativeModalProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useThemeContext } from '@/contexts';
import { KEYBOARD_CLEARANCE } from '../controls/layout/Layout';
import { ModalHeader, type ModalHeaderProps } from '../controls/layout/ModalHeader';
import { OverlayWindow } from '../controls/overlay/OverlayWindow';
import { usePageSheetInsets } from './usePageSheetInsets';

type HeaderProps = Omit<ModalHeaderProps, 'setIsModalVisible' | 'backgroundColor' | 'color' | 'borderColor'>;

export interface ModalProps extends HeaderProps {
  visible: boolean;
  /** Receives false whenever the modal closes itself. */
  setIsModalVisible: (isVisible: boolean) => void;
  /** Android's back button or a pull-down on iOS, even with `disableClose`. The close button calls `onClose` instead. */
  onCloseRequest?: () => void;
  headerBackgroundColor?: string;
  headerColor?: string;
  headerBorderColor?: string;
  /** A plain body instead of the scrolling one. */
  noScroll?: boolean;
  noPadding?: boolean;
  /** The content doesn't stretch to the window's height. */
  nonFlex?: boolean;
  presentationStyle?: NativeModalProps['presentationStyle'];
  /** Style of the body's content. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The page sheet: a header over a body that scrolls clear of the keyboard. Its children exist only while it shows. */
export function Modal({
  visible,
  onCloseRequest,
  headerBackgroundColor,
  headerColor,
  headerBorderColor,
  noScroll = false,
  noPadding = false,
  nonFlex = false,
  presentationStyle = 'pageSheet',
  style,
  children,
  ...header
}: ModalProps) {
  const { colors } = useThemeContext();
  const { title, disableClose, setIsModalVisible } = header;
  const { bottom } = usePageSheetInsets();
  const stretch = !nonFlex && styles.fill;
  const content = [styles.stack, !noPadding && [styles.padded, { paddingBottom: 40 + bottom }], style];

  function requestClose() {
    onCloseRequest?.();
    if (!disableClose) setIsModalVisible(false);
  }

  return (
    <OverlayWindow
      visible={visible}
      animationType="slide"
      presentationStyle={presentationStyle}
      allowSwipeDismissal={!disableClose}
      aria-label={title}
      onRequestClose={requestClose}
    >
      <View style={[styles.fill, { backgroundColor: colors.background }]}>
        <ModalHeader
          {...header}
          backgroundColor={headerBackgroundColor}
          color={headerColor}
          borderColor={headerBorderColor}
        />
        {noScroll ? (
          <View style={[stretch, content]}>{children}</View>
        ) : (
          <KeyboardAwareScrollView
            bottomOffset={KEYBOARD_CLEARANCE}
            keyboardShouldPersistTaps="handled"
            style={nonFlex && styles.hug}
            contentContainerStyle={content}
          >
            {children}
          </KeyboardAwareScrollView>
        )}
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hug: { flexGrow: 0 },
  stack: { gap: 20 },
  padded: { paddingTop: 20, paddingHorizontal: 20 },
});
