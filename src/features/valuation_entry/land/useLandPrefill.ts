import { useEffect } from 'react';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { type Form, givenValues } from '../form';
import { parcelArea } from '../ground/parcelArea';
import { useLastParcel } from '../ground/useLastParcel';
import { limits } from '../limits';
import { flaggedCodes, viewFlags } from '../wizard/listingCodes';
import { useListingAtPoint, useListingPrefill } from '../wizard/useListing';
import type { LandValues } from './values';

/**
 * Fills in the area until the user enters one: from the listing at the point, else from the one that opened the wizard,
 * else from the parcel. The listing that opened the wizard also gives the views.
 */
export function useLandPrefill(form: Form<LandValues>, openedFrom: ComparableDetailRecord | undefined): void {
  const parcel = useLastParcel();
  const listing = useListingAtPoint() ?? openedFrom;

  useEffect(() => {
    const area = listing ? String(listing.Area || limits.land.area.min) : parcelArea(parcel);
    if (area) form.suggest({ area });
  }, [form, listing, parcel]);

  useListingPrefill(
    openedFrom,
    (opening) => form.set(givenValues({ landscapes: flaggedCodes(opening, viewFlags) })),
    parcel,
  );
}
