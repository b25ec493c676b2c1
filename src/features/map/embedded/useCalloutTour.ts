import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import type { Coordinate } from '@/core/geometry';
import type { MapViewHandle, MarkerHandle } from '@/platform/map/interface';
import { edgePadding, fitCamera } from '../base/camera';

const STOP_MS = 3000;
const CALLOUT_DELAY_MS = 500;

/**
 * Moves the map to each stop once, from the last to the first, and opens the callout of the stop's marker. Returns a
 * function that gives the `ref` for the marker at a position. A stop without a mounted marker is skipped.
 */
export function useCalloutTour(
  map: RefObject<MapViewHandle | null>,
  stops: readonly { coordinate: Coordinate }[],
  isOn: boolean,
) {
  const [handles] = useState(() => new Map<number, MarkerHandle | null>());
  const currentStops = useEffectEvent(() => stops);

  useEffect(() => {
    if (!isOn) return;
    let position = currentStops().length;
    let opening: ReturnType<typeof setTimeout>;

    function visitNext(animated: boolean) {
      position -= 1;
      if (position < 0) clearInterval(tour);
      if (!handles.get(position)) return;

      const coordinates = [currentStops()[position]?.coordinate];
      fitCamera(map.current, { coordinates, edgePadding: { ...edgePadding, top: 10 }, animated });
      opening = setTimeout(() => handles.get(position)?.showCallout(), CALLOUT_DELAY_MS);
    }

    const tour = setInterval(() => visitNext(true), STOP_MS);
    visitNext(false);
    return () => {
      clearInterval(tour);
      clearTimeout(opening);
    };
  }, [isOn, map, handles]);

  return (position: number) => (handle: MarkerHandle | null) => void handles.set(position, handle);
}
