import { useEffect, useEffectEvent } from 'react';
import type { Coordinate } from '@/core/geometry';
import { useRetryOnReconnect } from '@/core/requests';
import { getLocationGeoMap, getYandexAddress } from '@/services/geography';
import { useStore } from '../createStoreContext';
import { useLanguageContext } from '../LanguageContext';
import type { UserStore } from './userState';

/** Keeps the geography and the street address in step with the device position. */
export function useSurroundings(store: UserStore): void {
  const { location, geoMap, geoMapDecided, setLocation } = useStore(store);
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
    void getMap(location).then(([place, found = null]) => {
      if (!isCurrent) return;
      const countryId = found?.features?.[0]?.properties?.CountryId ?? null;
      store.set({ geoMap: found, countryId, userAddress: place?.address ?? null, geoMapDecided: true });
    });
    return () => {
      isCurrent = false;
    };
  }, [store, location]);

  // A position is looked up whenever it is set.
  useRetryOnReconnect(location !== null && geoMapDecided && !geoMap, () => location && setLocation({ ...location }));
}
