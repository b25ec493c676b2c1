import type * as Leaflet from 'leaflet';
import type { EdgePadding, LatLng, MapViewHandle, Region } from '../interface';
import { NO_PADDING, squeezed } from '../squeezed';
import { leaflet, toLatLng, toPoint } from './leaflet.web';

const FIT_MS = 300;
/** `fitToCoordinates` shows a single point at this zoom level. */
const CLOSEST_FIT = 18;

export function regionOf(map: Leaflet.Map): Region {
  const bounds = map.getBounds();
  return {
    ...toLatLng(map.getCenter()),
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

function cornersOf({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): LatLng[] {
  return [-0.5, 0.5].map((side) => ({
    latitude: latitude + side * latitudeDelta,
    longitude: longitude + side * longitudeDelta,
  }));
}

export function createCamera(map: Leaflet.Map, mapPadding = NO_PADDING): MapViewHandle {
  function show(coordinates: LatLng[], edges: EdgePadding, duration: number, maxZoom?: number) {
    const bounds = leaflet().latLngBounds(coordinates.map(toPoint));
    const { x: width, y: height } = map.getSize();
    const { left, top, right, bottom } = squeezed(edges, { width, height }, mapPadding);
    const options: Leaflet.FitBoundsOptions = {
      paddingTopLeft: [mapPadding.left + left, mapPadding.top + top],
      paddingBottomRight: [mapPadding.right + right, mapPadding.bottom + bottom],
      maxZoom,
    };

    // Animates with `flyToBounds`, because the next move can interrupt it. During the library's plain zoom animation,
    // the next move would be ignored.
    const isPlaced = map.getZoom() > map.getMinZoom();
    if (duration > 0 && isPlaced) map.flyToBounds(bounds, { ...options, duration: duration / 1000 });
    else map.fitBounds(bounds, { ...options, animate: false });
  }

  return {
    fitToCoordinates: (coordinates, { edgePadding, animated }) =>
      show(coordinates, edgePadding, animated ? FIT_MS : 0, coordinates.length > 1 ? undefined : CLOSEST_FIT),
    animateToRegion: (region, duration) => show(cornersOf(region), NO_PADDING, duration),
    getCenter: async () => toLatLng(map.getCenter()),
  };
}
