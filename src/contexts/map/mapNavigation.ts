import { showMessage } from '@/core/messages';
import {
  drillDown,
  goBack,
  goToCity,
  goToCountry,
  goToCounty,
  goToCrumb,
  goToDistrict,
  goToLevel,
  goToPoint,
  goToWorld,
  type MapHandle,
} from '@/services/geography';

/**
 * The level functions bound to the app's map. Each takes the language, user and position of the moment it is called. Of
 * two that overlap, only the one that began last changes the map, whichever is answered first.
 */
export function createMapNavigation(currentHandle: () => MapHandle, setIsLoading: (isLoading: boolean) => void) {
  let failures = 0;
  const onFailure = () => failures++;

  let begun = 0;
  function beginMove() {
    const turn = ++begun;
    return () => turn === begun;
  }

  function bound<Arguments extends unknown[]>(move: (map: MapHandle, ...args: Arguments) => Promise<boolean>) {
    return (...args: Arguments) => move({ ...currentHandle(), onFailure, beginMove }, ...args);
  }

  let moves = 0;

  async function withLoading<Result>(move: () => Promise<Result>): Promise<Result> {
    const turn = ++moves;
    setIsLoading(true);
    try {
      return await move();
    } finally {
      // Only the latest ends the loading. Waiting for all would let one that never answers lock the map.
      if (turn === moves) setIsLoading(false);
    }
  }

  return {
    goToWorld: bound(goToWorld),
    goToCountry: bound(goToCountry),
    goToCity: bound(goToCity),
    goToCounty: bound(goToCounty),
    goToDistrict: bound(goToDistrict),
    goToLevel: bound(goToLevel),
    goToPoint: bound(goToPoint),
    goToCrumb: bound(goToCrumb),
    goBack: bound(goBack),
    drillDown: bound(drillDown),

    /** Gives a function that tells whether the map has been left alone since: a position may take long to come. */
    watchMoves() {
      const seen = begun;
      return () => begun === seen;
    },

    /** Holds the map's `isLoading` for the length of a move: `withLoading(() => goToPoint(position))`. */
    withLoading,

    /** `withLoading` for a move that the user has asked for, who is told when its place could not be read. */
    async moveForUser(move: () => Promise<boolean>): Promise<boolean> {
      const earlierFailures = failures;
      const hasMoved = await withLoading(move);
      if (!hasMoved && failures > earlierFailures) {
        showMessage({ message: currentHandle().t.locale.error, type: 'danger' });
      }
      return hasMoved;
    },
  };
}

export type MapNavigation = ReturnType<typeof createMapNavigation>;
