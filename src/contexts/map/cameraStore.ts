import type { MapRegion } from '@/core/geometry';
import { createStore, type Store } from '../createStore';

/** Where the main map's camera last stopped. Undefined before its first move. */
export interface MapCamera {
  selectedRegion: MapRegion | undefined;
  /** The visible span of longitude, in degrees. */
  delta: number | undefined;
  setSelectedRegion: (region: MapRegion) => void;
}

export function createCameraStore(): Store<MapCamera> {
  return createStore<MapCamera>(({ set }) => ({
    selectedRegion: undefined,
    delta: undefined,
    setSelectedRegion: (selectedRegion) => set({ selectedRegion, delta: selectedRegion.longitudeDelta }),
  }));
}
