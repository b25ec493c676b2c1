import { useMapNavigation, useSearchContext } from '@/contexts';
import type { Coordinate } from '@/core/geometry';
import { useAnalysisJump } from './useAnalysisJump';

/** The steps that end a search. They outlive their tab, which goes as the modal closes. */
export function useArrival({ leavesMap = false } = {}) {
  const { origin, setIsModalVisible } = useSearchContext();
  const { goToPoint, moveForUser } = useMapNavigation();
  const openAnalysis = useAnalysisJump(leavesMap ? { ...origin, isMap: false } : origin);

  const close = () => setIsModalVisible(false);

  /** Resolves to whether the map moved. */
  function closeAndMove(move: () => Promise<boolean>) {
    close();
    return moveForUser(move);
  }

  async function arriveAt(point: Coordinate | undefined) {
    if (await closeAndMove(() => goToPoint(point))) openAnalysis();
  }

  return { close, closeAndMove, openAnalysis, arriveAt };
}
