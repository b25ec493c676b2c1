import { useMapNavigation, useSearchContext } from '@/contexts';
import type { Coordinate } from '@/core/geometry';
import type { MoveOutcome } from '@/services/geography';
import { useAnalysisJump } from './useAnalysisJump';

/** The steps that end a search. They go on after the modal has closed, and the search tab with it. */
export function useArrival({ leavesMap = false } = {}) {
  const { origin, setIsModalVisible } = useSearchContext();
  const { goToPoint, moveForUser, moveThenOpen } = useMapNavigation();
  const openAnalysis = useAnalysisJump(leavesMap ? { ...origin, isMap: false } : origin);

  const close = () => setIsModalVisible(false);

  /** For a place that the user looked for: its analysis may open too. */
  function arriveBy(move: () => Promise<MoveOutcome>) {
    close();
    return moveThenOpen(move, openAnalysis);
  }

  return {
    close,
    openAnalysis,
    arriveBy,
    arriveAt: (point: Coordinate | undefined) => arriveBy(() => goToPoint(point)),

    /** Opens no analysis, as for an agent, whose own screen opens instead. */
    closeAndMove(move: () => Promise<MoveOutcome>) {
      close();
      return moveForUser(move);
    },
  };
}
