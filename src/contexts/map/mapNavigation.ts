import { DEADLINE_MS } from '@/core/http';
import { showMessage } from '@/core/messages';
import { watchFront } from '@/core/navigation';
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
  type MoveOutcome,
  nameShownPoint,
  type PolygonCacheFile,
  showLevel,
} from '@/services/geography';
import { isSamePlace } from './mapStore';

/**
 * The functions that move the app's map. Each uses the language, user and position at the time of the call, and keeps
 * the map's `isLoading` set while it runs, up to a deadline. If two overlap, only the one that began last changes the
 * map, whichever is answered first.
 */
export function createMapNavigation(
  currentHandle: () => Omit<MapHandle, 'beginMove'>,
  setIsLoading: (isLoading: boolean) => void,
) {
  let begun = 0;

  function bound<Arguments extends unknown[]>(move: (map: MapHandle, ...args: Arguments) => Promise<MoveOutcome>) {
    return async (...args: Arguments) => {
      let isLatest = () => false;
      const endLoading = () => isLatest() && setIsLoading(false);
      // A whole country's regions may take longer than this deadline. They still show once loaded, unless the map has
      // moved on.
      const lock = setTimeout(endLoading, DEADLINE_MS);
      function beginMove() {
        const turn = ++begun;
        isLatest = () => turn === begun;
        setIsLoading(true);
        return isLatest;
      }

      try {
        return await move({ ...currentHandle(), beginMove }, ...args);
      } finally {
        clearTimeout(lock);
        endLoading();
      }
    };
  }

  const tellOfFailure = () => showMessage({ message: currentHandle().t.locale.error, type: 'danger' });

  /** For a move that the user has asked for. If the place can't be read, the user is told. */
  async function moveForUser(move: () => Promise<MoveOutcome>): Promise<MoveOutcome> {
    const outcome = await move();
    if (outcome === 'failed') tellOfFailure();
    return outcome;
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

    /**
     * For a place that has to be looked up before the map can go there. The map shows that it is loading meanwhile.
     * `find` receives a function that tells whether nothing else has moved the map since.
     */
    lookUp: bound(async (map, find: (isLeftAlone: () => boolean) => Promise<MoveOutcome>) => {
      const isLatest = map.beginMove();
      try {
        return await find(isLatest);
      } finally {
        // The look-up has cancelled any level that was still loading. That level never sets `polygonsLoaded` itself,
        // and the app would go on waiting for it.
        if (isLatest()) map.setPolygonsLoaded(true);
      }
    }),

    /**
     * For a move that has to wait for something first, such as the device's position. Returns a function that tells
     * whether nothing else has moved the map since.
     */
    watchMoves() {
      const seen = begun;
      return () => begun === seen;
    },

    moveForUser,

    /**
     * Shows the place that a screen has kept, if the map now shows another one. After that, earlier moves that are
     * still running or waiting no longer change the map.
     */
    showAgain(place: PolygonCacheFile) {
      const map = currentHandle();
      if (isSamePlace(map.breadcrumbs.at(-1), place.breadcrumbs.at(-1))) return;
      begun++;
      setIsLoading(false);
      showLevel(map, place);
      void nameShownPoint(map, place.breadcrumbs);
    },

    /**
     * For a tap that moves the map and then opens a screen which shows the place:
     *
     *     moveThenOpen(() => goToPoint(home), () => navigate('Analysis', { activeTab: 'trend' }));
     *
     * The screen opens once the map has arrived, if the user is still where they tapped, has opened no window and has
     * moved the map nowhere else. If the place can't be shown, no screen opens, as it would show the previous place.
     * `useMapTrip` adds a busy state for the control.
     */
    async moveThenOpen(move: () => Promise<MoveOutcome>, openScreen: () => void): Promise<MoveOutcome> {
      const isStillInFront = watchFront();
      const outcome = await moveForUser(move);
      if (outcome === 'nowhere') tellOfFailure();
      if (outcome === 'arrived' && isStillInFront()) openScreen();
      return outcome;
    },
  };
}

export type MapNavigation = ReturnType<typeof createMapNavigation>;
