import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeContext } from '@/contexts';
import { FloatingIconButton } from '../buttons/FloatingIconButton';
import { OverlayWindow } from '../controls/overlay/OverlayWindow';
import { usePageSheetInsets } from './usePageSheetInsets';

interface BareModalProps {
  visible: boolean;
  /** What a screen reader calls the sheet. */
  label: string;
  backgroundColor?: string;
  /** Called by the close button, Android's back button or a pull-down on iOS. */
  onClose: () => void;
  children: ReactNode;
}

/** A page sheet without a header, for content that fills it: a close button floats over its corner. */
export function BareModal({ visible, label, backgroundColor, onClose, children }: BareModalProps) {
  const { colors } = useThemeContext();
  const { top: paddingTop } = usePageSheetInsets();

  return (
    <OverlayWindow
      visible={visible}
      animationType="slide"
      presentationStyle="pageSheet"
      allowSwipeDismissal
      backdropColor={backgroundColor}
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
