import { useEffect } from 'react';
import { useMapContext } from '@/contexts';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { type Form, givenValues } from '../form';
import { parcelArea } from '../ground/parcelArea';
import { limits } from '../limits';
import { flaggedCodes, viewFlags } from '../wizard/listingCodes';
import { useListingAtPoint, useListingPrefill } from '../wizard/useListing';
import type { LandValues } from './values';

/**
 * Fills in the area while it is empty: from the listing at the point, else from the one that opened the wizard, else
 * from the parcel. The listing that opened the wizard also gives the views.
 */
export function useLandPrefill(form: Form<LandValues>, openedFrom: ComparableDetailRecord | undefined): void {
  const { parcelInfo } = useMapContext();
  const listing = useListingAtPoint() ?? openedFrom;

  useEffect(() => {
    const area = listing ? String(listing.Area || limits.land.area.min) : parcelArea(parcelInfo);
    if (area) form.fill({ area });
  }, [form, listing, parcelInfo]);

  useListingPrefill(
    openedFrom,
    (opening) => form.set(givenValues({ landscapes: flaggedCodes(opening, viewFlags) })),
    parcelInfo,
  );
}
