import { useMapNavigation, useSearchContext } from '@/contexts';
import type { Coordinate } from '@/core/geometry';
import type { MoveOutcome } from '@/services/geography';
import { useAnalysisJump } from './useAnalysisJump';

/**
 * What happens once the user has chosen a search result: the search window closes, and the map moves. The move goes on
 * after the window has closed.
 */
export function useArrival({ leavesMap = false } = {}) {
  const { origin, setIsModalVisible } = useSearchContext();
  const { goToPoint, moveForUser, moveThenOpen } = useMapNavigation();
  const openAnalysis = useAnalysisJump(leavesMap ? { ...origin, isMap: false } : origin);

  const close = () => setIsModalVisible(false);

  /** Closes the search and moves the map to a place that the user looked for. The place's analysis may open too. */
  function arriveBy(move: () => Promise<MoveOutcome>) {
    close();
    return moveThenOpen(move, openAnalysis);
  }

  return {
    close,
    openAnalysis,
    arriveBy,
    arriveAt: (point: Coordinate | undefined) => arriveBy(() => goToPoint(point)),

    /** Closes the search and moves the map, but opens no analysis. The caller may open an agent's page instead. */
    closeAndMove(move: () => Promise<MoveOutcome>) {
      close();
      return moveForUser(move);
    },
  };
}
