import { useEffect, useEffectEvent } from 'react';
import type { Coordinate } from '@/core/geometry';
import { useRetryOnReconnect } from '@/core/requests';
import { getLocationGeoMap, getYandexAddress } from '@/services/geography';
import { useStore } from '../createStoreContext';
import { useLanguageContext } from '../LanguageContext';
import type { UserStore } from './userState';

/** Keeps the geography and the street address in step with the device position. */
export function useSurroundings(store: UserStore): void {
  const { location, geoMapDecided, geoMapPosition, setLocation } = useStore(store);
  const { language } = useLanguageContext();

  const getAddress = useEffectEvent((position: Coordinate) => getYandexAddress(position, language));

  useEffect(() => {
    if (!location) {
      store.set({ geoMap: null, countryId: null, geoMapDecided: true, geoMapPosition: null });
      return;
    }

    let isCurrent = true;
    store.set({ geoMapDecided: false });
    void getAddress(location).then((place) => isCurrent && store.set({ userAddress: place?.address ?? null }));
    void getLocationGeoMap(location).then((found) => {
      if (!isCurrent) return;
      const countryId = found?.features?.[0]?.properties?.CountryId ?? null;
      // After a failure, the old geography stays. Without it, a dashboard would switch to another country.
      const geography = found === null ? {} : { geoMap: found ?? null, countryId, geoMapPosition: location };
      store.set({ ...geography, geoMapDecided: true });
    });
    return () => {
      isCurrent = false;
    };
  }, [store, location]);

  // Setting the position again starts its look-up again.
  useRetryOnReconnect(geoMapDecided && geoMapPosition !== location, () => location && setLocation({ ...location }));
}
