import type { MapNavigation, useMapReader } from '@/contexts';
import { Levels } from '@/core/reference';
import { placeIdsOf, storeBreadcrumbs } from '@/services/geography';
import { demonstrationPoint, type MapTutorialStep } from './steps';

const FIT_DELAY_MS = 1000;

const upperLevels: readonly (Levels | undefined)[] = [Levels.World, Levels.Country, Levels.City];

export interface Demonstration {
  /** Moves the real map to what a step is about. */
  show(step: MapTutorialStep['id']): void;
  /** Resolves once the map is where it was when the tutorial began. */
  putBack(): Promise<unknown>;
}

export function startDemonstration(
  readMap: ReturnType<typeof useMapReader>,
  { goToLevel, goToPoint, showAgain, watchMoves }: MapNavigation,
  fitBounds: () => void,
): Demonstration {
  /**
   * The place that the tour returns the map to. Until the tour has moved the map, each step reads this place again,
   * because the app's start-up may still be moving the map to its first place.
   */
  let start = readMap();
  let hasMovedMap = false;
  /** The user has skipped the tour and moved the map themselves. The map then stays where they put it. */
  let isOvertaken = false;

  // The moves run one after another, because each starts from where the previous one ended.
  let lastMove: Promise<unknown> = Promise.resolve();
  function enqueue(move: () => Promise<unknown>) {
    lastMove = lastMove.then(async () => {
      if (isOvertaken) return;
      if (!hasMovedMap) start = readMap();
      const outcome = await move();
      isOvertaken = outcome === 'overtaken';
      hasMovedMap ||= outcome === 'arrived';
    });
    return lastMove;
  }

  async function showRegions() {
    const { activeLevel, breadcrumbs } = readMap();
    if (activeLevel === Levels.County) return;
    return goToLevel(placeIdsOf(breadcrumbs), upperLevels.includes(activeLevel) ? activeLevel : Levels.County);
  }

  const showPoint = () => goToPoint(start.point?.coordinate ?? demonstrationPoint(start.polygons));

  async function restore() {
    if (readMap().activeLevel === start.activeLevel || start.breadcrumbs.length === 0) return;
    showAgain(start);
    await storeBreadcrumbs(start.breadcrumbs);
    const isLeftAlone = watchMoves();
    setTimeout(() => isLeftAlone() && fitBounds(), FIT_DELAY_MS);
  }

  const moves: Partial<Record<MapTutorialStep['id'], () => Promise<unknown>>> = {
    tap_polygon: showRegions,
    long_press: showPoint,
  };
  return { show: (step) => void enqueue(moves[step] ?? restore), putBack: () => enqueue(restore) };
}
