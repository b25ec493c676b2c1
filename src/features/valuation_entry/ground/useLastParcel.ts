import { useState } from 'react';
import { useMapContext } from '@/contexts';
import type { ParcelInfoRecord } from '@/core/geometry';

const idOf = (parcel: ParcelInfoRecord | undefined) => {
  const { mahalleId, adaNo, parselNo, alan } = parcel?.properties ?? {};
  return [mahalleId, adaNo, parselNo, alan].join('/');
};

/** Changes only when another parcel is found. The map forgets and reloads its parcel each time the first step shows. */
export function useLastParcel(): ParcelInfoRecord | undefined {
  const { parcelInfo } = useMapContext();
  const [last, setLast] = useState(parcelInfo);
  if (parcelInfo && idOf(parcelInfo) !== idOf(last)) setLast(parcelInfo);
  return last;
}
