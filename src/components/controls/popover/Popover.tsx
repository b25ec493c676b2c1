import { type ReactNode, type RefObject, use, useEffect, useLayoutEffect, useState } from 'react';
import { Pressable, type Role, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { system } from '@/platform/system';
import { measureFrame } from '@/platform/viewFrame';
import type { MeasurableView } from '@/platform/viewFrame/interface';
import { dropShadow } from '../../styles/colors';
import { EnclosingWindow, OverlayWindow } from '../overlay/OverlayWindow';
import { Teleport } from '../overlay/Teleport';
import { useOnGone } from '../overlay/useOnGone';
import { type PopoverSide, placePopover, type Rect, type Size } from './placement';

const EDGE_MARGIN = 10;
const MAX_WIDTH = 400;
const POINTER_SIZE = 11;

export interface PopoverProps {
  visible: boolean;
  /** Called on a press outside the panel, or on the system's back action. */
  onClose: () => void;
  /** Called when the panel has gone, whatever closed it. */
  onClosed?: () => void;
  /** The view the panel points at. */
  anchorRef: RefObject<MeasurableView | null>;
  /** The preferred side of the anchor. */
  position?: PopoverSide;
  role?: Role;
  label?: string;
  borderColor?: string;
  /** Style of the panel's content. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A panel with a pointer, next to its anchor and above everything else. Render it beside the anchor, not inside. */
export function Popover({ visible, ...props }: PopoverProps) {
  const enclosing = use(EnclosingWindow);
  // Views in an iOS page sheet are measured against the sheet, so there the panel has to be drawn in the sheet too.
  // On Android a window of its own lets the back button close the panel, and not the form behind it.
  const host = system.isIOS ? enclosing : undefined;
  const layer = <PopoverLayer {...props} isInOwnWindow={!host} />;

  if (host) return visible ? <Teleport windowId={host.id}>{layer}</Teleport> : null;
  return (
    <OverlayWindow visible={visible} transparent onRequestClose={props.onClose}>
      {layer}
    </OverlayWindow>
  );
}

function PopoverLayer({
  onClose,
  onClosed,
  anchorRef,
  position,
  role = 'menu',
  label,
  borderColor,
  style,
  children,
  isInOwnWindow,
}: Omit<PopoverProps, 'visible'> & { isInOwnWindow: boolean }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const insets = useSafeAreaInsets();
  const [layer, setLayer] = useState<Size>();
  const [anchor, setAnchor] = useState<Rect>();
  const [panel, setPanel] = useState<Size>();
  const progress = useSharedValue(0);

  useOnGone(onClosed);
  useLayoutEffect(() => {
    if (anchorRef.current) measureFrame(anchorRef.current, setAnchor);
  }, [anchorRef, layer]);

  const bounds = layer && {
    x: insets.left + EDGE_MARGIN,
    y: insets.top + EDGE_MARGIN,
    width: layer.width - insets.left - insets.right - 2 * EDGE_MARGIN,
    height: layer.height - insets.top - insets.bottom - 2 * EDGE_MARGIN,
  };
  const placement = anchor && panel && bounds && placePopover(anchor, panel, bounds, position);
  const isPlaced = placement !== undefined;
  const isAbove = placement?.side === 'top';

  useEffect(() => {
    if (isPlaced) progress.set(withTiming(1, { duration: 150 }));
  }, [isPlaced, progress]);

  const entrance = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: (1 - progress.get()) * (isAbove ? 6 : -6) }],
  }));
  const surface = { backgroundColor: colors.inputBackground, borderColor: borderColor ?? colors.borderSecond };

  return (
    <View
      // `aria-modal` works in browsers, `accessibilityViewIsModal` on iOS.
      aria-modal={!isInOwnWindow}
      accessibilityViewIsModal={!isInOwnWindow}
      // Without this, VoiceOver's escape would close the window around the panel.
      onAccessibilityEscape={isInOwnWindow ? undefined : onClose}
      style={StyleSheet.absoluteFill}
      onLayout={(event) => setLayer(event.nativeEvent.layout)}
    >
      <Pressable role="button" aria-label={t.locale.close} onPress={onClose} style={styles.outside} />
      {bounds && (
        <Animated.View
          onLayout={(event) => setPanel(event.nativeEvent.layout)}
          style={[
            styles.panel,
            surface,
            { maxWidth: Math.min(bounds.width, MAX_WIDTH), maxHeight: bounds.height },
            dropShadow(colors.realBlack, { opacity: 0.15, radius: 10, offset: 6 }),
            placement && { left: placement.left, top: placement.top },
            entrance,
          ]}
        >
          <ScrollView bounces={false} keyboardShouldPersistTaps="always" style={styles.clip}>
            <View role={role} aria-label={label} style={style}>
              {children}
            </View>
          </ScrollView>
          {placement && (
            <View
              style={[
                styles.pointer,
                isAbove ? styles.pointerDown : styles.pointerUp,
                surface,
                { left: placement.pointerX - POINTER_SIZE / 2 },
              ]}
            />
          )}
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  outside: { position: 'absolute', inset: 0, cursor: 'auto' },
  panel: { position: 'absolute', left: 0, top: 0, borderRadius: 12, borderWidth: 0.6 },
  clip: { flexGrow: 0, borderRadius: 12 },
  pointer: { position: 'absolute', width: POINTER_SIZE, height: POINTER_SIZE, transform: [{ rotate: '45deg' }] },
  pointerUp: { top: -POINTER_SIZE / 2 - 0.5, borderTopWidth: 0.6, borderLeftWidth: 0.6 },
  pointerDown: { bottom: -POINTER_SIZE / 2 - 0.5, borderBottomWidth: 0.6, borderRightWidth: 0.6 },
});
