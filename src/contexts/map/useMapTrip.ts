import { useWrite } from '@/core/requests';
import { useMapNavigation, useMapReader } from './MapContext';
import type { MapNavigation } from './mapNavigation';

export interface MapTrip {
  /** Whether the control that was tapped should show that it is busy. */
  isBusy: boolean;
  /**
   * Like `moveThenOpen`. Ignored while the map is still loading because of this control's last trip. That state ends
   * after a while even if no answer comes.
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
