import { useEffect } from 'react';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { type Form, givenValues } from '../form';
import { useParcel } from '../ground/useParcel';
import { limits } from '../limits';
import { flaggedCodes, viewFlags } from '../wizard/listingCodes';
import { useListingAtPoint, useListingPrefill } from '../wizard/useListing';
import type { LandValues } from './values';

/**
 * Fills in the area until the user enters one: from the listing at the point, else from the one that opened the wizard,
 * else from the parcel. The listing that opened the wizard also gives the views.
 */
export function useLandPrefill(form: Form<LandValues>, openedFrom: ComparableDetailRecord | undefined): void {
  const { lastParcel, areaAtPoint } = useParcel();
  const listing = useListingAtPoint() ?? openedFrom;

  useEffect(() => {
    form.suggest({ area: listing ? String(listing.Area || limits.land.area.min) : areaAtPoint });
  }, [form, listing, areaAtPoint]);

  useListingPrefill(
    openedFrom,
    (opening) => form.set(givenValues({ landscapes: flaggedCodes(opening, viewFlags) })),
    lastParcel,
  );
}
