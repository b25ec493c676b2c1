import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { clamp, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { FLICK_SECONDS, SETTLING } from '@/components';

const SLOP = 10;

/** How far the strip is open, from 0 for a week to 1 for a month. `travel` is the height that it gains. */
export function useExpansion(travel: number, isEnabled: boolean) {
  const [phase, setPhase] = useState<'closed' | 'moving' | 'open'>('closed');
  const openness = useSharedValue(0);
  const opennessAtGrab = useSharedValue(0);

  function settle(isOpen: boolean) {
    'worklet';
    openness.set(
      withTiming(isOpen ? 1 : 0, SETTLING, (hasArrived) => {
        if (hasArrived) scheduleOnRN(setPhase, isOpen ? 'open' : 'closed');
      }),
    );
  }

  const pull = Gesture.Pan()
    .enabled(isEnabled)
    .maxPointers(1)
    .activeOffsetY([-SLOP, SLOP])
    .failOffsetX([-SLOP, SLOP])
    .onStart(() => {
      opennessAtGrab.set(openness.get());
      scheduleOnRN(setPhase, 'moving');
    })
    .onUpdate(({ translationY }) => openness.set(clamp(opennessAtGrab.get() + translationY / travel, 0, 1)))
    .onEnd(({ velocityY }) => settle(openness.get() + (velocityY * FLICK_SECONDS) / travel > 0.5));

  function setOpen(isOpen: boolean) {
    if (phase === (isOpen ? 'open' : 'closed')) return;
    setPhase('moving');
    settle(isOpen);
  }

  return { phase, openness, pull, setOpen };
}
