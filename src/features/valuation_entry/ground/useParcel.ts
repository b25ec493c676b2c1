import { useState } from 'react';
import { useMapContext } from '@/contexts';
import type { ParcelInfoRecord } from '@/core/geometry';
import { parcelArea } from './parcelArea';

const idOf = (parcel: ParcelInfoRecord | undefined) => {
  const { mahalleId, adaNo, parselNo, alan } = parcel?.properties ?? {};
  return [mahalleId, adaNo, parselNo, alan].join('/');
};

/** The map forgets and reloads its parcel each time the first step shows. What this gives stays as it is meanwhile. */
export function useParcel() {
  const { point, parcelInfo } = useMapContext();
  const place = [point?.coordinate?.latitude, point?.coordinate?.longitude].join();
  const [held, setHeld] = useState({ place, parcelInfo, last: parcelInfo, isAtPlace: false });

  if (held.place !== place || held.parcelInfo !== parcelInfo) {
    const found = held.parcelInfo === parcelInfo ? undefined : parcelInfo;
    const last = found && idOf(found) !== idOf(held.last) ? found : held.last;
    setHeld({ place, parcelInfo, last, isAtPlace: !!found || (held.isAtPlace && held.place === place) });
  }

  return {
    /** Changes only when another parcel is found. */
    lastParcel: held.last,
    /** As a field's text: empty until a parcel is found at the map's present point. */
    areaAtPoint: (held.isAtPlace && parcelArea(held.last)) || '',
  };
}
