import { useEffect, useState } from 'react';
import { useMapContext, useUserContext } from '@/contexts';
import { settings } from '@/core/settings';
import { getStorageItem, setStorageItem } from '@/core/storage';
import type { MapType } from '@/platform/map/interface';
import { system } from '@/platform/system';
import { convertMapType, mapTypeKeys, satelliteTypeFor, type ZoomBand, zoomBandOf } from './mapTypes';

export interface MapTypeChoice {
  mapType: MapType;
  satelliteMapType: MapType;
  /** Sets the type for close or for far views, whichever the map shows now. */
  setMapType: (type: MapType) => void;
}

/**
 * The map type that the user last chose for close or far views. `delta` is the visible span of longitude. A choice made
 * on another map is only read when this map mounts.
 */
export function useMapTypes(delta: number | undefined): MapTypeChoice {
  const { countryId } = useUserContext();
  const { country } = useMapContext();
  const [stored, setStored] = useState<Partial<Record<ZoomBand, string | null>>>({});

  useEffect(() => {
    void Promise.all([getStorageItem(mapTypeKeys.close), getStorageItem(mapTypeKeys.far)]).then(([close, far]) =>
      setStored((chosen) => ({ close, far, ...chosen })),
    );
  }, []);

  const band = zoomBandOf(delta);
  const canShowTiles = system.isAndroid && Boolean(settings.satelliteTilesUrl);
  const satelliteMapType = satelliteTypeFor(canShowTiles, [countryId, country?.id]);

  return {
    mapType: convertMapType(stored[band], band, satelliteMapType),
    satelliteMapType,
    setMapType(type) {
      setStored({ ...stored, [band]: type });
      // The store logs its own failure, and the choice still holds for this map.
      setStorageItem(mapTypeKeys[band], type).catch(() => {});
    },
  };
}
