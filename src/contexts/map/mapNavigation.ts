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

/** The level functions bound to the app's map. Each takes the language, user and position of the moment it is called. */
export function createMapNavigation(currentHandle: () => MapHandle, setIsLoading: (isLoading: boolean) => void) {
  function bound<Arguments extends unknown[]>(move: (map: MapHandle, ...args: Arguments) => Promise<boolean>) {
    return (...args: Arguments) => move(currentHandle(), ...args);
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

    /** Holds the map's `isLoading` for the length of a move: `withLoading(() => goToPoint(position))`. */
    async withLoading<Result>(move: () => Promise<Result>): Promise<Result> {
      setIsLoading(true);
      try {
        return await move();
      } finally {
        setIsLoading(false);
      }
    },
  };
}

export type MapNavigation = ReturnType<typeof createMapNavigation>;
