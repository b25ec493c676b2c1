import type * as Leaflet from 'leaflet';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { MapViewProps } from '../interface';
import { createBackdrop } from './backdrop.web';
import { createCamera, regionOf } from './camera.web';
import { EnclosingMap, leaflet, toLatLng } from './leaflet.web';
import { followTouches } from './touches.web';

const OPTIONS: Leaflet.MapOptions = {
  center: [30, 15],
  zoom: 0,
  minZoom: 0,
  maxZoom: 21,
  zoomSnap: 0,
  zoomAnimation: false,
  fadeAnimation: false,
  zoomControl: false,
  attributionControl: false,
  // The map must not zoom at a double tap, as two taps on a region open that region.
  doubleClickZoom: false,
  boxZoom: false,
  keyboard: false,
  trackResize: false,
};

const NO_CAMERA = { fitToCoordinates() {}, animateToRegion() {}, getCenter: async () => undefined };

export function MapView({ ref, children, gesturesEnabled, mapPadding, ...props }: MapViewProps) {
  const container = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<Leaflet.Map>();
  const currentProps = useEffectEvent(() => props);

  useImperativeHandle(ref, () => (map ? createCamera(map, mapPadding) : NO_CAMERA), [map, mapPadding]);

  useEffect(() => {
    const element = container.current;
    if (!element) return;

    const created = leaflet().map(element, OPTIONS).addLayer(createBackdrop());
    created.on('click', ({ latlng }) => currentProps().onPress?.(toLatLng(latlng.wrap())));
    created.on('movestart', () => element.setAttribute('aria-busy', 'true'));
    created.on('moveend', () => {
      element.removeAttribute('aria-busy');
      currentProps().onRegionChangeComplete?.(regionOf(created));
    });
    const stopFollowing = followTouches(created, () => currentProps());

    // While another screen covers the map, the element has no size. The map is not told of that, so it keeps its last
    // size. It becomes ready when the element first has a size.
    const sizes = new ResizeObserver(() => {
      if (element.clientWidth === 0 || element.clientHeight === 0) return;
      created.invalidateSize({ animate: false });
      setMap(created);
    });
    sizes.observe(element);

    return () => {
      sizes.disconnect();
      stopFollowing();
      created.off('moveend').remove();
    };
  }, []);

  useEffect(() => {
    if (map) currentProps().onReady?.();
  }, [map]);

  useEffect(() => {
    for (const gesture of [map?.dragging, map?.touchZoom, map?.scrollWheelZoom]) {
      if (gesturesEnabled) gesture?.enable();
      else gesture?.disable();
    }
  }, [map, gesturesEnabled]);

  return (
    <div
      className="browser-map"
      data-type={props.mapType}
      data-theme={props.theme}
      style={{ position: 'absolute', inset: 0, zIndex: 0 }}
    >
      <div ref={container} role="application" aria-label={props.label} />
      {map && <EnclosingMap value={map}>{children}</EnclosingMap>}
    </div>
  );
}
