import { useEffect, useEffectEvent, useState } from 'react';
import type { Coordinate } from '@/core/geometry';
import { useRetryOnReconnect } from '@/core/requests';
import { getLocationGeoMap, getYandexAddress } from '@/services/geography';
import { useStore } from '../createStoreContext';
import { useLanguageContext } from '../LanguageContext';
import type { UserStore } from './userState';

/** Keeps the geography and the street address in step with the device position. */
export function useSurroundings(store: UserStore): void {
  const { location, geoMapDecided, setLocation } = useStore(store);
  const { language } = useLanguageContext();
  const [hasFailed, setHasFailed] = useState(false);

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
    void getMap(location).then(([place, found]) => {
      if (!isCurrent) return;
      setHasFailed(found === null);
      const countryId = found?.features?.[0]?.properties?.CountryId ?? null;
      store.set({ geoMap: found ?? null, countryId, userAddress: place?.address ?? null, geoMapDecided: true });
    });
    return () => {
      isCurrent = false;
    };
  }, [store, location]);

  // A position is looked up whenever it is set.
  useRetryOnReconnect(hasFailed && geoMapDecided, () => location && setLocation({ ...location }));
}
