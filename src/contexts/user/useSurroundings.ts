import { useEffect, useEffectEvent } from 'react';
import type { Coordinate } from '@/core/geometry';
import { getLocationGeoMap, getYandexAddress } from '@/services/geography';
import { useStore } from '../createStoreContext';
import { useLanguageContext } from '../LanguageContext';
import type { UserStore } from './userState';

/** Keeps the geography and the street address in step with the device position. */
export function useSurroundings(store: UserStore): void {
  const { location } = useStore(store);
  const { language } = useLanguageContext();

  const getMap = useEffectEvent((position: Coordinate) =>
    Promise.all([getYandexAddress(position, language), getLocationGeoMap(position)]),
  );

  useEffect(() => {
    if (!location) {
      store.set({ geoMap: null, countryId: null, geoMapDecided: true });
      return;
    }

    let isCurrent = true;
    store.set({ geoMapDecided: false });
    void getMap(location).then(([place, geoMap = null]) => {
      if (!isCurrent) return;
      const countryId = geoMap?.features?.[0]?.properties?.CountryId ?? null;
      store.set({ geoMap, countryId, userAddress: place?.address ?? null, geoMapDecided: true });
    });
    return () => {
      isCurrent = false;
    };
  }, [store, location]);
}
