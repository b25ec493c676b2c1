import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useThemeContext } from '@/contexts';
import { system } from '@/platform/system';
import { FloatingIconButton } from '../controls/buttons/FloatingIconButton';
import { OverlayWindow } from '../controls/overlay/OverlayWindow';

interface BareModalProps {
  visible: boolean;
  /** What a screen reader calls the sheet. */
  label: string;
  backgroundColor?: string;
  /** By the close button, Android's back button or a pull-down on iOS. */
  onClose: () => void;
  children: ReactNode;
}

/** A page sheet without a header, for content that fills it: a close button floats over its corner. */
export function BareModal({ visible, label, backgroundColor, onClose, children }: BareModalProps) {
  const { colors } = useThemeContext();
  const insets = useSafeAreaInsets();
  // Android has no page sheet: there the window reaches under the status bar.
  const paddingTop = system.isAndroid ? insets.top : 0;

  return (
    <OverlayWindow
      visible={visible}
      animationType="slide"
      presentationStyle="pageSheet"
      allowSwipeDismissal
      aria-label={label}
      onRequestClose={onClose}
    >
      <View style={[styles.fill, { paddingTop, backgroundColor: backgroundColor ?? colors.background }]}>
        {children}
        <FloatingIconButton iconName="close" top={paddingTop + 10} onPress={onClose} />
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
