import { type PointerEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';

const PULL_TO_REFRESH = 80;
const PULL_TO_SHOW = 15;

/** Whether the content is scrolled to its top. The only child of the refresh control is the element that scrolls. */
function isAtTop(event: PointerEvent<HTMLElement>): boolean {
  return (event.currentTarget.firstElementChild?.scrollTop ?? 0) <= 0;
}

/** A browser has no pull to refresh: here, dragging the content down from its top refreshes it. */
export function PullToRefresh({
  enabled = true,
  refreshing,
  onRefresh,
  tintColor,
  progressViewOffset = 0,
  style,
  children,
}: RefreshControlProps) {
  const start = useRef<{ x: number; y: number }>(undefined);
  const [pull, setPull] = useState(0);

  function follow(event: PointerEvent<HTMLElement>) {
    if (!start.current) return;
    const [across, down] = [event.clientX - start.current.x, event.clientY - start.current.y];
    if (down < PULL_TO_SHOW || down < Math.abs(across)) return setPull(0);
    // Captures the pointer, so that releasing it does not click the row where the drag began.
    event.currentTarget.setPointerCapture(event.pointerId);
    getSelection()?.removeAllRanges();
    setPull(Math.min(down, PULL_TO_REFRESH));
  }

  function release(isCancelled: boolean) {
    if (!isCancelled && pull === PULL_TO_REFRESH && !refreshing) onRefresh?.();
    start.current = undefined;
    setPull(0);
  }

  const progress = refreshing ? 1 : pull / PULL_TO_REFRESH;

  return (
    <View style={style}>
      <div
        style={{ display: 'flex', flexDirection: 'column', flex: '1 1 auto', minHeight: 0 }}
        onPointerDown={(event) => {
          start.current = enabled && isAtTop(event) ? { x: event.clientX, y: event.clientY } : undefined;
        }}
        onPointerMove={(event) => (event.buttons ? follow(event) : release(true))}
        onPointerUp={() => release(false)}
        onPointerCancel={() => release(true)}
      >
        {children}
      </div>
      {progress > 0 && (
        <View
          testID="pull-to-refresh"
          style={[styles.indicator, { top: progressViewOffset + 16 * progress, opacity: progress }]}
        >
          <ActivityIndicator color={tintColor} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  indicator: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
});
