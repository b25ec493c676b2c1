import { useWrite } from '@/core/requests';
import { useMapNavigation, useMapReader } from './MapContext';
import type { MapNavigation } from './mapNavigation';

export interface MapTrip {
  /** Whether the control that was tapped should show that it is busy. */
  isBusy: boolean;
  /**
   * Like `moveThenOpen`, but ignored while this control's last trip is under way and the map is still loading. The map
   * stops loading after a while even if no answer comes, and then the user can try again.
   */
  start(...trip: Parameters<MapNavigation['moveThenOpen']>): void;
}

/** `moveThenOpen` for a control that shows that it is busy. The screen opens even if the control has gone meanwhile. */
export function useMapTrip(): MapTrip {
  const { moveThenOpen } = useMapNavigation();
  const readMap = useMapReader();
  const { isBusy, run } = useWrite('supersedes');

  return {
    isBusy,
    start(...trip) {
      if (!isBusy || !readMap().isLoading) void run(() => moveThenOpen(...trip));
    },
  };
}
