import { useRef } from 'react';
import { useStableHandler } from '@/core/requests';

/**
 * For a choice that shows at once and is taken back when its save is refused. By then the user may have chosen again: the
 * later choice stays, and if it is refused too, what stood before both comes back. `save` answers whether it was taken.
 */
export function useSavedChoice<Shown extends { value: unknown } | null>(shown: Shown, show: (choice: Shown) => void) {
  const unanswered = useRef(0);
  const taken = useRef(shown);

  const takeBack = useStableHandler((refused: NonNullable<Shown>) => {
    if (shown?.value === refused.value) show(taken.current);
  });

  return useStableHandler(async (chosen: NonNullable<Shown>, save: () => Promise<boolean>): Promise<boolean> => {
    if (unanswered.current === 0) taken.current = shown;
    unanswered.current += 1;
    show(chosen);
    const isTaken = await save();
    unanswered.current -= 1;
    if (isTaken) taken.current = chosen;
    else takeBack(chosen);
    return isTaken;
  });
}
