import { StatusBar } from 'expo-status-bar';
import { createContext, use, useEffect, useEffectEvent, useId, useLayoutEffect, useSyncExternalStore } from 'react';
import { type ModalProps, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useThemeContext } from '@/contexts';
import { noteWindow, useIsInBackgroundTab, useIsScreenCovered } from '@/core/navigation';
import { ModalWindow } from '@/platform/ModalWindow';
import { system } from '@/platform/system';
import { useIsSettled } from '../../buttons/useIsSettled';
import { Teleport, TeleportOutlet } from './Teleport';
import { createWindowStack } from './windowStack';

export const windowStack = createWindowStack({
  appearMs: system.mayRefuseWindows ? 2500 : undefined,
  // Only iOS reports that a window has been dismissed, and only there must the next window wait for it.
  dismissMs: system.isIOS ? 700 : 0,
});

export const holdWindows = windowStack.hold;

/** How long iOS takes to remove a window, for each kind of animation. */
const LEAVE_MS = { none: 50, fade: 500, slide: 500 };

/** The window in which a component is drawn. Undefined if it is drawn on a screen. */
export const EnclosingWindow = createContext<{ id: string; isOpen: boolean } | undefined>(undefined);

export interface OverlayWindowProps extends Omit<ModalProps, 'visible' | 'onDismiss' | 'onRequestClose'> {
  visible: boolean;
  /** Called on the system's back action, on a pull-down on iOS, or when the user leaves the window's tab. */
  onRequestClose?: () => void;
  /** How long the window stays once `visible` is false, for content that animates itself out. */
  exitMs?: number;
}

/**
 * A native modal window that opens above everything else, wherever it is rendered. Use it in place of React Native's
 * `Modal`. Its children exist only while it is open. If a link or a pressed notification opens a screen over the one
 * that the window belongs to, the window hides. It keeps its state, and returns when that screen has closed.
 */
export function OverlayWindow({ visible, exitMs = 0, onShow, children, ...modalProps }: OverlayWindowProps) {
  const id = useId();
  const enclosing = use(EnclosingWindow);
  const isInBackground = useIsInBackgroundTab();
  const isCovered = useIsScreenCovered() && !isInBackground;
  const isOpen = visible && !isInBackground && !isCovered && (enclosing?.isOpen ?? true);
  const status = useSyncExternalStore(windowStack.subscribe, () => windowStack.statusOf(id));
  const presenter = useSyncExternalStore(windowStack.subscribe, () => windowStack.presenterOf(id));
  const isSettled = useIsSettled(isOpen && status !== 'absent');

  const leaveMs = system.isIOS ? LEAVE_MS[modalProps.animationType ?? 'none'] : 0;
  const giveWay = useEffectEvent(() =>
    isCovered && visible ? windowStack.setAside(id, leaveMs) : windowStack.close(id, exitMs),
  );
  useLayoutEffect(() => {
    if (!isOpen) return;
    windowStack.open(id);
    return () => giveWay();
  }, [id, isOpen]);
  useLayoutEffect(() => {
    if (!visible) giveWay();
  }, [visible]);

  // If the user leaves the window's tab, ask the owner to close the window. Else it would come back with the tab.
  const askToClose = useEffectEvent(() => visible && modalProps.onRequestClose?.());
  useLayoutEffect(() => {
    if (isInBackground) askToClose();
  }, [isInBackground]);

  // The cleanups of the next two effects report this window as closed. Neither may be a layout effect: when a window is
  // set aside, the windows inside it are only hidden, but React runs the cleanups of their layout effects.
  const reportUnmounted = useEffectEvent(() => windowStack.unmounted(id, leaveMs));
  useEffect(() => () => reportUnmounted(), []);
  useEffect(() => (visible ? noteWindow() : undefined), [visible]);

  if (status === 'absent') return null;

  const modal = (
    <ModalWindow
      isSetAside={status === 'kept'}
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      {...modalProps}
      visible={status !== 'dismissing'}
      onShow={(event) => {
        windowStack.appeared(id);
        onShow?.(event);
      }}
      onDismiss={() => windowStack.dismissed(id)}
    >
      <GestureHandlerRootView
        style={styles.fill}
        onAccessibilityEscape={modalProps.onRequestClose}
        // Without this, iOS has no view here that could hear of it.
        collapsable={false}
      >
        <EnclosingWindow value={{ id, isOpen }}>
          {!modalProps.transparent && <WindowStatusBar {...modalProps} />}
          {children}
          {/* While the window opens or closes, this view catches the second half of a double tap. */}
          {!(isOpen && isSettled) && <View collapsable={false} style={styles.shield} />}
          <TeleportOutlet windowId={id} />
        </EnclosingWindow>
      </GestureHandlerRootView>
    </ModalWindow>
  );

  return presenter && presenter !== enclosing?.id ? <Teleport windowId={presenter}>{modal}</Teleport> : modal;
}

/** Keeps the status bar readable, whose symbols would still suit the page behind. */
function WindowStatusBar({ presentationStyle, backdropColor }: ModalProps) {
  const { theme, isPad } = useThemeContext();
  const isCard = system.isIOS && presentationStyle?.endsWith('Sheet');
  // Above a card an iPhone is black, and an iPad still shows the page.
  if (isCard && isPad) return null;
  // Only windows with a dark top set a colour of their own.
  return <StatusBar style={theme === 'dark' || backdropColor || isCard ? 'light' : 'dark'} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 }, shield: { position: 'absolute', inset: 0 } });
