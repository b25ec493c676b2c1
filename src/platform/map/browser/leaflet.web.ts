import type * as Leaflet from 'leaflet';
import { createContext, use, useEffect, useState } from 'react';
import type { LatLng } from '../interface';

/** The library is loaded with the first map, since it needs a page, and unit tests have none. */
export function leaflet(): typeof Leaflet {
  require('leaflet/dist/leaflet.css');
  require('./map.css');
  return require('leaflet');
}

export const toPoint = ({ latitude, longitude }: LatLng): Leaflet.LatLngTuple => [latitude, longitude];
export const toLatLng = ({ lat, lng }: Leaflet.LatLng): LatLng => ({ latitude: lat, longitude: lng });

export const EnclosingMap = createContext<Leaflet.Map | undefined>(undefined);

/** Keeps one layer on the enclosing map for as long as the component lives. */
export function useLayer<Layer extends Leaflet.Layer>(create: () => Layer): Layer {
  const map = use(EnclosingMap);
  const [layer] = useState(create);

  useEffect(() => {
    map?.addLayer(layer);
    return () => void layer.remove();
  }, [map, layer]);

  return layer;
}
