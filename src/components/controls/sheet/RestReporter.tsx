import { ANIMATION_STATUS, useBottomSheet, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { State } from 'react-native-gesture-handler';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/**
 * Reports the snap point at which the enclosing sheet has come to rest. The library's `onChange` only follows
 * animations. If the user drags the content until the sheet is fully open, `onChange` is not called, neither then nor
 * when the sheet goes back down.
 *
 * This component also corrects a mistake of the library. If the snap points change and change back within one frame,
 * the library ignores the second change, and moves the sheet to an outdated place. This component then moves it to its
 * present snap point.
 */
export function RestReporter({ onRest }: { onRest: (index: number) => void }) {
  const { snapToIndex } = useBottomSheet();
  const {
    animatedIndex,
    animatedPosition,
    animatedDetentsState,
    animatedAnimationState,
    animatedContentGestureState,
    animatedHandleGestureState,
    isInTemporaryPosition,
  } = useBottomSheetInternal();

  useAnimatedReaction(
    () => {
      const gestures = [animatedContentGestureState.get(), animatedHandleGestureState.get()];
      const isDragged = gestures.includes(State.BEGAN) || gestures.includes(State.ACTIVE);
      const isAnimating = animatedAnimationState.get().status === ANIMATION_STATUS.RUNNING;
      return { isAnimating, isMoving: isDragged || isAnimating, index: Math.round(animatedIndex.get()) };
    },
    ({ isMoving, index }, previous) => {
      if (!previous?.isMoving || isMoving || index < 0) return;
      scheduleOnRN(onRest, index);
      const hasStrayed = previous.isAnimating && animatedPosition.get() !== animatedDetentsState.get().detents?.[index];
      // Above the keyboard, the sheet stands between its snap points on purpose.
      if (hasStrayed && !isInTemporaryPosition.get()) scheduleOnRN(snapToIndex, index);
    },
  );
  return null;
}
