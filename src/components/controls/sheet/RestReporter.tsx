import { ANIMATION_STATUS, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { State } from 'react-native-gesture-handler';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/**
 * Tells at which snap point the enclosing sheet has come to rest. The library's `onChange` only follows an animation,
 * so it misses a sheet that was dragged all the way up by its content, and then its way back down as well.
 */
export function RestReporter({ onRest }: { onRest: (index: number) => void }) {
  const { animatedIndex, animatedAnimationState, animatedContentGestureState, animatedHandleGestureState } =
    useBottomSheetInternal();

  useAnimatedReaction(
    () => {
      const gestures = [animatedContentGestureState.get(), animatedHandleGestureState.get()];
      const isDragged = gestures.includes(State.BEGAN) || gestures.includes(State.ACTIVE);
      const isMoving = isDragged || animatedAnimationState.get().status === ANIMATION_STATUS.RUNNING;
      return { isMoving, index: Math.round(animatedIndex.get()) };
    },
    ({ isMoving, index }, previous) => {
      if (previous?.isMoving && !isMoving && index >= 0) scheduleOnRN(onRest, index);
    },
  );
  return null;
}
