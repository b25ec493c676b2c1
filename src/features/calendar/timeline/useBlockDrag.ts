import { useEffect, useRef, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useStableHandler } from '@/core/requests';
import type { Span } from '../dayMinutes';
import { draggedSpan, type Grip, isAllowed } from './choice';

const SLOP = 3;

export interface DragHandlers {
  onChange: (span: Span) => void;
  onDragStateChange: (isDragging: boolean) => void;
}

interface Drag {
  grip: Grip;
  base: Span;
  shown: Span;
  /** Measured from the top of the screen, since the block itself moves under the finger. */
  startY: number;
}

/**
 * The gestures that move a whole block of time, or only its top or bottom edge. Only one of them works at a time.
 * `onChange` is called only when the time changes, in steps of a quarter hour.
 */
export function useBlockDrag(span: Span, { onChange, onDragStateChange }: DragHandlers) {
  const drag = useRef<Drag>(undefined);
  const [preview, setPreview] = useState<Span>();

  const begin = useStableHandler((grip: Grip, startY: number) => {
    if (drag.current) return;
    drag.current = { grip, base: span, shown: span, startY };
    onDragStateChange(true);
  });

  const move = useStableHandler((grip: Grip, y: number) => {
    if (drag.current?.grip !== grip) return;
    const { base, shown, startY } = drag.current;
    const next = draggedSpan(base, grip, y - startY);
    if (next.start === shown.start && next.end === shown.end) return;
    drag.current.shown = next;
    setPreview(next);
    if (isAllowed(next, grip)) onChange(next);
  });

  const finish = useStableHandler((grip?: Grip) => {
    if (!drag.current || (grip && grip !== drag.current.grip)) return;
    drag.current = undefined;
    setPreview(undefined);
    onDragStateChange(false);
  });

  useEffect(() => finish, [finish]);

  const gestureOf = (grip: Grip) =>
    Gesture.Pan()
      .runOnJS(true)
      .activeOffsetY([-SLOP, SLOP])
      .onBegin(({ absoluteY }) => begin(grip, absoluteY))
      .onUpdate(({ absoluteY }) => move(grip, absoluteY))
      .onFinalize(() => finish(grip));

  return { preview, gestures: { move: gestureOf('move'), top: gestureOf('top'), bottom: gestureOf('bottom') } };
}
