import { useWrite } from '@/core/requests';
import { useMapNavigation, useMapReader } from './MapContext';
import type { MapNavigation } from './mapNavigation';

export interface MapTrip {
  /** For the control that was tapped. */
  isBusy: boolean;
  /**
   * Like `moveThenOpen`. Ignored while this control's last trip still keeps the map loading, which even an unanswered
   * one does not do for ever.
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
