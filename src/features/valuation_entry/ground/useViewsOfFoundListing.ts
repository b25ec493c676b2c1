import { useEffect } from 'react';
import type { Form } from '../form';
import { flaggedCodes, viewFlags } from '../wizard/listingCodes';
import { useListingAtPoint } from '../wizard/useListing';
import type { GroundValues } from './groundValues';

/** A page that opens with no view chosen takes those of the listing that the search found at the point. */
export function useViewsOfFoundListing(form: Form<GroundValues>): void {
  const listing = useListingAtPoint();

  useEffect(() => {
    const landscapes = listing && flaggedCodes(listing, viewFlags);
    if (landscapes && form.get().landscapes.length === 0) form.set({ landscapes });
  }, [form, listing]);
}
