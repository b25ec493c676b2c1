import type * as Leaflet from 'leaflet';
import type { MapViewProps } from '../interface';
import { toLatLng } from './leaflet.web';

const LONG_PRESS_MS = 500;
const SLOP = 8;

type TouchHandlers = Pick<MapViewProps, 'onLongPress' | 'onTouchStart' | 'onTouchEnd'>;

/** Calls the handlers for a pointer as a phone's map does for a finger. Returns a function that stops this. */
export function followTouches(map: Leaflet.Map, handlers: () => TouchHandlers): () => void {
  const container = map.getContainer();
  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  let press: { start: PointerEvent; timer: ReturnType<typeof setTimeout>; isDrag?: boolean } | undefined;
  let wasLongPress = false;

  function begin(start: PointerEvent) {
    clearTimeout(press?.timer);
    wasLongPress = false;
    handlers().onTouchStart?.();
    const isOnMarker = start.target instanceof Element && start.target.closest('.leaflet-marker-icon, .leaflet-popup');
    const timer = setTimeout(() => {
      if (isOnMarker) return;
      wasLongPress = true;
      handlers().onLongPress?.(toLatLng(map.mouseEventToLatLng(start).wrap()));
    }, LONG_PRESS_MS);
    press = { start, timer };
  }

  function move({ x, y }: PointerEvent) {
    if (!press || press.isDrag || Math.hypot(x - press.start.x, y - press.start.y) <= SLOP) return;
    press.isDrag = true;
    clearTimeout(press.timer);
    handlers().onTouchStart?.();
  }

  function end() {
    if (!press) return;
    clearTimeout(press.timer);
    press = undefined;
    handlers().onTouchEnd?.();
  }

  container.addEventListener('pointerdown', begin, options);
  addEventListener('pointermove', move, options);
  addEventListener('pointerup', end, options);
  addEventListener('pointercancel', end, options);
  container.addEventListener('click', (event) => wasLongPress && event.stopPropagation(), options);
  // Turning the mouse wheel counts as a pinch.
  container.addEventListener('wheel', () => handlers().onTouchEnd?.(), { ...options, passive: true });

  return () => {
    clearTimeout(press?.timer);
    listening.abort();
  };
}
