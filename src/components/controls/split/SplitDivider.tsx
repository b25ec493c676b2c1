import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { clamp, useSharedValue } from 'react-native-reanimated';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { haptics } from '@/platform/haptics';
import { withOpacity } from '../../styles/colors';
import { adjustableProps } from '../slider/adjustableProps';

const LEAST_SHARE = 0.3;
const GREATEST_SHARE = 0.7;
const SCREEN_READER_STEP = 0.1;
/** A touch that moves less than this many points is a tap. */
const TAP_SLOP = 5;
const DOUBLE_TAP_MS = 300;
const GRIP_MARKS = [0, 1, 2, 3, 4];

interface SplitDividerProps {
  isUpright: boolean;
  /** The first pane's share of `length`. */
  share: number;
  length: number;
  /** Tells whether the user is dragging. Lists change their layout during a drag, so a tap must not count as one. */
  onDraggingChange: (isDragging: boolean) => void;
  onChange: (share: number) => void;
  onReset: () => void;
}

/** The handle between two panes. It lies over their common edge and takes no space between them. */
export function SplitDivider({ isUpright, share, length, onDraggingChange, onChange, onReset }: SplitDividerProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const dragStart = useSharedValue({ share, x: 0, y: 0 });
  const hasMoved = useSharedValue(false);
  const [isHeld, setIsHeld] = useState(false);
  const lastTapAt = useSharedValue(0);

  const moveTo = (next: number) => onChange(clamp(next, LEAST_SHARE, GREATEST_SHARE));

  function handlePress() {
    const isSecond = Date.now() - lastTapAt.get() < DOUBLE_TAP_MS;
    lastTapAt.set(isSecond ? 0 : Date.now());
    if (!isSecond) return;
    haptics.trigger('impactMedium');
    onReset();
  }

  // The drag runs on the JavaScript thread, because React must lay out the panes' contents for each new share.
  const drag = Gesture.Pan()
    .runOnJS(true)
    .minDistance(0)
    .onBegin(({ absoluteX, absoluteY }) => {
      dragStart.set({ share, x: absoluteX, y: absoluteY });
      haptics.trigger('impactLight');
      hasMoved.set(false);
      setIsHeld(true);
    })
    .onUpdate(({ absoluteX, absoluteY }) => {
      const start = dragStart.get();
      const [across, down] = [absoluteX - start.x, absoluteY - start.y];
      if (!hasMoved.get() && Math.abs(across) + Math.abs(down) < TAP_SLOP) return;
      hasMoved.set(true);
      onDraggingChange(true);
      moveTo(start.share + (isUpright ? across : down) / length);
    })
    .onFinalize(() => {
      setIsHeld(false);
      onDraggingChange(false);
      haptics.trigger('impactLight');
      if (!hasMoved.get()) handlePress();
    });

  const shape = isUpright ? upright : flat;
  const seam = `${share * 100}%` as const;

  return (
    <GestureDetector gesture={drag}>
      <View
        {...adjustableProps((direction) => moveTo(share + direction * SCREEN_READER_STEP))}
        aria-label={t.locale.split_screen_settings}
        // Screen readers say the value's share of this range, so it is the whole window.
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(share * 100)}
        style={[
          styles.area,
          shape.area,
          isUpright ? { left: seam } : { top: seam },
          isHeld && { backgroundColor: withOpacity(colors.text, 0.1) },
        ]}
      >
        <View
          style={[
            styles.handle,
            shape.handle,
            { backgroundColor: isHeld ? colors.text : colors.inputBackground, borderColor: colors.border },
          ]}
        >
          {GRIP_MARKS.map((mark) => (
            <View
              key={mark}
              style={[shape.mark, { backgroundColor: isHeld ? colors.background : withOpacity(colors.text, 0.35) }]}
            />
          ))}
        </View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', zIndex: 2, alignItems: 'center', justifyContent: 'center' },
  handle: { alignItems: 'center', justifyContent: 'center', gap: 5, borderWidth: 1, borderRadius: 7 },
});

const upright = StyleSheet.create({
  area: { top: 0, bottom: 0, width: 20, marginLeft: -10 },
  handle: { width: 14, height: 56 },
  mark: { width: 6, height: 2, borderRadius: 1 },
});

const flat = StyleSheet.create({
  area: { left: 0, right: 0, height: 32, marginTop: -16 },
  handle: { width: 56, height: 14, flexDirection: 'row' },
  mark: { width: 2, height: 6, borderRadius: 1 },
});
