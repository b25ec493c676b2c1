import { useMapNavigation, useSearchContext } from '@/contexts';
import type { Coordinate } from '@/core/geometry';
import type { MoveOutcome } from '@/services/geography';
import { useAnalysisJump } from './useAnalysisJump';

/** The steps that end a search. They outlive their tab, which goes as the modal closes. */
export function useArrival({ leavesMap = false } = {}) {
  const { origin, setIsModalVisible } = useSearchContext();
  const { goToPoint, moveForUser, moveThenOpen } = useMapNavigation();
  const openAnalysis = useAnalysisJump(leavesMap ? { ...origin, isMap: false } : origin);

  const close = () => setIsModalVisible(false);

  /** Ends at a place that the user looked for. */
  function arriveBy(move: () => Promise<MoveOutcome>) {
    close();
    return moveThenOpen(move, openAnalysis);
  }

  return {
    close,
    openAnalysis,
    arriveBy,
    arriveAt: (point: Coordinate | undefined) => arriveBy(() => goToPoint(point)),

    /** For a place that only goes with what was found. */
    closeAndMove(move: () => Promise<MoveOutcome>) {
      close();
      return moveForUser(move);
    },
  };
}
