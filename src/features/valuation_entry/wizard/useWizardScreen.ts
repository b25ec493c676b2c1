import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useUserContext } from '@/contexts';
import { addEventTools } from '@/core/analytics';
import { useSwipeBackLock } from '@/core/navigation';
import { backButton } from '@/platform/backButton';
import type { PropertyKind } from '../propertyKind';

/** Keeps the user in the wizard while `isBusy` is true: neither a swipe nor Android's back button leaves it. */
export function useBackLock(isBusy: boolean) {
  const isFocused = useIsFocused();
  useSwipeBackLock(isBusy);

  useEffect(() => (isBusy && isFocused ? backButton.subscribe(() => true) : undefined), [isBusy, isFocused]);
}

export function useStepEvent(kind: PropertyKind, step: number) {
  const { user } = useUserContext();
  const report = useEffectEvent(() => {
    const category = kind === 'housing' ? 'house' : kind;
    void addEventTools('valuation', { step, category, user_id: user?.information.id.value });
  });

  useEffect(() => report(), [step]);
}
