import { useWrite } from '@/core/requests';
import { useMapNavigation } from './MapContext';
import type { MapNavigation } from './mapNavigation';

export interface MapTrip {
  /** For the control that was tapped. */
  isBusy: boolean;
  /** As `moveThenOpen`. Ignored while the control's last trip is under way. */
  start(...trip: Parameters<MapNavigation['moveThenOpen']>): void;
}

/** `moveThenOpen` for a control that shows that it is busy. The screen opens even if the control has gone meanwhile. */
export function useMapTrip(): MapTrip {
  const { moveThenOpen } = useMapNavigation();
  const { isBusy, run } = useWrite();
  return { isBusy, start: (...trip) => void run(() => moveThenOpen(...trip)) };
}
