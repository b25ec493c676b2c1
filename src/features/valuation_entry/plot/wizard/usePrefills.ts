import { useEffect } from 'react';
import { useMapContext } from '@/contexts';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { Countries } from '@/core/reference';
import { useRequest } from '@/core/requests';
import { fetchZoningInfo } from '@/services/geography';
import type { Form } from '../../form';
import { parcelArea } from '../../ground/parcelArea';
import { useParcel } from '../../ground/useParcel';
import { useListingAtPoint, useListingPrefill } from '../../wizard/useListing';
import { type PlotValues, valuesOfNewAddress } from '../values';
import { valuesOfFoundListing, valuesOfRouteListing, valuesOfZoningPlan } from './prefills';

/** Fills the form with what is known of the map's point. Where two sources know a value, the later one here wins. */
export function usePrefills(form: Form<PlotValues>, routeListing: ComparableDetailRecord | undefined): void {
  const { point, country } = useMapContext();
  const { lastParcel, areaAtPoint } = useParcel();
  const foundListing = useListingAtPoint();
  const coordinate = point?.coordinate;
  // The map's `address` follows this a render later, when a reset would undo the prefills.
  const address = point?.label;

  const { data: zoning } = useRequest((signal) => fetchZoningInfo(coordinate, signal), {
    key: coordinate,
    enabled: !!coordinate && country?.id === Countries.Turkey,
    onSuccess: (answer) => form.set(valuesOfZoningPlan(answer)),
    onError: (error) => console.warn('Plot Zoning Error', error),
  });

  useEffect(() => form.set(valuesOfNewAddress()), [form, address]);

  // Another parcel replaces even a typed area. A point without one takes only a parcel's area away.
  useEffect(() => {
    const area = parcelArea(lastParcel);
    if (area && !routeListing) form.setDefaults({ area });
  }, [form, lastParcel, routeListing]);
  useEffect(() => {
    if (!routeListing) form.suggest({ area: areaAtPoint });
  }, [form, areaAtPoint, routeListing]);

  // The plan holds over the listing, also when it answered before the cadastre did.
  useListingPrefill(
    routeListing,
    (listing) => form.set({ ...valuesOfRouteListing(listing), ...valuesOfZoningPlan(zoning) }),
    lastParcel,
  );

  useEffect(() => {
    if (foundListing) form.set(valuesOfFoundListing(foundListing, form.get()));
  }, [form, foundListing]);
}
